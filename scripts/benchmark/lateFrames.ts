import { button } from "../../tests/support/find";
import { counter, type Measure, onPhone, openAtRest, type Phone, quantile, slowDown } from "./bench";

const ROWS = 1000;
/** In pixels a second. */
const SPEED = 3000;
/** Later than two frames of a screen with 60 a second. */
const LATE = 34;

/** Runs in the page: scrolls the list that holds this row, and answers with the milliseconds between its frames. */
async function scroll(row: Element, { rows, speed }: { rows: number; speed: number }) {
  let list = row;
  let rowHeight = 0;
  for (; list.parentElement && getComputedStyle(list).overflowY !== "auto"; list = list.parentElement) {
    if (getComputedStyle(list).position === "absolute") rowHeight = list.clientHeight;
  }

  const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  const gaps: number[] = [];
  let before = await nextFrame();
  // The list may end early, if a page fails.
  for (let position = 0; position < rows * rowHeight && gaps.length < rows * 10; ) {
    const now = await nextFrame();
    gaps.push(now - before);
    list.scrollTop = position + ((now - before) * speed) / 1000;
    position = list.scrollTop;
    before = now;
  }
  return gaps;
}

async function scrollDevices(phone: Phone) {
  const { page } = phone;
  await openAtRest(phone);
  await button(page, /\/2\d{3} 在线$/)
    .first()
    .tap();
  const row = await button(page, /^删除/).first().elementHandle();
  // Until the screen has slid in.
  await page.waitForTimeout(1000);

  await slowDown(phone);
  const before = await counter(phone, "TaskDuration");
  const gaps = (await row?.evaluate(scroll, { rows: ROWS, speed: SPEED })) ?? [];
  return { gaps, seconds: (await counter(phone, "TaskDuration")) - before };
}

/** A list of the large world's devices, scrolled fast while its pages arrive. */
export const lateFrames: Measure = async (browser) => {
  const slices = { common: { initTabKey: "TabDevice" } };
  const { gaps, seconds } = await onPhone(browser, { size: "large", slices }, scrollDevices);
  const late = (100 * gaps.filter((gap) => gap > LATE).length) / gaps.length;
  return [
    `Late frames in ${ROWS} devices at ${SPEED} px/s: ${late.toFixed(1)} % of ${gaps.length} (goal 2), ` +
      `the longest ${quantile(gaps, 1).toFixed(0)} ms; ${((seconds * 1000) / ROWS).toFixed(1)} ms of processor a row`,
  ];
};
