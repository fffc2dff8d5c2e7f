import type { ResultRecord } from "@/records";
import { message, success, toast, withLoading } from "../feedback";

export interface AnswerOptions {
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

/** A bare 401 answers a user who has left: whoever holds the phone now has asked for nothing. */
export const isForLeaver = ({ code, msg }: ResultRecord) => code === 401 && !msg;

/** Waits for an answer and tells the user how it went: the answer when the server agreed, and otherwise `false`. */
export async function answered<Answer extends ResultRecord>(
  sending: Promise<Answer>,
  { cover = true, fallback = "操作失败，请重试", onRefused, ...told }: AnswerOptions = {},
): Promise<Answer | false> {
  const answer = await (cover ? withLoading(sending, cover === true ? undefined : cover) : sending);
  if (answer.code === 200) {
    success(told.success);
    message(told.message);
    return answer;
  }
  if (isForLeaver(answer)) return false;
  if (onRefused) onRefused(answer);
  else toast(answer.msg || fallback);
  return false;
}
