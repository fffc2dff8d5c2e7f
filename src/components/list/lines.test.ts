import { expect, test } from "vitest";
import { keepLines, type Line, linesOf } from "./lines";
import { byDay } from "./sections";

type Entry = { id?: string; time?: number };

const at = (id: string, day: number, hour = 12): Entry => ({ id, time: new Date(2021, 2, day, hour).getTime() / 1000 });
const keyOf = (entry: Entry) => entry.id;
const sections = byDay((entry: Entry) => entry.time);

const shown = (rows: Entry[], columns: number) =>
  linesOf(rows, { keyOf, columns, sections }).map((line) =>
    line.kind === "heading"
      ? `${line.section.title} ${line.section.note ?? ""}`.trim()
      : line.rows.map(({ row, index }) => `${row.id}${index}`).join(" "),
  );

test.each([
  {
    name: "一天到当地的午夜为止；回头的日期另起一节",
    rows: [at("a", 5, 23), at("b", 5, 0), at("c", 4, 23), at("d", 5)],
    columns: 1,
    lines: ["2021年3月5日 星期五", "a0", "b1", "2021年3月4日 星期四", "c0", "2021年3月5日 星期五", "d0"],
  },
  {
    name: "两栏时每一节从新的一行开始",
    rows: [at("a", 5), at("b", 5), at("c", 5), at("d", 4)],
    columns: 2,
    lines: ["2021年3月5日 星期五", "a0 b1", "c2", "2021年3月4日 星期四", "d0"],
  },
  { name: "没有时间的记录同在一节", rows: [{ id: "a" }, { id: "b" }], columns: 1, lines: ["时间未知", "a0", "b1"] },
])("$name", ({ rows, columns, lines }) => expect(shown(rows, columns)).toEqual(lines));

test("没有编号的记录和重复的日期也各有各的键", () => {
  const rows = [at("a", 5), at("b", 4), at("c", 5)].map(({ time }) => ({ time }));
  const keys = linesOf(rows, { keyOf, columns: 1, sections }).map((line) => line.key);
  expect(new Set(keys).size).toBe(6);
});

test("新的一页到来时，没变的行还是原来的对象", () => {
  const [a, b, c, d, e] = ["a", "b", "c", "d", "e"].map((id) => at(id, 5)) as [Entry, Entry, Entry, Entry, Entry];
  const arranged = (...rows: Entry[]) => linesOf(rows, { keyOf, columns: 2 });
  const kept = (old: Line<Entry>[], rows: Entry[]) =>
    keepLines(old, arranged(...rows)).map((line) => old.includes(line));

  expect(kept(arranged(a, b, c), [a, b, c, d, e])).toEqual([true, false, false]);
  expect(kept(arranged(a, b, c, d), [{ ...a }, b, c, d])).toEqual([false, true]);
});
