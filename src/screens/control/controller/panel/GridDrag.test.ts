import { beforeEach, expect, test, vi } from "vitest";
import type { Point } from "../grid";
import { GridDrag } from "./GridDrag";

const AREA = { x: 100, y: 60, height: 250 };
const FURTHEST = 200;

/** 13 tiles of 100 points in rows of three. */
function tileAt({ x, y }: Point) {
  const tile = 3 * Math.floor(y / 100) + Math.floor(x / 100);
  return x >= 0 && tile < 13 ? tile : -1;
}

/** The middle of a tile on the screen, while the grid stands at its top. */
const middleOf = (tile: number) => ({ x: AREA.x + (tile % 3) * 100 + 50, y: AREA.y + Math.floor(tile / 3) * 100 + 50 });

/** The first of 13 cells is lifted. */
function lifted() {
  const scrollTo = vi.fn();
  const cell = { home: () => 0, moveTo: vi.fn(), onDrop: vi.fn() };
  const drag = new GridDrag(scrollTo);
  Object.assign(drag, { area: AREA, contentHeight: AREA.height + FURTHEST, tileAt });
  drag.lift(cell, middleOf(0));
  return { drag, cell, offsets: () => scrollTo.mock.calls.flat() };
}

beforeEach(() => void vi.useFakeTimers());

test.each([
  ["另一格", middleOf(4), [[4]]],
  ["自己的位置", middleOf(0), []],
  ["格子旁边", { ...middleOf(1), x: AREA.x - 1 }, []],
  ["滚出窗口的格子", middleOf(9), []],
])("松手时在哪儿就算哪儿，不管之前经过了哪一格：%s", (_, finger, drops) => {
  const { drag, cell } = lifted();
  drag.move(middleOf(2));
  expect(drag.hovered.get()).toBe(2);
  drag.release(finger);
  expect(cell.onDrop.mock.calls).toEqual(drops);
  expect([cell.moveTo.mock.lastCall, drag.hovered.get()]).toEqual([[{ x: 0, y: 0 }], -1]);
});

test("停在下沿就越滚越快直到底，格子跟着手指，手指下的格子随之改变", () => {
  const { drag, cell, offsets } = lifted();
  const finger = { x: middleOf(0).x, y: AREA.y + AREA.height - 10 };
  drag.move(finger);
  expect(drag.hovered.get()).toBe(6);
  vi.advanceTimersByTime(200);
  drag.scrolled(30);
  vi.advanceTimersByTime(1000);
  expect(offsets().slice(0, 3)).toEqual([30, 90, 180]);
  expect(offsets().at(-1)).toBeCloseTo(FURTHEST);
  expect(cell.moveTo.mock.lastCall?.[0].y).toBeCloseTo(finger.y - middleOf(0).y + FURTHEST);
  expect(drag.hovered.get()).toBe(12);

  drag.move({ ...finger, x: middleOf(1).x });
  expect(drag.hovered.get(), "最后一格后面的空位").toBe(-1);
  drag.move({ ...finger, y: AREA.y + 10 });
  vi.advanceTimersByTime(100);
  expect(offsets().at(-1)).toBeCloseTo(FURTHEST - 30);
});

test("手势被系统收走：不算放下，也不再滚动", () => {
  const { drag, cell } = lifted();
  drag.move({ x: middleOf(1).x, y: AREA.y + AREA.height - 10 });
  drag.putDown();
  drag.release(middleOf(1));
  expect([cell.onDrop.mock.calls, vi.getTimerCount()]).toEqual([[], 0]);
});
