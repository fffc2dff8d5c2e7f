import type { ResultRecord } from "@/records";
import { isAnswerLost } from "./result";
import { perSession } from "./session";

/** What was sent and never answered, by its key. */
const unheard = perSession(() => new Map<string, string[]>());

const FIRST_COUNTS = "上次提交的内容已经生效，这次的修改没有保存";

/**
 * For a write that the server refuses when it comes twice. After its answer was lost, a refusal may mean that it had
 * arrived: `isDone` looks, and the user hears of a success, or that what they have changed since is not saved.
 */
export async function sendOnce<Data>(
  key: string,
  content: object,
  sending: Promise<ResultRecord<Data>>,
  isDone: () => Promise<boolean>,
): Promise<ResultRecord<Data>> {
  const answer = await sending;
  const text = JSON.stringify(content);
  const earlier = unheard().get(key) ?? [];
  if (isAnswerLost(answer)) unheard().set(key, [...earlier, text]);
  else if (answer.code !== 200 && earlier.length > 0 && (await isDone()))
    return earlier.every((one) => one === text) ? { code: 200 } : { ...answer, msg: FIRST_COUNTS };
  return answer;
}
