import { expect, type Page } from "@playwright/test";
import { PASSWORD, phoneOf } from "../../demo/world/users";
import { button, field } from "./find";
import { openWithStoredSession, type Slices } from "./storedSession";

/** The tab bar has come, whichever tab is open and whatever tip lies over it. */
export const expectSignedIn = (page: Page) =>
  expect(page.getByRole("tab", { name: "工具", exact: true, includeHidden: true })).toBeAttached();

/** What demo user n has stored after a sign-in: his record, farm and first tab with `slices` over them, and his tokens. */
export async function sessionOf(page: Page, n: number, slices: Slices) {
  const grant = await page.request.post("/v1/auth/oauth/token?grant_type=app", {
    headers: { authorization: `Basic ${btoa("demo-app:demo-secret")}` },
    multipart: { phone: phoneOf(n), password: PASSWORD },
  });
  const { user_info, access_token, refresh_token, expires_in } = (await grant.json()).data;
  const list = await page.request.get("/v1/farm/farm/v2/list", { headers: { authorization: `Bearer demo-${n}` } });
  const farms: { owner: number }[] = (await list.json()).data ?? [];
  const farm = farms.find(({ owner }) => owner === 1) ?? farms[0];

  const state = {
    defaultFarm: farm ?? {},
    ...slices,
    userInfo: { ...user_info, ...slices.userInfo },
    common: { initTabKey: farm ? "TabHome" : "Discovery", ...slices.common },
  };
  return [state, { access_token, refresh_token, expires_in, user_id: user_info.user_id }] as const;
}

/**
 * Opens the app with demo user n signed in: his record, fresh tokens, his farm and his first tab, and every tip seen.
 * `slices` are stored over that, such as `{ common: { initTabKey: "TabDevice" } }`.
 */
export async function signIn(page: Page, n = 1, slices: Slices = {}) {
  await openWithStoredSession(page, ...(await sessionOf(page, n, slices)));
  await expectSignedIn(page);
}

/** Signs in at the tools tab, so that no board and no map is loading under the screen that a test opens. */
export const signInAtTools = (page: Page, n = 1, slices: Slices = {}) =>
  signIn(page, n, { ...slices, common: { initTabKey: "Tools", ...slices.common } });

/** Goes through the open guide to the sign-in screen. */
export async function passGuide(page: Page) {
  await page.getByRole("tab", { name: "第3页" }).click();
  await page.getByRole("button", { name: "立即体验" }).click();
}

/** Opens the app signed out, at the sign-in screen. */
export async function openSignIn(page: Page) {
  await page.goto("/");
  await passGuide(page);
}

/** Fills in the open sign-in screen and presses "登录". */
export async function submitSignIn(page: Page, phone: string, password = PASSWORD) {
  await field(page, "账号").fill(phone);
  await page.getByLabel("密码", { exact: true }).fill(password);
  await button(page, "登录").click();
}

/** Signs in as demo user n the way a person does on a new phone, where every tip is still to come. */
export async function signInByForm(page: Page, n = 1) {
  await openSignIn(page);
  await submitSignIn(page, phoneOf(n));
  await expectSignedIn(page);
}
