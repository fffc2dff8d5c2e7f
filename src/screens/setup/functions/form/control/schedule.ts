// When an output switches by itself: by timers, or again and again within a daily period.
import { minuteOfDay, numberOf, rowsOf, Utils } from "@/common";
import type { SensorConfigRecord, SensorTimeRecord } from "@/records";
import { clockOf } from "../times";

/** The values of `on_time_control`. */
export const SLEEPING = 0;
export const AWAKE = 1;

export const METHODS = ["定时控制", "周期控制"] as const;

/** Timers and period keep their values while the method changes; only the chosen one is checked and saved. */
export interface Schedule {
  workMode?: typeof SLEEPING | typeof AWAKE;
  method?: (typeof METHODS)[number];
  timers: SensorTimeRecord[];
  period: SensorTimeRecord;
}

/** A sleeping node wakes by timers alone. */
export const inWorkMode = (workMode: number | null | undefined): Pick<Schedule, "workMode" | "method"> =>
  workMode === SLEEPING
    ? { workMode, method: "定时控制" }
    : { workMode: workMode === AWAKE ? AWAKE : undefined, method: undefined };

export function scheduleOf(workMode: number | null | undefined, stored?: SensorConfigRecord["time_config"]): Schedule {
  const blank = { ...inWorkMode(workMode), timers: [{}], period: {} };
  const entries = rowsOf(stored);
  const [first] = entries;
  if (!first || blank.workMode === undefined) return blank;
  if (workMode === AWAKE && first.interval_time) return { ...blank, method: "周期控制", period: first };
  return { ...blank, method: "定时控制", timers: entries };
}

export const startOf = (time: SensorTimeRecord) => clockOf(time.start_hour, time.start_minute);
export const endOf = (time: SensorTimeRecord) => clockOf(time.end_hour, time.end_minute);

function complaintAboutTimers(timers: SensorTimeRecord[]) {
  const starts = new Set<number>();
  for (const [index, timer] of timers.entries()) {
    const start = startOf(timer);
    if (!start) return `请设置定时${index + 1}开始时间`;
    if (Utils.isEmpty(timer.last_time)) return `请设置定时${index + 1}持续时间`;
    starts.add(minuteOfDay(start));
  }
  if (starts.size < timers.length) return "定时重复";
}

function complaintAboutPeriod(period: SensorTimeRecord) {
  const [start, end] = [startOf(period), endOf(period)];
  const [interval, duration] = [numberOf(period.interval_time), numberOf(period.last_time)];
  if (!start) return "请设置开始时间";
  if (!end) return "请设置结束时间";
  const span = minuteOfDay(end) - minuteOfDay(start);
  if (span <= 0) return "结束时间必须大于开始时间";
  if (interval === null) return "请设置间隔时间";
  if (span <= interval) return "间隔时间超出工作时间范围";
  if (duration === null) return "请设置持续时间";
  if (duration >= interval) return "持续时间需小于间隔时间";
}

export function complaintAboutSchedule({ workMode, method, timers, period }: Schedule): string | undefined {
  if (workMode === undefined) return "请选择工作模式";
  if (method === "定时控制") return complaintAboutTimers(timers);
  if (method === "周期控制") return complaintAboutPeriod(period);
}
