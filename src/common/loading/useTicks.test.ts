// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useTicks } from "./useTicks";

type Row = { id?: number; name?: string };
type Given = { rows: Row[]; query?: string; initial?: string[] };
const [one, two, three] = [{ id: 1 }, { id: 2 }, { id: 3 }];

function ticksOf(initialProps: Given) {
  const { result, rerender } = renderHook(
    ({ rows, ...options }: Given) => useTicks({ rows, keyOf: (row) => row.id }, options),
    { initialProps },
  );
  return { result, rerender, tap: (...rows: Row[]) => act(() => rows.forEach(result.current.toggle)) };
}

test("ticks outlive a search, and a row that is ticked again moves to the end", () => {
  const { result, rerender, tap } = ticksOf({ rows: [one, two, three] });
  tap(one, three, one, one);
  expect(result.current.listed()).toEqual([one, three]);

  const renamed = { id: 1, name: "东棚" };
  rerender({ rows: [renamed, two] });
  tap(two);
  expect(result.current.inTickOrder()).toEqual([three, renamed, two]);
  expect(result.current.listed()).toEqual([renamed, two]);
  expect(result.current.count).toBe(3);
});

test("ids that are ticked at first find their rows when these arrive; a stranger counts but is not handed back", () => {
  const { result, rerender, tap } = ticksOf({ rows: [], initial: ["9", "2", "1"] });
  rerender({ rows: [one, two, three] });
  expect(result.current.listed()).toEqual([one, two]);
  tap(one);
  expect(result.current.inTickOrder()).toEqual([two]);
  expect(result.current.count).toBe(2);
});

test("another filter takes the ticks away, and going back does not bring them again", () => {
  const { result, rerender } = ticksOf({ rows: [one, two], query: "全部" });
  act(() => result.current.setAll(true));
  rerender({ rows: [one], query: "未读" });
  expect(result.current).toMatchObject({ count: 0, all: false });
  rerender({ rows: [one, two], query: "全部" });
  expect(result.current.count).toBe(0);
});

test("全选 takes the loaded rows that have an id, and none of a later page", () => {
  const nameless = {};
  const { result, rerender, tap } = ticksOf({ rows: [one, nameless, two] });
  act(() => result.current.setAll(true));
  rerender({ rows: [one, nameless, two, three] });
  tap(nameless, two);
  expect(result.current.listed()).toEqual([one]);
  expect(result.current).toMatchObject({ count: 1, all: true });
  act(() => result.current.setAll(false));
  expect(result.current).toMatchObject({ count: 0, all: false });
});
