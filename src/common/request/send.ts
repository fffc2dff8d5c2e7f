import type { ResultRecord } from "@/records";
import { store } from "@/store";
import { AuthManager } from "./AuthManager";
import type { Method } from "./endpoint";
import { parseAnswer } from "./parseAnswer";
import { resultOfAnswer, resultOfFailure, TIMED_OUT } from "./result";
import { isApiAddress } from "./Services";

export interface RequestOptions {
  /** GET when absent. */
  type?: Method;
  url: string;
  /** Sent as JSON; text and form data are sent as they are. */
  body?: unknown;
  headers?: Record<string, string>;
  /** Goes without the user's token, also to the API's own host. */
  anonymous?: boolean;
  /** In milliseconds; absent or 0 means 20 000. */
  timeout?: number;
}

const DEFAULT_TIMEOUT = 20_000;
const JSON_TYPE = "application/json";

/** Sends one request with the stored token, if any. It never refreshes, never signs out and never throws. */
export function fetchWithTimeout<Data = unknown>(options: RequestOptions): Promise<ResultRecord<Data>> {
  return new Promise((resolve) => {
    const sending = new AbortController();
    const timer = setTimeout(() => {
      resolve(TIMED_OUT);
      // A phone has five connections to the service, a browser six. Left open, as many lost requests would hold up all
      // others, and send a pump's command once nobody counts on it any more.
      sending.abort();
    }, options.timeout || DEFAULT_TIMEOUT);
    exchange<Data>(options, sending.signal)
      .catch(resultOfFailure)
      .then(resolve)
      .finally(() => clearTimeout(timer));
  });
}

async function exchange<Data>(
  { type = "GET", url, body, headers: own, anonymous }: RequestOptions,
  signal: AbortSignal,
) {
  const identity = anonymous ? {} : await identityFor(url);
  const headers: Record<string, string> = { Accept: JSON_TYPE, "Content-Type": JSON_TYPE, ...identity, ...own };
  // Only the HTTP client knows the boundary that the content type of a form must name.
  if (body instanceof FormData) delete headers["Content-Type"];

  const asJson =
    body !== undefined && body !== null && typeof body !== "string" && headers["Content-Type"] === JSON_TYPE;
  const response = await fetch(url, {
    method: type,
    headers,
    body: asJson ? JSON.stringify(body) : (body as BodyInit),
    signal,
  });
  return resultOfAnswer<Data>(response.status, await parseAnswer(await response.text()));
}

async function identityFor(url: string): Promise<Record<string, string>> {
  const { access_token } = await AuthManager.getAuthInfo();
  if (!access_token || !isApiAddress(url)) return {};
  const { user_id } = store.getState().userInfo;
  return { Authorization: `Bearer ${access_token}`, ...(user_id && { user_id }) };
}
