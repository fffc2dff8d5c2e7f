import type { ResultRecord } from "@/records";
import { address, type Query, type Segment } from "./address";
import { RequestUtils } from "./RequestUtils";
import { inPlainWords, OTHER_FAILURE } from "./result";
import { type AnswerOf, type Endpoint, endpoints } from "./Services";

export interface RequestParts {
  /** Ids that follow the endpoint's path, one segment each. */
  path?: readonly Segment[];
  query?: Query;
  body?: unknown;
  /** In milliseconds; 20 000 when absent. */
  timeout?: number;
}

function requestThrough(send: typeof RequestUtils.fetch) {
  return async <Key extends Endpoint>(
    endpoint: Key,
    { path, query, body, timeout }: RequestParts = {},
  ): Promise<ResultRecord<AnswerOf<Key>>> => {
    let url: string;
    try {
      url = address(endpoint, path, query);
    } catch {
      return { code: OTHER_FAILURE, msg: "请求参数有误" };
    }
    return inPlainWords(await send<AnswerOf<Key>>({ type: endpoints[endpoint].method, url, body, timeout }));
  };
}

/** Asks an endpoint as the signed-in user. It never throws: hand it to `useLoad`, `usePagedList` or `write`. */
export const request = requestThrough(RequestUtils.fetch);

/** Like `request`, for screens before the sign-in: it needs no tokens and never signs anybody out. */
export const requestSignedOut = requestThrough(RequestUtils.fetchWithTimeout);
