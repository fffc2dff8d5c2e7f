import type { ResultRecord } from "@/records";
import { isOutOfReach } from "../request/result";

/** The answer, with `error` set to a text for the user when it is a failure. */
export type Outcome<Data> = { data?: Data; error?: string };

const FAILED = "加载失败";

/** Hands on the answer to the newest request only, in whatever order the answers arrive. */
export class LatestRequest {
  /** The newest request has ended without reaching the server. */
  cutOff = false;
  private newest = 0;

  async send<Data>(request: Promise<ResultRecord<Data>>, onOutcome: (outcome: Outcome<Data>) => void): Promise<void> {
    const ticket = ++this.newest;
    this.cutOff = false;
    const { code, msg, data } = await request.catch((fault) => {
      // A loader that trips over an odd answer is a fault to report, but it must not leave a spinner turning for ever.
      if (ticket === this.newest) onOutcome({ error: FAILED });
      throw fault;
    });
    if (ticket !== this.newest) return;
    this.cutOff = isOutOfReach(code);
    onOutcome(code === 200 ? { data: data ?? undefined } : { error: msg || FAILED });
  }

  /** Drops the answer that is on its way. */
  cancel(): void {
    this.newest++;
  }
}
