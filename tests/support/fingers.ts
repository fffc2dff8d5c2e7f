import type { Locator } from "@playwright/test";

type Place = { x: number; y: number };

const STEPS = 8;

/** Real touches, once the element stands still and can be reached. Places are measured from its middle. */
export async function fingersOn(element: Locator) {
  await element.tap({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await element.boundingBox()) ?? {};
  const screen = await element.page().context().newCDPSession(element.page());

  const touch = (type: "touchStart" | "touchMove" | "touchEnd", places: Place[]) =>
    screen.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: places.map((place, id) => ({ id, x: x + width / 2 + place.x, y: y + height / 2 + place.y })),
    });

  return {
    /** Puts a finger on each place of `from`, draws it to its place of `to`, and lifts them all. */
    async move(from: Place[], to: Place[]) {
      await touch("touchStart", from);
      for (let step = 1; step <= STEPS; step++) {
        const part = (start: number, end = start) => start + ((end - start) * step) / STEPS;
        await touch(
          "touchMove",
          from.map((start, finger) => ({ x: part(start.x, to[finger]?.x), y: part(start.y, to[finger]?.y) })),
        );
      }
      await touch("touchEnd", []);
    },
  };
}
