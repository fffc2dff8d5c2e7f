import { PlotChart } from "./plot/PlotChart";
import { RingChart } from "./ring/RingChart";
import type { ChartProps } from "./spec";

/** The chart of a spec. Other data start it afresh; a new spec with the same data keeps its zoom and its tooltip. */
export function AnyChart({ spec, ...props }: ChartProps) {
  if ("slices" in spec) return <RingChart key={spec.slices.map(({ name }) => name).join()} spec={spec} {...props} />;
  const { at } = spec.x;
  const data = [at.length, at[0], at.at(-1), ...spec.series.map(({ name }) => name)];
  return <PlotChart key={data.join()} spec={spec} {...props} />;
}
