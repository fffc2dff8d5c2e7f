import type { ResultRecord } from "@/records";
import { emit } from "../events";
import { type AnswerOptions, answered, isForLeaver } from "./answered";
import { isAnswerLost, OTHER_FAILURE } from "./result";

/**
 * Whether the screens may show what no longer holds: the server has done it unheard, or has refused it because somebody
 * else was there first. A failed upload, which has codes of its own below 0, has changed nothing.
 */
const isInDoubt = (failure: ResultRecord) =>
  isAnswerLost(failure) || failure.code === OTHER_FAILURE || (failure.code > 0 && !isForLeaver(failure));

/**
 * Waits for a write and tells the user how it went. It gives the answer when the server agreed and otherwise `false`,
 * which is also what sends a `Switch` back; whatever writes change is then loaded again.
 */
export async function write<Answer extends ResultRecord>(sending: Promise<Answer>, options?: AnswerOptions) {
  const answer = await answered(sending, options);
  if (!answer && isInDoubt(await sending)) emit("writeFailed");
  return answer;
}
