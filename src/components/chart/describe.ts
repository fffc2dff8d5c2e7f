import { extentOf } from "./scale";
import type { ChartSpec, Series } from "./spec";

function describeSeries({ name, values }: Series): string {
  const extent = extentOf(values);
  if (!extent) return `${name}无数据`;
  return `${name} ${values.filter((value) => value !== null).length}个数据，最小${extent[0]}，最大${extent[1]}`;
}

/** What a screen reader says of a chart. */
export const describeChart = ({ title, series }: ChartSpec) => `${title}：${series.map(describeSeries).join("；")}`;

/** What a screen reader says of one category. */
export const describeCategory = ({ categories, series }: ChartSpec, index: number) =>
  [categories[index], ...series.map(({ name, values }) => `${name} ${values[index] ?? "无数据"}`)].join("，");
