// The room that the bands' names take under a plot.
import { LABEL_LINE, textWidth } from "../labels";
import type { PlotSpec } from "../spec";

export const PILL = LABEL_LINE + 4;
export const BETWEEN = 4;

export const roomFor = (text: string) => textWidth(text) + PILL - 4 + BETWEEN;

/** Pills that do not fit side by side take turns in several rows. */
export const pillRows = ({ bands = [] }: PlotSpec, width: number) =>
  Math.ceil(bands.reduce((sum, band) => sum + (band.label ? roomFor(band.label) : 0), 0) / width);

export const pillsHeight = (spec: PlotSpec, width: number) => pillRows(spec, width) * (PILL + BETWEEN);
