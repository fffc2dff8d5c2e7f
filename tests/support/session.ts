// What the app has stored when it starts, for the browser and the phones alike.
import { PASSWORD, phoneOf } from "../../demo/world/users";

export type Slices = Record<string, object>;

/** The text of the stored state, and the stored tokens. */
export interface Stored {
  root: string;
  tokens: Record<string, string | number>;
}

const FIXED_TOKENS = { access_token: "demo-1", refresh_token: "unused", expires_in: 86_400, user_id: "1" };

export type Tokens = typeof FIXED_TOKENS;

const TIPS_SEEN = {
  tabHomeTipShowed: true,
  mapFilterTipShowed: true,
  modalTipShowedStatus: Object.fromEntries([1, 2, 3, 4, 5].map((n) => [`tip${n}Showed`, true])),
};

/** These slices of the state, and no tokens. */
export const signedOut = (state: Slices): Stored => ({ root: JSON.stringify({ version: 6, state }), tokens: {} });

/** As if the tokens' user had signed in before and seen every tip, with these slices of the state. */
export function signedIn(slices: Slices, tokens = FIXED_TOKENS): Stored {
  const { root } = signedOut({
    ...slices,
    userInfo: { user_id: tokens.user_id, token: `socket-${tokens.user_id}`, ...slices.userInfo },
    common: { hasSignedIn: true, ...TIPS_SEEN, ...slices.common },
  });
  return { root, tokens: { ...tokens, auth_time: Date.now() } };
}

/** Demo user n with their record, fresh tokens, farm and first tab, and `slices` over that. */
export async function sessionOf(origin: string, n: number, slices: Slices): Promise<Stored> {
  const ask = async (path: string, authorization: string, init?: RequestInit) =>
    (await (await fetch(origin + path, { ...init, headers: { authorization } })).json()).data;

  const body = new FormData();
  body.set("phone", phoneOf(n));
  body.set("password", PASSWORD);
  const client = `Basic ${btoa("demo-app:demo-secret")}`;
  const grant = await ask("/v1/auth/oauth/token?grant_type=app", client, { method: "POST", body });
  const { user_info, access_token, refresh_token, expires_in } = grant;
  const farms: { owner: number }[] = (await ask("/v1/farm/farm/v2/list", `Bearer demo-${n}`)) ?? [];
  const farm = farms.find(({ owner }) => owner === 1) ?? farms[0];

  return signedIn(
    {
      defaultFarm: farm ?? {},
      ...slices,
      userInfo: { ...user_info, ...slices.userInfo },
      common: { initTabKey: farm ? "TabHome" : "Discovery", ...slices.common },
    },
    { access_token, refresh_token, expires_in, user_id: user_info.user_id },
  );
}
