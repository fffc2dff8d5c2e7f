import type { ResultRecord } from "@/records";
import { type WriteOptions, write } from "./write";

/**
 * Waits for a load that a handler needs once, and tells of its failure: the answer, or `false`.
 * What a screen shows comes by `useLoad`, which also asks again when the signal returns.
 */
export const read = <Answer extends ResultRecord>(
  asking: Promise<Answer>,
  options?: Pick<WriteOptions, "cover" | "fallback">,
) => write(asking, { fallback: "加载失败", ...options });
