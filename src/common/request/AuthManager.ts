import { getPreference, setPreference } from "@/platform/preferences";

/** The tokens of the signed-in user; empty while nobody is signed in. */
export interface AuthInfo {
  access_token?: string;
  refresh_token?: string;
  /** The lifetime of the access token in seconds. */
  expires_in?: number;
  /** When the tokens arrived, in epoch milliseconds. */
  auth_time?: number;
  user_id?: string;
}

let held: AuthInfo = {};
let serial = 0;
let session = 0;
let loaded: Promise<unknown> | undefined;
let lastWrite: Promise<unknown> = Promise.resolve();

/** The tokens in memory. `serial` changes whenever they are replaced or emptied, `session` only when they are emptied. */
export const heldTokens = () => ({ tokens: held, serial, session });

/** Reads the stored tokens into memory, unless newer ones are set meanwhile. */
async function init(): Promise<true> {
  const before = serial;
  const stored = await getAuthInfoFromPreferences();
  if (serial === before) held = stored;
  return true;
}

/** The current tokens; the first call reads them from the preferences. */
async function getAuthInfo(): Promise<AuthInfo> {
  loaded ??= init();
  await loaded;
  return held;
}

/** Replaces the tokens in memory only. */
function setAuthInfo(info: AuthInfo): void {
  held = { ...info };
  serial += 1;
  if (!info.refresh_token) session += 1;
  // From now on memory is ahead of the preferences: reading them could bring ended tokens back.
  loaded ??= Promise.resolve();
}

/** The stored tokens, or an empty record when they cannot be read. */
async function getAuthInfoFromPreferences(): Promise<AuthInfo> {
  const text = async (key: keyof AuthInfo) => (await getPreference(key)) ?? "";
  const number = async (key: keyof AuthInfo) => Number.parseInt(await text(key), 10) || 0;
  try {
    await lastWrite;
    return {
      access_token: await text("access_token"),
      refresh_token: await text("refresh_token"),
      expires_in: await number("expires_in"),
      auth_time: await number("auth_time"),
      user_id: await text("user_id"),
    };
  } catch {
    return {};
  }
}

/** Replaces the tokens in memory at once and then in the preferences; an empty record empties both. */
async function setAuthInfoToPreferences(info: AuthInfo): Promise<void> {
  setAuthInfo(info);
  const values = {
    access_token: info.access_token ?? "",
    refresh_token: info.refresh_token ?? "",
    expires_in: info.expires_in ?? 0,
    auth_time: info.auth_time ?? 0,
    user_id: info.user_id ?? "",
  };
  // One write after the other, so that a sign-out is never overtaken by the sign-in before it.
  lastWrite = lastWrite
    .then(() => Promise.all(Object.entries(values).map(([key, value]) => setPreference(key, String(value)))))
    .catch(() => console.warn("[auth]: the tokens could not be stored"));
  await lastWrite;
}

/** The token store: in memory, and in preferences that the home-screen widget shares. */
export const AuthManager = { init, getAuthInfo, setAuthInfo, getAuthInfoFromPreferences, setAuthInfoToPreferences };
