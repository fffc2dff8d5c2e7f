import type { Locator, Page } from "@playwright/test";
import { button, tab } from "../../tests/support/find";
import { type Measure, onPhone, openAtRest, type Phone, quantile, repeat, slowDown } from "./bench";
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

  const onTab = await repeat(ROUNDS / 2, async () => [
    await timedTap(page, tab(page, "设备").last()),
    await timedTap(page, tab(page, "首页").last()),
  ]);
  const onDevice = await repeat(ROUNDS, async () => {
    const time = await timedTap(page, device);
    await devicePageLoaded(page);
    await leaveDevicePage(page);
    return time;
  });
  await device.tap();
  await devicePageLoaded(page);
  const onOverlay = await repeat(ROUNDS / 2, async () => [
    await timedTap(page, button(page, "分享设备")),
    // The middle of the page lies on the mask.
    await timedTap(page, page.locator("body")),
  ]);
  const onSwitch = await repeat(ROUNDS, () => timedTap(page, page.getByRole("switch", { name: "共享设备" })));
  return { "a tab": onTab.flat(), "a device": onDevice, "an overlay": onOverlay.flat(), "a switch": onSwitch };
}

/** From a tap to the next paint. */
export const taps: Measure = async (browser) =>
  Object.entries(await onPhone(browser, {}, tapAround)).map(
    ([what, times]) =>
      `Taps on ${what}: three of four within ${quantile(times, 0.75)} ms (goal 200), ` +
      `the slowest ${quantile(times, 1)} ms (goal 500)`,
  );
