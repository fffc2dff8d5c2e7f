import type { Page } from "@playwright/test";

/** Opens the app as if demo user 1 had signed in yesterday, with these slices of the state stored. */
export async function openWithStoredSession(page: Page, slices: Record<string, object> = {}) {
  const state = {
    ...slices,
    userInfo: { user_id: "1", token: "socket-1", ...slices.userInfo },
    common: { hasSignedIn: true, tabHomeTipShowed: true, mapFilterTipShowed: true, ...slices.common },
  };
  // A page of the same origin on which the app does not run, and so cannot write over what is stored here.
  await page.route("/before", (route) => route.fulfill({ contentType: "text/html", body: "" }));
  await page.goto("/before");
  await page.evaluate(
    async (text) => {
      const tokens = {
        access_token: "demo-1",
        refresh_token: "unused",
        expires_in: 86_400,
        auth_time: Date.now(),
        user_id: "1",
      };
      for (const [key, value] of Object.entries(tokens)) localStorage.setItem(`NativeStorage.${key}`, String(value));

      const opening = indexedDB.open("kolmira", 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore("kv").put(text, "root");
      await new Promise((resolve) => opening.addEventListener("success", resolve));
    },
    JSON.stringify({ version: 6, state }),
  );
  await page.goto("/");
}
