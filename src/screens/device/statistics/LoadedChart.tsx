import { type Load, rem, space, windowWidth } from "@/common";
import { LoadState } from "@/components";
import { Chart, type ChartSpec } from "@/components/chart";

/** Of a chart on a card within the page's margins. */
export const CHART_PADDING = space.m;
export const CHART_WIDTH = windowWidth - 2 * (space.l + CHART_PADDING);

interface LoadedChartProps {
  load: Load;
  spec: ChartSpec | undefined;
  /** In points of a window 375 wide. */
  height: number;
}

/** A chart, or in the same room why there is none. */
export function LoadedChart({ load, spec, height }: LoadedChartProps) {
  return (
    <LoadState load={load} isEmpty={!spec} icon="ChartNoData2" coverHeight={height}>
      {spec && <Chart spec={spec} width={CHART_WIDTH} height={rem(height)} />}
    </LoadState>
  );
}
