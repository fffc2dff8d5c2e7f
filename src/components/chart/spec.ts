/** What a chart shows: series of values over shared categories. */
export interface ChartSpec {
  /** Not drawn: it opens the description for screen readers. */
  title: string;
  /** The labels of the lower axis, from left to right. Where they do not all fit, some are left out. */
  categories: readonly string[];
  series: readonly Series[];
}

export interface Series {
  name: string;
  color: string;
  /** One for each category; null where there is none. */
  values: readonly (number | null)[];
  /** A line unless given. */
  type?: "line" | "bar";
  /** Fills the room under a line, in the line's colour unless it has its own. */
  area?: { color?: string; opacity?: number };
  /** Marks each point of a line with a ring. */
  dots?: boolean;
}
