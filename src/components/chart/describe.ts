import { categoryText } from "./labels";
import { extentOf, isValue } from "./scale";
import type { ChartSpec, PlotSpec, Series, Slice } from "./spec";

function describeSeries({ name, values }: Series): string {
  const extent = extentOf(values);
  if (!extent) return `${name}无数据`;
  return `${name} ${values.filter(isValue).length}个数据，最小${extent[0]}，最大${extent[1]}`;
}

export const describeSlice = ({ name, value, text }: Slice) => `${name} ${text ?? value}`;

/** What a screen reader says of a chart. */
export function describeChart(spec: ChartSpec): string {
  const parts = "slices" in spec ? spec.slices.map(describeSlice) : spec.series.map(describeSeries);
  return `${spec.title}：${parts.join("；")}`;
}

/** What a screen reader says of one category. */
export const describeCategory = ({ x, series }: PlotSpec, index: number) =>
  [categoryText(x, index), ...series.map(({ name, values }) => `${name} ${values[index] ?? "无数据"}`)].join("，");
