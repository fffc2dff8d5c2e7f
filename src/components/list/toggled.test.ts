import { expect, test } from "vitest";
import { toggled } from "./toggled";

test.each([
  { chosen: "ab", tap: "c", limit: undefined, after: "abc" },
  { chosen: "ab", tap: "c", limit: 2, after: "ac" },
  { chosen: "ac", tap: "a", limit: 2, after: "c" },
  { chosen: "a", tap: "b", limit: 1, after: "b" },
  { chosen: "ab", tap: "c", limit: 1, after: "ac" },
  { chosen: "", tap: "a", limit: 0, after: "" },
])("$chosen with a tap on $tap, at most $limit: $after", ({ chosen, tap, limit, after }) => {
  expect(toggled([...chosen], tap, limit)).toEqual([...after]);
});
