import { expect, type Page } from "@playwright/test";
import { PASSWORD, phoneOf } from "../../demo/world/users";
import { button, field } from "./find";
import { type Slices, sessionOf } from "./session";
import { openWithStored } from "./storedSession";

/** The tab bar has come, whichever tab is open and whatever tip lies over it. */
export const expectSignedIn = (page: Page) =>
  expect(page.getByRole("tab", { name: "工具", exact: true, includeHidden: true })).toBeAttached();

/**
 * Opens the app with demo user n signed in: their record, fresh tokens, farm and first tab, and every tip seen.
 * `slices` are stored over that, such as `{ common: { initTabKey: "TabDevice" } }`.
 */
export async function signIn(page: Page, n = 1, slices: Slices = {}) {
  await openWithStored(page, (origin) => sessionOf(origin, n, slices));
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
