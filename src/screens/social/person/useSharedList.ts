import { useState } from "react";
import { rowsOf, useLoad } from "@/common";
import type { ResultRecord } from "@/records";

/** A list that starts closed. Opening it asks for its rows while it has none; `count` 0 keeps it closed. */
export function useSharedList<Row>(count: number | null | undefined, fetchRows: () => Promise<ResultRecord<Row[]>>) {
  const [state, setState] = useState<"untouched" | "open" | "closed">("untouched");
  const load = useLoad(fetchRows, { enabled: state !== "untouched" });
  const rows = rowsOf(load.data);
  const open = state === "open";

  const toggle = () => {
    setState(open ? "closed" : "open");
    if (state === "closed" && rows.length === 0) void load.reload();
  };

  return { count, open, load, data: open ? rows : [], toggle: count === 0 && !open ? undefined : toggle };
}

export type SharedList<Row> = ReturnType<typeof useSharedList<Row>>;
