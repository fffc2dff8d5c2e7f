import { expect, test } from "vitest";
import { cursorAt, moveCursor, shareOf } from "./rangeScale";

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

test("cursors that coincide can be pulled apart either way; close ones are told apart by the finger", () => {
  expect([cursorAt([24, 24], 24, -1), cursorAt([0, 0], 0, 1), cursorAt([6, 7], 6.2, 1)]).toEqual([0, 1, 0]);
});

test("a scale without length still has a place for its cursors", () => {
  expect(shareOf(5, { min: 5, max: 5, step: 1 })).toBe(0);
});
