import { categoryText } from "../labels";
import { isValue } from "../scale";
import type { PlotSpec } from "../spec";
import type { Frame } from "./frame";

/** A heading, or with a colour and a value the row of a series or of a note. */
export interface TipRow {
  name: string;
  color?: string;
  value?: string;
}

/** What lies at a place along the plot: the category of each series, and the tooltip's rows. */
export function readingAt({ series }: PlotSpec, frame: Frame, place: number) {
  const indexes: number[] = [];
  const rows: TipRow[] = [];
  let heading: string | undefined;
  for (const one of series) {
    const { axis, nearest } = frame[one.x ?? "x"];
    const index = nearest(place);
    indexes.push(index);
    if (heading !== categoryText(axis, index)) {
      heading = categoryText(axis, index);
      rows.push({ name: heading });
    }
    for (const { name, color, values } of [one, ...(one.notes ?? [])]) {
      const value = values[index];
      rows.push({ name, color, value: isValue(value) ? String(value) : value || "--" });
    }
  }
  return { indexes, rows };
}

export const spokenRows = (rows: readonly TipRow[]) =>
  rows.map(({ name, value }) => (value ? `${name} ${value}` : name)).join("，");
