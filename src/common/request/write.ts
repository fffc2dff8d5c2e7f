import type { ResultRecord } from "@/records";
import { emit } from "../events";
import { message, success, toast, withLoading } from "../feedback";
import { isAnswerLost } from "./result";

export interface WriteOptions {
  /** Told as a success once the server has agreed. */
  success?: string;
  /** Told as a neutral note once the server has agreed. */
  message?: string;
  /** The busy indicator covers the screen unless this is false; a text replaces its own. */
  cover?: boolean | string;
  /** Toasted for a refusal that brings no `msg`. */
  fallback?: string;
  /** Hears of a refusal in place of the toast: for a fixed text, a special code, or silence. */
  onRefused?: (refusal: ResultRecord) => unknown;
}

/**
 * Waits for a write and tells the user how it went. It gives the answer when the server agreed and otherwise `false`,
 * which is also what sends a `Switch` back.
 */
export async function write<Answer extends ResultRecord>(
  sending: Promise<Answer>,
  { cover = true, fallback = "操作失败，请重试", onRefused, ...told }: WriteOptions = {},
): Promise<Answer | false> {
  const answer = await (cover ? withLoading(sending, cover === true ? undefined : cover) : sending);
  if (answer.code === 200) {
    success(told.success);
    message(told.message);
    return answer;
  }
  // A bare 401 answers a user who has left: whoever holds the phone now has asked for nothing.
  if (answer.code === 401 && !answer.msg) return false;
  if (isAnswerLost(answer)) emit("answerLost");
  if (onRefused) onRefused(answer);
  else toast(answer.msg || fallback);
  return false;
}
