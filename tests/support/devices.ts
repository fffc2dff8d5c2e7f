import type { Page } from "@playwright/test";
import { signIn, signInAtTools } from "./signIn";
import type { Slices } from "./storedSession";

/** Opens a device's page by its app link, as the main user. A demo id carries its type: D050001 is of type 5. */
export async function openDevice(page: Page, id: string, slices?: Slices) {
  await signInAtTools(page, 1, slices);
  await page.goto(`/app/deviceDetail?deviceID=${id}&deviceType=${Number(id.slice(1, 3))}`);
}

/** Opens the app at the device tab, as the main user. */
export const openDeviceTab = (page: Page) => signIn(page, 1, { common: { initTabKey: "TabDevice" } });
