import { expect, type Page } from "@playwright/test";
import { signIn, signInAtTools } from "./signIn";
import type { Slices } from "./storedSession";

/** Opens a device's page by its app link, as the main user. A demo id carries its type: D050001 is of type 5. */
export async function openDevice(page: Page, id: string, slices?: Slices) {
  await signInAtTools(page, 1, slices);
  await page.goto(`/app/deviceDetail?deviceID=${id}&deviceType=${Number(id.slice(1, 3))}`);
}

/** The same, for pressing further down: each block that arrives pushes what lies below it from under the finger. */
export async function openLoadedDevice(page: Page, id: string) {
  await openDevice(page, id);
  await page.getByText(/^设备ID：/).waitFor();
  await expect(page.getByLabel("加载中")).toHaveCount(0);
  await page.waitForLoadState("networkidle");
}

/** Opens the app at the device tab, as the main user. */
export const openDeviceTab = (page: Page) => signIn(page, 1, { common: { initTabKey: "TabDevice" } });
