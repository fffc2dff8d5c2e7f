import { expect, onTestFinished, test, vi } from "vitest";
import { moreActions } from "./detail/moreActions";
import { postponed, timeRange } from "./task";

const ids = { id: "T1", farm_plan_id: "J1" };

test.each([
  ["2024-01-31 08:00", 1, "2024-02-01 08:00"],
  ["2024-02-02 18:00", 30, "2024-03-03 18:00"],
  ["2023-12-31 09:05:00", 1, "2024-01-01 09:05"],
  ["待定", 1, "待定"],
  [undefined, 1, ""],
])("%s 推迟 %i 天是 %s", (time, days, later) => {
  expect(postponed(time, days)).toBe(later);
});

test("改夏令时的地方，推迟后钟点不变", () => {
  vi.stubEnv("TZ", "Europe/Berlin");
  onTestFinished(() => void vi.unstubAllEnvs());
  expect(postponed("2024-03-30 08:00", 2)).toBe("2024-04-01 08:00");
});

test("时间不带年份，没有时间也不出错", () => {
  expect(timeRange({ ...ids, start_time: "2024-05-01 08:00", end_time: "2024-05-03 18:00" })).toBe(
    "05-01 08:00 ~ 05-03 18:00",
  );
  expect(timeRange(ids)).toBe(" ~ ");
});

test.each([
  [{ status: 6 }, "通知 推迟 作废 删除"],
  [{ status: 6, notification_flag: 1 }, "推迟 作废 删除"],
  [{ status: 2 }, "删除"],
  [{ status: 5 }, "删除"],
  [{}, "删除"],
])("任务 %j 可以：%s", (task, titles) => {
  expect(moreActions({ ...ids, ...task }).map(({ title }) => title)).toEqual(titles.split(" "));
});
