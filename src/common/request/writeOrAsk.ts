import type { ResultRecord } from "@/records";
import { currentUserId } from "@/store";
import { confirm } from "../overlays";
import { type WriteOptions, write } from "./write";

/** Asks whether to send again what `author` has failed to send. Nobody else is asked, and nobody else may say yes. */
export async function wantsToResend(author: ReturnType<typeof currentUserId>, question: string): Promise<boolean> {
  const isAuthorHere = () => currentUserId() === author;
  return isAuthorHere() && (await confirm(question, "发送失败")) && isAuthorHere();
}

/**
 * `write` for a text, a photo or a choice whose prompt or picker has closed, so that a failure would lose it:
 * when the line or an upload has failed, it offers to send the same again.
 */
export async function writeOrAsk<Answer extends ResultRecord>(send: () => Promise<Answer>, options?: WriteOptions) {
  const author = currentUserId();
  for (;;) {
    const sending = send();
    const answer = await write(sending, options);
    if (answer) return answer as Answer & { code: 200 };
    // Codes below 0 are the app's own: the server has not spoken.
    if ((await sending).code >= 0 || !(await wantsToResend(author, "是否重新发送？"))) return false;
  }
}
