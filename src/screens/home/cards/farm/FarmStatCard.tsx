import type { ComponentType } from "react";
import { Constants } from "@/common";
import type { CardProps } from "../card";
import { LandStat, Production } from "./countCards";
import { FarmShareStat, FarmVisitStat, TraceVisitCountStat } from "./dailyCountCards";
import { CropClassStat, DeviceTypeStat, EmployeeCountStat, InputsStat } from "./ringCards";
import { TraceVisitHotRegion } from "./TraceVisitHotRegion";
import { DeviceWarningStat, LandWarningStat } from "./warningCards";

const { CHART_TYPE } = Constants;

const CARDS = new Map<number, ComponentType<CardProps>>([
  [CHART_TYPE.LAND_WARNING_STAT, LandWarningStat],
  [CHART_TYPE.DEVICE_WARNING_STAT, DeviceWarningStat],
  [CHART_TYPE.PRODUCTION, Production],
  [CHART_TYPE.CROP_TYPE_STAT, CropClassStat],
  [CHART_TYPE.LAND_STAT, LandStat],
  [CHART_TYPE.INPUTS_STAT, InputsStat],
  [CHART_TYPE.DEVICE_TYPE_STAT, DeviceTypeStat],
  [CHART_TYPE.EMPLOYEE_COUNT_STAT, EmployeeCountStat],
  [CHART_TYPE.TRACE_VISIT_HOT_REGION, TraceVisitHotRegion],
  [CHART_TYPE.TRACE_VISIT_STAT, TraceVisitCountStat],
  [CHART_TYPE.FARM_VISIT_STAT, FarmVisitStat],
  [CHART_TYPE.FARM_SHARE_STAT, FarmShareStat],
]);

/** The card of one of the farm's own statistics. They are small, and all travel in one script. */
export function FarmStatCard({ type, ...card }: CardProps & { type: number }) {
  const Card = CARDS.get(type);
  return Card ? <Card {...card} /> : null;
}
