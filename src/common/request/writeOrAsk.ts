import type { ResultRecord } from "@/records";
import { currentUserId } from "@/store";
import { shownToast } from "../feedback";
import { confirm } from "../overlays";
import type { AnswerOptions } from "./answered";
import { isAnswerLost } from "./result";
import { write } from "./write";

/** Asks whether to send again what `author` has failed to send. Nobody else is asked, and nobody else may say yes. */
export async function wantsToResend(author: ReturnType<typeof currentUserId>, question: string): Promise<boolean> {
  const isAuthorHere = () => currentUserId() === author;
  // A toast has just told of the failure. Its words move into the question, which may stand open for long.
  const words = [shownToast.get()?.text, question].filter(Boolean).join("\n");
  shownToast.set(undefined);
  return isAuthorHere() && (await confirm(words, "发送失败")) && isAuthorHere();
}

/**
 * `write` for a text, a photo or a choice whose prompt or picker has closed, so that a failure would lose it:
 * when the line or an upload has failed, it offers to send the same again.
 */
export async function writeOrAsk<Answer extends ResultRecord>(send: () => Promise<Answer>, options?: AnswerOptions) {
  const author = currentUserId();
  for (;;) {
    const sending = send();
    const answer = await write(sending, options);
    if (answer) return answer as Answer & { code: 200 };
    const failure = await sending;
    const isLost = isAnswerLost(failure);
    const question = isLost ? "刚才的内容可能已经送达\n是否重新发送？" : "是否重新发送？";
    // Codes below 0 are the app's own: the server has not spoken.
    const isRefused = failure.code >= 0 && !isLost;
    if (isRefused || !(await wantsToResend(author, question))) return false;
  }
}
