import { expect, test } from "vitest";
import { appended, draftOf, removed } from "./draft";

const boardWith = (seqs: unknown[]) => ({
  id: "B1",
  name: "看板",
  chart_config: JSON.stringify(seqs.map((seq) => ({ type: 4, config: {}, seq }))),
});
const WEATHER = { type: 1, config: {} };

test.each([
  [[], 1],
  [[0, 1], 3],
  [[1, 2, 3], 5],
  [[3, 1, 2], 7],
  [[null, "x", "4"], 6],
])("序号 %j 保持原来的顺序，下一张图表得到 %i", (seqs, next) => {
  expect(appended(draftOf(boardWith(seqs)), WEATHER).charts.map(({ seq }) => seq)).toEqual([...seqs, next]);
});

test("删掉的图表的序号不会再用", () => {
  const draft = appended(draftOf(), WEATHER);
  expect(appended(draft.charts.reduce(removed, draft), WEATHER).charts).toEqual([{ ...WEATHER, seq: 2 }]);
});
