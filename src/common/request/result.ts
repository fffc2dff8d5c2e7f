import { isOffline } from "@/platform/network";
import type { ResultRecord } from "@/records";

export const TIMED_OUT = { code: -1, msg: "请求超时" };
const NO_NETWORK = { code: -2, msg: "未检测到网络" };
const NO_ANSWER = { code: -3, msg: "服务未相应" };
export const OTHER_FAILURE = -4;

/** An answer that nobody can read, such as a gateway's HTML page. */
const UNREADABLE = { code: OTHER_FAILURE, msg: "服务暂时不可用，请稍后重试" };

const LINE_FAILURES = [TIMED_OUT, NO_NETWORK, NO_ANSWER, UNREADABLE];

/** A gateway's answers in the place of a server that restarts or takes too long. */
const GATEWAY_FAILURES = [502, 503, 504];

/** Whether a request's code says that the server was not reached, so that asking again later may help. */
export const isOutOfReach = (code: number) =>
  GATEWAY_FAILURES.includes(code) || LINE_FAILURES.some((failure) => failure.code === code);

/** Whether the server may have done what it never answered. Uploads and downloads use the same codes for other things. */
export const isAnswerLost = ({ code, msg }: ResultRecord) =>
  GATEWAY_FAILURES.includes(code) || LINE_FAILURES.some((failure) => failure.code === code && failure.msg === msg);

/** How React Native, Expo and Node, Chromium, Safari and Firefox each say that the connection failed. */
const CONNECTION_FAILED = /Network request failed|fetch failed|Failed to fetch|Load failed|NetworkError/i;

type Envelope<Data> = { code: number; msg?: string; error?: string; data?: Data };

/** What an answer means, from its HTTP status and its body read as JSON. */
export function resultOfAnswer<Data>(status: number, body: unknown): ResultRecord<Data> {
  const { code, msg, error, data } = (body ?? {}) as Envelope<Data>;
  if (status !== 200) return { code: status, msg: msg || error || `错误码: ${status}` };
  if (body === null) return { code: OTHER_FAILURE, msg: "服务器返回了空内容" };
  if (code === undefined) return { code: 200, data: body as Data };
  return { code: code === 0 ? 200 : code, msg: msg || error, data };
}

/** What it means that sending or reading threw. */
export async function resultOfFailure(failure: unknown): Promise<ResultRecord<never>> {
  const text = String(failure);
  if (!CONNECTION_FAILED.test(text)) return { code: OTHER_FAILURE, msg: text };
  return (await isOffline()) ? NO_NETWORK : NO_ANSWER;
}

/** Screens show `msg` as it is, and "SyntaxError: Unexpected token" for a gateway's error page helps no farmer. */
export function inPlainWords<Data>(result: ResultRecord<Data>): ResultRecord<Data> {
  const fromEngine = result.code === OTHER_FAILURE && /^\w*Error\b/.test(result.msg ?? "");
  return fromEngine ? { ...result, ...UNREADABLE } : result;
}
