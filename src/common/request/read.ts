import type { ResultRecord } from "@/records";
import { type AnswerOptions, answered } from "./answered";

/**
 * Waits for an answer that a handler needs once and that changes nothing on the server, and tells of its failure:
 * the answer, or `false`. What a screen shows comes by `useLoad`, which also asks again when the signal returns.
 */
export const read = <Answer extends ResultRecord>(asking: Promise<Answer>, options?: AnswerOptions) =>
  answered(asking, { fallback: "加载失败", ...options });
