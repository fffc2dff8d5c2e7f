import { expect, test } from "vitest";
import { dragCursor, moveCursor, shareOf } from "./rangeScale";

const hours = { min: 0, max: 24, step: 1 };

test.each([
  ["takes the nearest step", [6, 18], 0, 7.6, hours, [8, 18]],
  ["stops at its neighbour", [6, 18], 0, 22, hours, [18, 18]],
  ["stops at the scale's start", [6, 18], 0, -3, hours, [0, 18]],
  ["gives clean fractions", [0, 1], 0, 0.31, { min: 0, max: 1, step: 0.1 }, [0.3, 1]],
  ["counts steps from the scale's start", [-35, 20], 0, -22, { min: -35, max: 85, step: 10 }, [-25, 20]],
  ["reaches an end that is no whole step", [0, 9], 1, 10, { min: 0, max: 10, step: 3 }, [0, 10]],
  ["comes back from beyond the scale", [6, 99], 1, 98, hours, [6, 24]],
])("a cursor %s", (_, values, cursor, wanted, scale, expected) => {
  expect(moveCursor(values, cursor, wanted, scale)).toEqual(expected);
});

test.each([
  ["pulls cursors apart that coincide at the end", [24, 24], 24, -2, [22, 24]],
  ["pulls cursors apart that coincide at the start", [0, 0], 0, 2, [0, 2]],
  ["takes the cursor under the finger", [6, 9], 6.2, 1, [7, 9]],
  ["takes a stored value from where it shows", [6, 99], 99, -2, [6, 22]],
  ["that went nowhere rounds no stored value", [6.4, 18], 6, 0, [6.4, 18]],
])("a drag %s", (_, values, touched, by, expected) => {
  expect(dragCursor(values, touched, by, hours)).toEqual(expected);
});

test("a scale without length still has a place for its cursors", () => {
  expect(shareOf(5, { min: 5, max: 5, step: 1 })).toBe(0);
});
