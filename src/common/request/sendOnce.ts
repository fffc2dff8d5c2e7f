import type { ResultRecord } from "@/records";
import { isAnswerLost } from "./result";
import { perSession } from "./session";

/** The keys of what was sent and never answered. */
const unheard = perSession(() => new Set<string>());

/**
 * For a write that the server refuses when it comes twice. After its answer was lost, a refusal may mean that it had
 * arrived: `isDone` looks, and the user hears of a success.
 */
export async function sendOnce<Data>(
  key: string,
  sending: Promise<ResultRecord<Data>>,
  isDone: () => Promise<boolean>,
): Promise<ResultRecord<Data>> {
  const answer = await sending;
  if (isAnswerLost(answer)) unheard().add(key);
  else if (answer.code !== 200 && unheard().has(key) && (await isDone())) return { code: 200 };
  return answer;
}
