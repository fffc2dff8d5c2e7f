// The door of everything that is drawn as SVG. To draw a chart, read spec.ts.
export { Chart, loadCharts } from "./Chart";
export { Drawing } from "./Drawing";
export { label, widestOf } from "./labels";
export { RingProgress } from "./RingProgress";
export { toColumns } from "./rows";
export { dotsPath, linePath, type Point, type Shape } from "./shapes";
export type { Band, ChartSpec, Level, PlotSpec, RingSpec, Series, Slice } from "./spec";
