import { settings } from "@/platform/settings";
import type { OauthTokenRecord, ResultRecord } from "@/records";
import { persistor, signOut, store } from "@/store";
import { AuthManager } from "./AuthManager";
import { address, type Query } from "./address";
import { inPlainWords, OTHER_FAILURE } from "./result";
import { fetchWithTimeout } from "./send";

const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** The "Authorization" header by which the token endpoint knows this app. */
export const basicAuthorization = `Basic ${toBase64(`${settings.oauthClientId}:${settings.oauthClientSecret}`)}`;

/** Posts a grant to the token endpoint as a form. Code 200 always brings an access token. */
export async function requestTokens(
  fields: Record<string, string>,
  query?: Query,
): Promise<ResultRecord<OauthTokenRecord>> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  const result = await fetchWithTimeout<OauthTokenRecord>({
    type: "POST",
    url: address("oauth", [], query),
    headers: { Authorization: basicAuthorization },
    body: form,
  });
  return result.code === 200 && !result.data?.access_token
    ? { code: OTHER_FAILURE, msg: "登录失败，请重试" }
    : inPlainWords(result);
}

/** Keeps the tokens of a token answer; they count at once. Putting its user into the store is up to the caller. */
export function storeTokens({ user_info, ...tokens }: OauthTokenRecord): Promise<void> {
  const user_id = (user_info ?? store.getState().userInfo).user_id;
  return AuthManager.setAuthInfoToPreferences({ ...tokens, auth_time: Date.now(), user_id });
}

const kept = new Map<() => unknown, unknown>();

/** For what a module remembers of the user beyond their screens: made at first use, dropped at the sign-out. */
export function perSession<Value>(create: () => Value): () => Value {
  return () => {
    if (!kept.has(create)) kept.set(create, create());
    return kept.get(create) as Value;
  };
}

/** Signs the user out on this phone: forgets them and their tokens, and writes that down at once. */
export async function endSession(): Promise<void> {
  const emptied = AuthManager.setAuthInfoToPreferences({});
  kept.clear();
  store.dispatch(signOut());
  await Promise.all([emptied, persistor.flush()]);
}
