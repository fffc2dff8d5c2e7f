import { type Measure, onPhone, openAtRest, type Phone } from "./bench";
import { countHeld } from "./countHeld";
import { deviceButton, devicePageLoaded, leaveDevicePage } from "./devicePage";

const OPENINGS = 20;
/** The first openings fill caches and compile code. */
const WARM_UP = 5;

async function held(phone: Phone) {
  await phone.page.waitForTimeout(1000);
  await phone.tools.send("HeapProfiler.collectGarbage");
  return countHeld(phone.tools);
}

async function openOften(phone: Phone) {
  const { page } = phone;
  await openAtRest(phone);
  const device = await deviceButton(page);
  const heldAfter = async (openings: number) => {
    for (let opening = 0; opening < openings; opening++) {
      await device.tap();
      await devicePageLoaded(page);
      await leaveDevicePage(page);
    }
    return held(phone);
  };
  return [await heldAfter(WARM_UP), await heldAfter(OPENINGS)] as const;
}

/** What stays behind when a device's page is opened and closed again and again. */
export const growth: Measure = async (browser) => {
  // Not over the home tab, whose turning messages would hide a slow leak.
  const slices = { common: { initTabKey: "Tools" } };
  const [before, after] = await onPhone(browser, { slices }, openOften);
  return [
    `Growth over ${OPENINGS} openings of a device: ${after.objects - before.objects} objects of ${before.objects}, ` +
      `${after.elements - before.elements} elements, ${after.listeners - before.listeners} listeners (goal 0)`,
  ];
};
