import { expect, test } from "vitest";
import { keptInSight, WHOLE, zoomed } from "./zoom";

test("the spot between the fingers stays between them, also beyond the greatest scale", () => {
  const fingers = { x: 100, y: -50 };
  const twice = zoomed(WHOLE, 2, fingers);
  expect(twice).toEqual({ scale: 2, x: -100, y: 50 });
  expect(zoomed(twice, 100, fingers)).toEqual({ scale: 5, x: -400, y: 200 });
});

test.each([
  [1, { x: 0, y: 0 }],
  [2, { x: 200, y: 0 }],
  [5, { x: 800, y: -100 }],
])("at %i times a wide photo is dragged only as far as its edges", (scale, shift) => {
  const dragged = { scale, x: 9000, y: -9000 };
  expect(keptInSight(dragged, { width: 2000, height: 1000 }, { width: 400, height: 800 })).toEqual({ scale, ...shift });
});
