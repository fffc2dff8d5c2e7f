import type { ResultRecord } from "@/records";
import { currentUserId } from "@/store";
import { listen } from "../events";
import { LatestRequest } from "./LatestRequest";

/**
 * For what is held outside the screens, such as the user's own name, after the answer to its change was lost: asks as
 * often as a load does, until the server has told. Nobody else than the user who asked is told.
 */
export function askUntilAnswered<Data>(ask: () => Promise<ResultRecord<Data>>, onData: (data: Data) => unknown): void {
  const asker = currentUserId();
  const latest = new LatestRequest(() => send());
  const stop = listen("connectionRestored", () => latest.cutOff && send());

  function send(): unknown {
    if (currentUserId() !== asker) return stop();
    return latest.send(ask(), ({ data }) => {
      if (latest.cutOff) return;
      stop();
      if (data !== undefined && currentUserId() === asker) void onData(data);
    });
  }

  void send();
}
