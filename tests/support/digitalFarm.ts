import type { Page } from "@playwright/test";
import { signIn } from "./signIn";
import type { Slices } from "./storedSession";

/** Signs user 1 in with this farm as their current one, and opens its map from the home tab. */
export async function openDigitalFarm(page: Page, farmId: string, slices: Slices = {}) {
  await signIn(page, 1, { defaultFarm: { id: farmId, owner: 1 }, ...slices });
  await page.getByRole("button", { name: "农场功能" }).click();
  await page.getByRole("button", { name: "数字农场" }).click();
}
