import { useState } from "react";
import type { RowKey } from "./PageLoader";

interface TicksOptions {
  /** The keys that are ticked at first, whether or not their rows ever arrive. */
  initial?: readonly RowKey[] | null;
  /** Compared by content: when it changes, all ticks go. Without it they outlive every search and filter. */
  query?: unknown;
}

interface TicksState<Row> {
  query?: string;
  /** In the order of ticking. Keys are texts, since the server writes one id now as a number, now as a text. */
  ticked: ReadonlyMap<string, Row | undefined>;
  all?: boolean;
}

/** Which rows of a list are ticked, by their keys. Give it a `usePagedList`, or any rows with their `keyOf`. */
export function useTicks<Row>(
  { rows, keyOf }: { rows: readonly Row[]; keyOf: (row: Row) => RowKey },
  options: TicksOptions = {},
) {
  const query = JSON.stringify(options.query);
  const [state, setState] = useState<TicksState<Row>>(() => ({
    query,
    ticked: new Map(options.initial?.map((key) => [String(key), undefined])),
  }));
  const clear = () => setState({ query, ticked: new Map() });
  // While rendering, not in an effect: no frame counts the ticks of one filter under another.
  if (state.query !== query) clear();

  const { ticked, all = false } = state;
  const textOf = (row: Row) => String(keyOf(row));
  const hasKey = (row: Row) => keyOf(row) != null;
  const has = (row: Row) => hasKey(row) && ticked.has(textOf(row));

  return {
    count: ticked.size,
    has,
    /** The ticked ones among the list's present rows, in the list's order. */
    listed: () => rows.filter(has),
    /** The ticked rows in the order of ticking, also those that a search has hidden since. */
    inTickOrder(): Row[] {
      const present = new Map(rows.map((row) => [textOf(row), row]));
      return [...ticked].map(([key, kept]) => present.get(key) ?? kept).filter((row) => row !== undefined);
    },
    toggle(row: Row): void {
      if (!hasKey(row)) return;
      setState((before) => {
        const next = new Map(before.ticked);
        if (!next.delete(textOf(row))) next.set(textOf(row), row);
        return { ...before, ticked: next };
      });
    },
    /** The mark of a "全选" box. It shows what was last asked of the box: single ticks and new pages leave it. */
    all,
    /** Ticks the rows that are loaded by now, or none. */
    setAll(on: boolean): void {
      const chosen = on ? rows.filter(hasKey) : [];
      setState({ query, all: on, ticked: new Map(chosen.map((row) => [textOf(row), row])) });
    },
    clear,
  };
}
