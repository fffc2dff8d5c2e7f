import { expect, test } from "vitest";
import { cardsOf, chartsOf, withChart } from "./charts";

const board = (charts: unknown, id = "B1") => ({
  id,
  name: "看板",
  chart_config: typeof charts === "string" ? charts : JSON.stringify(charts),
});
const chart = (type: number, seq: number, config = {}) => ({ type, config, seq });

test("任务和排产在前，其余按序号；新图表排在最后，不认识的图表不画也不丢", () => {
  const stored = board([chart(99, 4), chart(3, 0), chart(8, 5), chart(1, 2), chart(0, 9)]);
  expect(cardsOf(stored).map((card) => card.chart.type)).toEqual([8, 0, 3, 1]);
  expect(withChart(chartsOf(stored), { type: 2, config: {} })).toEqual([
    chart(8, 5),
    chart(0, 9),
    chart(3, 0),
    chart(1, 2),
    chart(99, 4),
    chart(2, 10),
  ]);
});

test.each(["", "[oops", "null", '{"type":1}', "[null, 7]"])("读不懂的配置 %j 是一块空看板", (text) => {
  expect(withChart(chartsOf(board(text)), { type: 1, config: {} })).toEqual([chart(1, 1)]);
});

test("看板、序号、类型或设备不同，就是另一张卡片", () => {
  const identities = [
    board([chart(4, 23, { device_id: "A" })], "1"),
    board([chart(4, 3, { device_id: "A" })], "12"),
    board([chart(4, 3, { device_id: "B" })], "12"),
    board([chart(5, 3, { device_id: "B" })], "12"),
  ].map((one) => cardsOf(one)[0]?.identity);
  expect(new Set(identities).size).toBe(4);
});
