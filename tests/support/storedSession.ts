import type { Page } from "@playwright/test";

export type Slices = Record<string, object>;

const FIXED_TOKENS = { access_token: "demo-1", refresh_token: "unused", expires_in: 86_400, user_id: "1" };

const TIPS_SEEN = {
  tabHomeTipShowed: true,
  mapFilterTipShowed: true,
  modalTipShowedStatus: Object.fromEntries([1, 2, 3, 4, 5].map((n) => [`tip${n}Showed`, true])),
};

/** Opens the app as if its user had signed in before and seen every tip, with these slices of the state stored. */
export async function openWithStoredSession(page: Page, slices: Slices = {}, tokens = FIXED_TOKENS) {
  const state = {
    ...slices,
    userInfo: { user_id: tokens.user_id, token: `socket-${tokens.user_id}`, ...slices.userInfo },
    common: { hasSignedIn: true, ...TIPS_SEEN, ...slices.common },
  };
  await openWithStoredState(page, state, { ...tokens, auth_time: Date.now() });
}

/** Opens the app with nothing stored but these slices of the state and these tokens. */
export async function openWithStoredState(page: Page, state: Slices, tokens = {}) {
  // A page of the same origin on which the app does not run, and so cannot write over what is stored here.
  await page.route("/before", (route) => route.fulfill({ contentType: "text/html", body: "" }));
  await page.goto("/before");
  await page.evaluate(
    ({ root, tokens }) => {
      localStorage.clear();
      for (const [key, value] of Object.entries(tokens)) localStorage.setItem(`NativeStorage.${key}`, String(value));
      localStorage.setItem("kolmira.root", root);
    },
    { root: JSON.stringify({ version: 6, state }), tokens },
  );
  await page.goto("/");
}

/** The slices of the state that a restart would find now. */
export function storedState(page: Page): Promise<Partial<Record<string, Record<string, unknown>>>> {
  return page.evaluate(() => JSON.parse(localStorage.getItem("kolmira.root") ?? "{}").state ?? {});
}
