import { untilNow } from "@/common";

/** The periods over which a device's curves and pictures are shown. Routes pass their `value`. */
export const RECENT_PERIODS = [
  { title: "24小时", value: 0, days: 1 },
  { title: "一周", value: 1, days: 7 },
  { title: "一月", value: 2, days: 30 },
];

export const recentSpan = (period: number) => untilNow(RECENT_PERIODS[period]?.days ?? 1, "-");
