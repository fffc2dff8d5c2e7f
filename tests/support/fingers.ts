import type { Locator } from "@playwright/test";
import { middleOf } from "./find";

type Place = { x: number; y: number };
type Wait = () => Promise<unknown>;

const MIDDLE = { x: 0, y: 0 };
const STEPS = 8;

/**
 * Real touches, once the element stands still and can be reached. Places are measured from its middle; `touch` is for
 * fingers that come and go one after the other: one that is missing in its place has lifted.
 * With `restSeconds` the touches are dated back, as if the fingers had rested so long before they lift.
 */
export async function fingersOn(element: Locator, restSeconds = 0) {
  await element.tap({ trial: true });
  const { x, y } = await middleOf(element);
  const screen = await element.page().context().newCDPSession(element.page());

  const touch = (type: "touchStart" | "touchMove" | "touchEnd", places: (Place | undefined)[]) =>
    screen.send("Input.dispatchTouchEvent", {
      type,
      timestamp: (performance.timeOrigin + performance.now()) / 1000 - (type === "touchEnd" ? 0 : restSeconds),
      touchPoints: places.flatMap((place, id) => (place ? [{ id, x: x + place.x, y: y + place.y }] : [])),
    });

  /** Puts a finger on each place of `from`, drags it to its place of `to`, waits for `until`, and lifts them all. */
  async function move(from: Place[], to: Place[], until?: Wait) {
    await touch("touchStart", from);
    for (let step = 1; to.length > 0 && step <= STEPS; step++) {
      const part = (start: number, end = start) => start + ((end - start) * step) / STEPS;
      await touch(
        "touchMove",
        from.map((start, finger) => ({ x: part(start.x, to[finger]?.x), y: part(start.y, to[finger]?.y) })),
      );
    }
    await until?.();
    await touch("touchEnd", []);
  }

  return { move, touch };
}

/** Drags one finger so far from the middle of an element; `until` says when it lifts. */
export const swipe = async (element: Locator, [x, y]: [number, number], until?: Wait) =>
  (await fingersOn(element)).move([MIDDLE], [{ x, y }], until);

/** Like `swipe`, but the finger rests before it lifts: after a flick the browser takes the next tap for a wish to stop it. */
export const slide = async (element: Locator, [x, y]: [number, number]) =>
  (await fingersOn(element, 0.3)).move([MIDDLE], [{ x, y }]);

/** Rests one finger on the middle of an element; `until` says when it lifts. */
export const hold = async (element: Locator, until: Wait) => (await fingersOn(element)).move([MIDDLE], [], until);

/** A tap whose finger slips within 20 ms. Speed is told by the touches' own times, not by those of a busy machine. */
export async function slip(element: Locator, [x, y]: [number, number]) {
  await element.tap({ trial: true });
  const from = await middleOf(element);
  const screen = await element.page().context().newCDPSession(element.page());
  const start = (performance.timeOrigin + performance.now()) / 1000 - 0.4;
  // Two moves, for a browser keeps the first 15 points to itself.
  for (const [part, seconds] of [[0, 0] as const, [0.6, 0.01] as const, [1, 0.02] as const])
    await screen.send("Input.dispatchTouchEvent", {
      type: part ? "touchMove" : "touchStart",
      timestamp: start + seconds,
      touchPoints: [{ x: from.x + part * x, y: from.y + part * y }],
    });
  await screen.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}

/** Both taps come down on one spot, whatever lies there by then. */
export async function doubleTap(target: Locator) {
  await target.tap({ trial: true });
  const { x, y } = await middleOf(target);
  const { touchscreen } = target.page();
  await touchscreen.tap(x, y);
  await touchscreen.tap(x, y);
}
