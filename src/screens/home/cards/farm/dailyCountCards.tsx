import { useMemo } from "react";
import { navigate } from "@/common";
import {
  countCurve,
  type DailyCount,
  FARM_SHARES,
  FARM_VISITS,
  filledDays,
  MONTH,
  TRACE_VISITS,
} from "../../dailyCounts/dailyCounts";
import type { CardProps } from "../card";
import { ChartCard } from "./ChartCard";
import { useFarmStat } from "./useFarmStat";

export const TraceVisitCountStat = (card: CardProps) => <DailyCountCard card={card} count={TRACE_VISITS} />;
export const FarmVisitStat = (card: CardProps) => <DailyCountCard card={card} count={FARM_VISITS} />;
export const FarmShareStat = (card: CardProps) => <DailyCountCard card={card} count={FARM_SHARES} dotsBelow={31} />;

/** A count over the days of the last month; a tap opens the screen with the other periods. */
function DailyCountCard({ card, count, dotsBelow }: { card: CardProps; count: DailyCount; dotsBelow?: number }) {
  const load = useFarmStat(card, count.endpoint, () => ({ cycle: MONTH }));
  const spec = useMemo(
    () => countCurve(count.title, filledDays(load.data, count.field, MONTH), dotsBelow),
    [count, load.data, dotsBelow],
  );
  return (
    <ChartCard
      title={count.title}
      tip="次数(近一月)"
      load={load}
      spec={load.error ? undefined : spec}
      onPress={() => navigate(count.route, { farmID: card.farmID })}
    />
  );
}
