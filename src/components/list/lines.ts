import type { RowKey } from "@/common/loading/PageLoader";
import type { ListSection } from "./sections";

interface PlacedRow<Row> {
  key: string;
  row: Row;
  /** Its place in its section, or in a list without sections. */
  index: number;
}

/** What a list stacks from top to bottom: a section's heading, or as many rows as stand side by side. */
export type Line<Row> =
  { kind: "heading"; key: string; section: ListSection<Row> } | { kind: "rows"; key: string; rows: PlacedRow<Row>[] };

interface Arrangement<Row> {
  keyOf: (row: Row) => RowKey;
  columns: number;
  sections?: (rows: readonly Row[]) => ListSection<Row>[];
}

/** Arranges all rows that are loaded, so that neither a section nor a line ends where a page does. */
export function linesOf<Row>(rows: readonly Row[], { keyOf, columns, sections }: Arrangement<Row>): Line<Row>[] {
  const lines: Line<Row>[] = [];
  let keyless = 0;

  const addRows = (rows: readonly Row[]) => {
    let line: PlacedRow<Row>[] = [];
    rows.forEach((row, index) => {
      const column = index % columns;
      const key = String(keyOf(row) ?? `#${keyless++}`);
      if (column === 0) {
        line = [];
        lines.push({ kind: "rows", key, rows: line });
      }
      line.push({ key, row, index });
    });
  };

  if (!sections) addRows(rows);
  else if (rows.length > 0) {
    sections(rows).forEach((section, place) => {
      lines.push({ kind: "heading", key: `§${place}`, section });
      addRows(section.rows);
    });
  }
  return lines;
}

/** The new lines, with the old one wherever both hold the same rows: a new page then renders only its own lines. */
export const keepLines = <Row>(old: readonly Line<Row>[], lines: readonly Line<Row>[]) =>
  lines.map((line, place) => {
    const before = old[place];
    return before && holdSameRows(before, line) ? before : line;
  });

function holdSameRows<Row>(one: Line<Row>, other: Line<Row>) {
  if (one.kind === "heading" || other.kind === "heading") return false;
  const isSame = ({ key, row, index }: PlacedRow<Row>, column: number) => {
    const placed = other.rows[column];
    return placed?.key === key && placed.row === row && placed.index === index;
  };
  return one.rows.length === other.rows.length && one.rows.every(isSame);
}
