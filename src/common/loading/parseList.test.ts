import { expect, test } from "vitest";
import { parseList } from "./parseList";

test.each<[unknown, string[]]>([
  ['["a.jpg","b.jpg"]', ["a.jpg", "b.jpg"]],
  ["https://x/a.jpg", ["https://x/a.jpg"]],
  [["a.jpg", null], ["a.jpg"]],
  [' [null, "", 3, "a.jpg"]', ["a.jpg"]],
  ['["a.jpg"', []],
  ["", []],
  [null, []],
  [{ length: 1 }, []],
])("%j holds the texts %j", (field, items) => {
  expect(parseList(field)).toEqual(items);
});

test("a plain text is no item of a list of pairs", () => {
  expect(parseList("[[1,2],7]", Array.isArray)).toEqual([[1, 2]]);
  expect(parseList("rubbish", Array.isArray)).toEqual([]);
});
