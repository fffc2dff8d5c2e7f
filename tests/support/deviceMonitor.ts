import type { Page } from "@playwright/test";
import { signIn } from "./signIn";
import type { Slices } from "./storedSession";

/** Opens a device's page by its app link, as the main user. A demo id carries its type: D050001 is of type 5. */
export async function openDevice(page: Page, id: string, slices?: Slices) {
  await signIn(page, 1, { ...slices, common: { initTabKey: "Tools" } });
  await page.goto(`/app/deviceDetail?deviceID=${id}&deviceType=${Number(id.slice(1, 3))}`);
}
