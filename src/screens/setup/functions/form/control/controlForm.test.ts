import { describe, expect, test } from "vitest";
import type { SensorTimeRecord } from "@/records";
import { type ControlForm, complaintAbout, controlSettings } from "./controlForm";
import { AWAKE, type Schedule, SLEEPING, scheduleOf } from "./schedule";
import type { Threshold } from "./threshold";

const TIMER = { start_hour: 6, start_minute: 30, last_time: 20 };
const PERIOD = { start_hour: 8, start_minute: 0, end_hour: 9, end_minute: 0, interval_time: 59, last_time: 10 };
const HOT: Threshold = {
  sensor: { name: "棚温", version: 100001 },
  dataType: 4,
  position: 1,
  control: 0,
  value: "-3.5",
};

const byHand: Schedule = { workMode: AWAKE, timers: [TIMER], period: PERIOD };
const timers = (...list: SensorTimeRecord[]): ControlForm => ({
  schedule: { ...byHand, method: "定时控制", timers: list },
});
const period = (patch: SensorTimeRecord): ControlForm => ({
  schedule: { ...byHand, method: "周期控制", period: { ...PERIOD, ...patch } },
});
const limited = (patch: Partial<Threshold>, form = timers({})) => ({ ...form, threshold: { ...HOT, ...patch } });

test.each<[string | undefined, ControlForm]>([
  ["请选择工作模式", { schedule: scheduleOf(undefined) }],
  [undefined, { schedule: scheduleOf(AWAKE) }],
  ["请设置定时1开始时间", { schedule: scheduleOf(SLEEPING) }],

  ["请选择数据类型", limited({ dataType: undefined, control: undefined })],
  ["请选择数据类型", limited({ position: undefined })],
  ["请选择比较关系", limited({ control: 2, value: "" })],
  ["请设置阈值大小", limited({ value: "" }, { schedule: byHand })],
  ["请设置正确的阈值数值", limited({ value: "3." })],
  ["请设置正确的阈值数值", limited({ value: ".5" })],
  ["阈值需跟自动控制配合使用", limited({}, { schedule: byHand })],
  [undefined, limited({ value: "0", position: 0 }, timers(TIMER))],

  ["请设置定时1持续时间", timers({ start_hour: 0, start_minute: 0 }, {})],
  ["请设置定时2开始时间", timers(TIMER, { start_hour: 7, last_time: 5 })],
  ["请设置定时2持续时间", timers(TIMER, { ...TIMER, last_time: null })],
  ["定时重复", timers(TIMER, { ...TIMER, last_time: 5 })],
  [undefined, timers(TIMER, { ...TIMER, start_minute: 31, last_time: 0 })],

  ["请设置开始时间", period({ start_hour: null, start_minute: null, end_hour: null })],
  ["请设置结束时间", period({ end_hour: null, end_minute: null })],
  ["结束时间必须大于开始时间", period({ end_hour: 8, interval_time: null })],
  ["请设置间隔时间", period({ interval_time: null, last_time: null })],
  ["间隔时间超出工作时间范围", period({ interval_time: 60, last_time: null })],
  ["请设置持续时间", period({ last_time: null })],
  ["持续时间需小于间隔时间", period({ last_time: 59 })],
  ["持续时间需小于间隔时间", period({ interval_time: 0, last_time: 0 })],
  [undefined, period({ start_hour: 0, last_time: 0 })],
])("form %# is answered with %s", (complaint, form) => {
  expect(complaintAbout(form)).toBe(complaint);
});

describe("what is saved", () => {
  const threshold_config = {
    control: 0,
    protocol_location: 1,
    represent_key: 4,
    sensor_name: "棚温",
    sensor_version: 100001,
    threshold_value: -3.5,
  };
  const asleep = { schedule: scheduleOf(SLEEPING, [TIMER]) };

  test.each<[string, number, ControlForm, object]>([
    ["a battery node", 5, asleep, { on_time_control: 0, time_config: [TIMER], threshold_config: {} }],
    ["a powered node asleep", 6, asleep, { on_time_control: 0, time_config: [TIMER] }],
    ["no method, whatever was entered before", 6, { schedule: byHand }, {}],
    ["timers", 6, timers(TIMER), { time_config: [TIMER] }],
    ["a period with a threshold", 6, limited({}, period({})), { type: 1, time_config: [PERIOD], threshold_config }],
  ])("for %s", (_, deviceType, form, special) => {
    const plain = { type: 2, control_status: 0, on_time_control: 1, time_config: null, threshold_config: null };
    expect(controlSettings(deviceType, form)).toStrictEqual({ ...plain, ...special });
  });
});

test.each<[number | null, SensorTimeRecord[] | null, Partial<Schedule>]>([
  [AWAKE, [PERIOD], { method: "周期控制", period: PERIOD, timers: [{}] }],
  [AWAKE, [{ ...TIMER, interval_time: 0 }], { method: "定时控制", timers: [{ ...TIMER, interval_time: 0 }] }],
  [AWAKE, [], { method: undefined, timers: [{}] }],
  [SLEEPING, [PERIOD], { method: "定时控制", timers: [PERIOD] }],
  [SLEEPING, null, { method: "定时控制", timers: [{}] }],
  [null, [TIMER], { workMode: undefined, method: undefined }],
])("stored in work mode %s, the times %j open as %j", (workMode, stored, opened) => {
  expect(scheduleOf(workMode, stored)).toMatchObject(opened);
});
