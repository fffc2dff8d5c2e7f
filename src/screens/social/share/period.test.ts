import { expect, test } from "vitest";
import { limitsOf } from "./period";

test.each([
  [{ owner: 1, openRange: 3 }, undefined],
  [{ owner: 2 }, undefined],
  [{ owner: 0, openRange: 0 }, undefined],
  [{ owner: 0 }, "2023-05-10"],
  [{ owner: 0, openRange: null }, "2023-05-10"],
  [{ owner: 0, openRange: 9 }, "2023-05-10"],
  [{ owner: 0, openRange: 2 }, "2023-05-04"],
  [{ owner: 0, openRange: 3 }, "2023-04-11"],
])("%j may share from %s", (rights, minDate) => {
  expect(limitsOf(rights, new Date(2023, 4, 10, 12).getTime())).toEqual({ minDate, maxDate: "2023-05-10" });
});
