import type { Locator } from "@playwright/test";
import { middleOf } from "../../tests/support/find";
import { openRoute } from "../../tests/support/openRoute";
import { cost, type Measure, onPhone, openAtRest, type Phone, slowDown } from "./bench";

const HOURS = 188;
const MOVES = 60;

/** Moves fingers over an element, one step a frame; `placesAt` gives their distances from its middle. */
async function costOfMove(phone: Phone, element: Locator, placesAt: (share: number) => number[]) {
  const { x, y } = await middleOf(element);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", places: number[]) =>
    phone.tools.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: places.map((place, id) => ({ id, x: x + place, y })),
    });
  const whole = await cost(phone, async () => {
    await touch("touchStart", placesAt(0));
    for (let move = 1; move <= MOVES; move++) {
      await touch("touchMove", placesAt(move / MOVES));
      await phone.page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await touch("touchEnd", []);
  });
  return whole / MOVES;
}

async function exploreRun(phone: Phone) {
  const { page } = phone;
  await openAtRest(phone);
  await slowDown(phone);
  const stop_drying_time = Date.now() - 60_000;
  const run = { start_drying_time: stop_drying_time - HOURS * 3_600_000, stop_drying_time };
  const [plot, slider] = [page.getByLabel("逐点查看温度与重量"), page.getByLabel("温度与重量的显示范围")];

  const opening = await cost(phone, async () => {
    await openRoute(page, "BarnChart", { room_id: "H4", layer_id: "H4-0", layer_name: "上层设备", ...run });
    await plot.waitFor();
  });
  // Until the screen has slid in.
  await page.waitForTimeout(1000);
  const sliding = await costOfMove(phone, slider, (share) => [-120 + 240 * share]);
  // From a tenth of the run to all of it, where every point is read.
  const zooming = await costOfMove(phone, plot, (share) => [-1, 1].map((side) => side * (130 - 120 * share)));
  const reading = await costOfMove(phone, plot, (share) => [-120 + 240 * share]);
  return { opening, sliding, zooming, reading };
}

/** A barn's whole run, a point a minute in each of five series. */
export const longChart: Measure = async (browser) => {
  const slices = { common: { initTabKey: "Tools" } };
  const { opening, sliding, zooming, reading } = await onPhone(browser, { slices }, exploreRun);
  return [
    `Charts of a run of ${HOURS} hours, in ms of processor: opening ${opening.toFixed(0)}; a move of the finger ` +
      `on the slider ${sliding.toFixed(0)}, zooming ${zooming.toFixed(0)}, reading ${reading.toFixed(0)} (goal 33)`,
  ];
};
