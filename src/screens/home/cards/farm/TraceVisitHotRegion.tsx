import { useMemo } from "react";
import { Constants } from "@/common";
import type { CardProps } from "../card";
import { ChartCard } from "./ChartCard";
import { regionBars } from "./charts";
import { useFarmStat } from "./useFarmStat";

const TITLE = Constants.CHART_NAME_ZN[Constants.CHART_TYPE.TRACE_VISIT_HOT_REGION] ?? "";

/** The cities from which the farm's trace pages are visited most. */
export function TraceVisitHotRegion(card: CardProps) {
  const load = useFarmStat(card, "getTraceVisitHotRegion");
  const spec = useMemo(() => regionBars(TITLE, load.data), [load.data]);
  return <ChartCard title={TITLE} tip="排名前5" load={load} spec={spec} />;
}
