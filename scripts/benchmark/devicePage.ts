// The way to a device's page and back, which more than one measure walks.
import type { Page } from "@playwright/test";
import { button } from "../../tests/support/find";
import { navigationOf } from "../../tests/support/openRoute";

const DEVICE_PAGE = { name: "DeviceMonitor", params: { device: { device_id: "D010001", device_type: 1 } } };

/** Lays a button over the app that opens a device's page: the app's own are on maps, which would be measured too. */
export async function deviceButton(page: Page) {
  const navigation = await navigationOf(page);
  await navigation.evaluate((own, payload) => {
    const opener = document.body.appendChild(document.createElement("button"));
    opener.textContent = "打开设备";
    opener.style.cssText = "position: fixed; top: 50%; z-index: 1";
    opener.onclick = () => own.dispatch({ type: "PUSH", payload });
  }, DEVICE_PAGE);
  return button(page, "打开设备");
}

export const devicePageLoaded = (page: Page) => page.getByText(/^设备ID：/).waitFor();

export async function leaveDevicePage(page: Page) {
  await button(page, "返回").tap();
  await page.getByText(/^设备ID：/).waitFor({ state: "detached" });
}
