import type { Locator, Page } from "@playwright/test";
import { button } from "../../tests/support/find";
import { type Measure, onPhone, openAtRest, type Phone, quantile, repeat, slowDown } from "./bench";
import { deviceButton } from "./devicePage";
import { timeUntil } from "./timeUntil";

const PRESSES = 5;
/** What the service takes for each answer; the line's delay comes on top. */
const ANSWER_TIME = 50;

/** Opens a screen, and leaves it again once `data` stands on it. */
async function timedPress(page: Page, target: Locator, data: string) {
  const time = await timeUntil(page, "touchend", data, () => target.tap());
  await page.waitForTimeout(1000);
  await button(page, "返回").tap();
  await page.locator(data).first().waitFor({ state: "detached" });
  await page.waitForTimeout(500);
  return Math.round(time);
}

async function pressAround(phone: Phone) {
  const { page, demo } = phone;
  await openAtRest(phone);
  demo.control.addRule({ path: "/v1/**", delay_ms: ANSWER_TIME, times: null });
  await slowDown(phone);

  const group = button(page, /^测风仪 \d+\/2\d{3} 在线$/);
  const rows = await repeat(PRESSES, () => timedPress(page, group, '[aria-label="删除测风仪1"]'));
  const device = await deviceButton(page);
  const values = await repeat(PRESSES, () => timedPress(page, device, '[aria-label="最新数据"]'));
  return { "the rows of a list of devices": rows, "a device's latest values": values };
}

/** From lifting the finger to the first paint with what the service has answered, in the large world. */
export const pressToData: Measure = async (browser) => {
  const slices = { common: { initTabKey: "TabDevice" } };
  return Object.entries(await onPhone(browser, { size: "large", slices }, pressAround)).map(
    ([what, times]) => `Press to ${what}: ${quantile(times, 0.5)} ms (goal 500), the median of ${times.join(", ")}`,
  );
};
