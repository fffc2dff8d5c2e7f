import type { Locator, Page } from "@playwright/test";
import { tab } from "../../tests/support/find";
import { type Measure, onPhone, openAtRest, type Phone, quantile, slowDown } from "./bench";
import { deviceButton, devicePageLoaded, leaveDevicePage } from "./devicePage";

const ROUNDS = 8;
/** The browser reports no quicker tap. */
const QUICKEST = 16;

/** Taps, and answers with the milliseconds until the next paint as the browser itself counts them. */
async function timedTap(page: Page, target: Locator) {
  const durations = await page.evaluateHandle((durationThreshold) => {
    const seen: number[] = [];
    const observer = new PerformanceObserver((list) => seen.push(...list.getEntries().map((entry) => entry.duration)));
    observer.observe({ type: "event", durationThreshold } as PerformanceObserverInit);
    return seen;
  }, QUICKEST);
  await target.tap();
  // The report comes after the paint, and the next tap should not meet this one's animation.
  await page.waitForTimeout(1000);
  return Math.max(QUICKEST, ...(await durations.jsonValue()));
}

async function tapAround(phone: Phone) {
  const { page } = phone;
  await openAtRest(phone);
  const device = await deviceButton(page);
  await slowDown(phone);

  const times = { "a tab": [] as number[], "a device": [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times["a device"].push(await timedTap(page, device));
    await devicePageLoaded(page);
    await leaveDevicePage(page);
  }
  for (let round = 0; round < ROUNDS; round++) {
    times["a tab"].push(await timedTap(page, tab(page, round % 2 ? "首页" : "设备").last()));
  }
  return times;
}

/** From a tap to the next paint. */
export const taps: Measure = async (browser) =>
  Object.entries(await onPhone(browser, {}, tapAround)).map(
    ([what, times]) =>
      `Taps on ${what}: three of four within ${quantile(times, 0.75)} ms (goal 200), ` +
      `the slowest ${quantile(times, 1)} ms (goal 500)`,
  );
