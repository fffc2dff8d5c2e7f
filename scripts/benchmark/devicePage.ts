// The way to a device's page and back, which more than one measure walks.
import type { Page } from "@playwright/test";
import { button, tab } from "../../tests/support/find";

/** From the home tab to its board of devices; answers with the card that opens the first of them. */
export async function deviceOnHome(page: Page) {
  await tab(page, "设备").first().tap();
  return button(page, /的最新数据/).first();
}

export const devicePageLoaded = (page: Page) => page.getByText(/^设备ID：/).waitFor();

export async function leaveDevicePage(page: Page) {
  await button(page, "返回").tap();
  await page.getByText(/^设备ID：/).waitFor({ state: "detached" });
}
