import { watchDeparture } from "@/platform/departure";
import type { ResultRecord } from "@/records";
import { persistor, setUserInfo, store } from "@/store";
import { type AuthInfo, AuthManager, heldTokens } from "./AuthManager";
import { isOutOfReach } from "./result";
import { fetchWithTimeout, type RequestOptions } from "./send";
import { endSession, requestTokens, storeTokens } from "./session";

const UNAUTHORIZED = { code: 401 };
const REFRESH_MARGIN_SECONDS = 60;

/** Null when new tokens are there, otherwise what everybody who waited for them is told. */
type RefreshFailure = ResultRecord<never> | null;

/** For whom tokens are renewed: a request, or the app itself, which can as well try again later. */
type Asker = "request" | "app";

/** The latest refresh and the number of the tokens that it replaces. Whoever awaits it stands in its queue. */
let refresh: { serial: number; outcome: Promise<RefreshFailure> } | undefined;

/** Sends a request as the signed-in user: refreshes tokens that are about to end, and signs out on a 401. */
export async function fetchAuthorized<Data = unknown>(options: RequestOptions): Promise<ResultRecord<Data>> {
  await AuthManager.getAuthInfo();
  const { tokens, session } = heldTokens();
  if (!tokens.refresh_token) {
    await endSession();
    return UNAUTHORIZED;
  }

  const failure = await renewTokens("request");
  if (failure) return failure;

  const sentWith = heldTokens().serial;
  const result = await fetchWithTimeout<Data>(options);
  // What was meant for a user who has left reaches neither the store nor the screens of the next one.
  if (heldTokens().session !== session) return UNAUTHORIZED;
  // A late 401 speaks of tokens that are gone, not of those that have replaced them.
  if (result.code === 401 && heldTokens().serial === sentWith) await endSession();
  return result;
}

/** Renews tokens that are about to end. Where that fails, it has signed the user out, unless the app only lacks a line. */
export async function renewTokens(asker: Asker): Promise<RefreshFailure> {
  const { tokens, serial } = heldTokens();
  if (!tokens.refresh_token || !endsSoon(tokens)) return null;
  if (refresh?.serial !== serial) refresh = { serial, outcome: refreshTokens(tokens.refresh_token, serial, asker) };
  return refresh.outcome;
}

/** Whether the next request renews the tokens first, and so signs the user out if the line fails it. */
export function risksSession(): boolean {
  const { tokens } = heldTokens();
  return Boolean(tokens.refresh_token) && endsSoon(tokens);
}

function endsSoon({ expires_in = 0, auth_time = 0 }: AuthInfo): boolean {
  const age = Math.floor((Date.now() - auth_time) / 1000);
  // After the clock was set back their age is unknown, and using them too long would end the sign-in.
  return age < -REFRESH_MARGIN_SECONDS || expires_in - age <= REFRESH_MARGIN_SECONDS;
}

async function refreshTokens(refresh_token: string, serial: number, asker: Asker): Promise<RefreshFailure> {
  const departure = watchDeparture();
  const { code, msg, data } = await requestTokens({ grant_type: "refresh_token", refresh_token });
  const wasLeft = departure();
  // The session ended meanwhile: the answer must not revive it, and its requests must not go out as somebody else.
  if (heldTokens().serial !== serial) return UNAUTHORIZED;

  if (code !== 200 || !data) {
    // Cut off because the app was put away or the page was left, or begun by the app itself: the next request renews anew.
    if ((wasLeft || asker === "app") && isOutOfReach(code)) refresh = undefined;
    else await endSession();
    return { code, msg };
  }
  // Nothing is awaited from here on, so that neither a sign-out nor a newer request gets ahead of the queue.
  void storeTokens({ ...data, refresh_token: data.refresh_token ?? refresh_token });
  if (data.user_info) store.dispatch(setUserInfo(data.user_info));
  void persistor.flush();
  return null;
}
