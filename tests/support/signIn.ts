import { expect, type Page } from "@playwright/test";
import { PASSWORD, phoneOf } from "../../demo/world/users";

/** Opens the app and goes through the guide to the sign-in screen. */
export async function openSignIn(page: Page) {
  await page.goto("/");
  await page.getByText("体验升级，人性化设计").scrollIntoViewIfNeeded();
  await page.getByRole("button", { name: "立即体验" }).click();
}

/** Signs in as demo user n, the way a person would. */
export async function signIn(page: Page, n = 1) {
  await openSignIn(page);
  await page.getByRole("textbox", { name: "账号" }).fill(phoneOf(n));
  await page.getByLabel("密码", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "登录", exact: true }).click();
  await expect(page.getByText("欢迎回来！")).toBeHidden();
}
