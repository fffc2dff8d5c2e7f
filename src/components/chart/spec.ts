// What callers write: plain data. Texts and grid take their colours from the theme, so a spec is the same in both
// modes; a screen that is light on purpose puts a `ThemeModeContext` around its charts.

export type ChartSpec = PlotSpec | RingSpec;

/**
 * Lines, areas or bars over categories that lie evenly apart. Long series need no thinning by the caller. Without
 * categories only the legend and the units are drawn.
 *
 * @example
 * { title: "空气湿度", x: { at: times, format: "{h}:{i}" }, y: { min: 0, max: 100 }, tip: {},
 *   series: [{ name: "空气湿度", color: "#2B9A4E", values, area: { color: "#6BBF59", opacity: 0.1 } }] }
 */
export interface PlotSpec {
  /** Not drawn: it opens the description for screen readers. */
  title: string;
  x: CategoryAxis;
  /** A second category axis, labelled above the plot and stretched over the same width. */
  x2?: CategoryAxis;
  y?: ValueAxis;
  /** A second value axis, at the right and without grid lines. */
  y2?: ValueAxis;
  /** The later lie above the earlier. */
  series: readonly Series[];
  /** For bars alone: they lie, `x` runs upwards with its first category at the bottom, and each is labelled. */
  turned?: boolean;
  bands?: readonly Band[];
  /** In ascending order. They recolour every line and area by the values of `y`. */
  levels?: readonly Level[];
  /** Names the series above the plot: together at the right, or spread over the width. */
  legend?: "right" | "spread";
  /** With `{}` or more, a finger, the mouse and the arrow keys read the values in a tooltip. */
  tip?: Tip;
  /**
   * The stretch in view at first, in shares from 0 to 1. Adds a slider within the chart's height, and two fingers zoom.
   * The user's stretch stays until the series' names, or the number or the ends of the categories, change.
   */
  zoom?: Stretch;
}

export interface CategoryAxis {
  /** In the order of drawing: names, or moments in epoch milliseconds. Equal ones stay apart. */
  at: readonly (string | number)[];
  /** How moments are written, as for `parseTime`: "{m}-{d}" unless given. */
  format?: string;
  /** The same for the tooltip, where it says more than the axis. */
  tipFormat?: string;
  /** At most so many labels; 2 are the first and the last. "all" wraps them to fit. Unless given, what reads well. */
  labels?: number | "all";
  /** A name with more letters is labelled with this many and "...". */
  cut?: number;
}

/** Five round ticks around the values in view. Bars take zero in. */
export interface ValueAxis {
  /** A fixed end. A value beyond it is drawn at the edge. */
  min?: number;
  max?: number;
  /** For counts: no tick is a fraction. */
  whole?: boolean;
  /** Dashes the grid lines. */
  dashed?: boolean;
  /** Written above the axis. */
  unit?: string;
}

export interface Series {
  name: string;
  color: string;
  /** One for each category of its axis; null where there is none. Surplus values are left out. */
  values: readonly (number | null)[];
  /** A line unless given. A chart has one series of bars at most. */
  type?: "line" | "bar";
  /** Which axes it belongs to: `x` and `y` unless given. */
  x?: "x" | "x2";
  y?: "y" | "y2";
  /** Fills the room under a line, in the line's colour unless it has its own. At `fade` of the way down it is gone. */
  area?: { color?: string; opacity?: number; fade?: number };
  /** Of the line. Unless given 1.5, and 1 where the points are crowded. */
  width?: number;
  smooth?: boolean;
  /** For what is reckoned beside what was measured. */
  dashed?: boolean;
  /** Marks each point of a line with a ring. A point that stands alone always has one. */
  dots?: boolean;
  /** Breaks the line where a value is null, instead of running on to the next. */
  gaps?: boolean;
  /** Writes each bar's value at its end. */
  valueText?: boolean;
  /** More rows under this series' own in the tooltip, by the same categories. They are not drawn. */
  notes?: readonly { name: string; color: string; values: readonly (number | string | null)[] }[];
}

/** A stretch of categories over the plot's whole height, such as a growth stage. */
export interface Band {
  /** Indexes of categories. Without `to` it runs to the right edge. */
  from: number;
  to?: number;
  x?: "x" | "x2";
  /** Its ground, which is drawn translucent. */
  color?: string;
  /** Stands in a green pill under the axis. */
  label?: string;
}

/** The values from the level before up to `upTo`, which the last level leaves out. */
export interface Level {
  upTo?: number;
  color: string;
  /** Stands at the right end at the height of the value `labelAt`, if the axis has it. */
  label: string;
  labelAt: number;
}

interface Tip {
  /** A cross under the finger, instead of an upright line with the category at its foot. */
  cross?: boolean;
  /** A tap shows the tooltip too, and it stays when the finger lifts. */
  stay?: boolean;
}

export interface Stretch {
  from: number;
  to: number;
}

/**
 * A ring or a pie, clockwise from the top. It grows in, and a tapped slice stands out. Where all values are 0, an
 * empty ring is drawn.
 *
 * @example
 * { title: "员工数量统计", slices: [{ name: "男员工", value: 3, text: "3人" }, { name: "女员工", value: 0, text: "0人" }] }
 */
export interface RingSpec {
  title: string;
  slices: readonly Slice[];
  /** In shares of half the chart's height: 0.5 and 0.8 unless given. An `inner` of 0 makes a pie. */
  inner?: number;
  outer?: number;
  /** Lists the slices at the right, instead of labelling them around the ring. */
  legend?: boolean;
  /** Where the colours start again, keeps the last slice from having that of its neighbour, the first. */
  neighboursDiffer?: boolean;
}

export interface Slice {
  name: string;
  value: number;
  /** The value as it is written, in bold: "3台", "50%". The bare value unless given. */
  text?: string;
  /** Unless given, `CHART_COLORS` in turn. */
  color?: string;
}

export interface ChartProps<Spec = ChartSpec> {
  /** Memoise it: every new object is a new drawing. */
  spec: Spec;
  /** Of the whole: legend, units, labels and slider lie within. */
  width: number;
  height: number;
  /**
   * Makes a button of each category's whole column or row, or of each slice and its label; it reports their index.
   * A plot has this or a `tip`. With neither, its taps go to whatever lies around it.
   */
  onTap?: (index: number) => void;
  /** True while fingers read or zoom: give the list around it `scrollEnabled={!locked}`. It always ends with false. */
  onScrollLock?: (locked: boolean) => void;
  /** The category under the tooltip for each series, whenever that changes; an empty list when it hides. */
  onTooltip?: (indexes: number[]) => void;
  /** Makes the tooltip a button, for a `tip` that stays. */
  onTooltipTap?: () => void;
  /** Gives the tooltip a box with a photo, or with a text in its place. `{}` is the empty box. */
  photo?: { uri?: string; text?: string };
}
