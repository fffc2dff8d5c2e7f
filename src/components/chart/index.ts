// The door of everything that is drawn as SVG.
export { Chart } from "./Chart";
export { Drawing } from "./Drawing";
export { RingProgress } from "./RingProgress";
export { dotsPath, linePath, type Point, type Shape } from "./shapes";
export type { ChartSpec, Series } from "./spec";
