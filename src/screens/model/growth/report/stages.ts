import type { Band } from "@/components/chart";
import type { GrowthStageRecord } from "@/records";
import type { DailySeries } from "../../dailySeries";

export const colorOf = (stage: GrowthStageRecord) => stage.color || "#cccccc";

/** Each stage with the positions of its first day and of the day after its last. */
function laidOut(stages: readonly GrowthStageRecord[]) {
  let end = 0;
  return stages.map((stage) => {
    const start = end;
    end += Number(stage.day_range) || 0;
    return { stage, start, end };
  });
}

/** Each stage with its own days, which are fewer or none where the days run out. */
export const splitByGrowthStage = ({ at, values }: DailySeries, stages: readonly GrowthStageRecord[]) =>
  laidOut(stages).map(({ stage, start, end }) => ({
    stage,
    days: { at: at.slice(start, end), values: values.slice(start, end) },
  }));

/**
 * The stages over `count` days. Each band starts on the last day of the one before, so that they touch.
 * Undefined when the first stage has no day at which its band could end.
 */
export function stageBands(count: number, stages: readonly GrowthStageRecord[]): Band[] | undefined {
  const shown = laidOut(stages).filter(({ start }) => start <= count);
  if (shown.some(({ end }) => end < 1)) return undefined;
  return shown.map(({ stage, start, end }) => ({
    from: Math.max(0, start - 1),
    to: end <= count ? end - 1 : undefined,
    color: colorOf(stage),
  }));
}
