import { useEffect, useEffectEvent, useState } from "react";
import { useLoad, writeOrAsk } from "@/common";
import type { BoardRecord, NewChartRecord } from "@/records";
import { chartsOf, withChart } from "./charts";
import { loadBoards } from "./loadBoards";
import { editBoard } from "./requests";

const NONE: BoardRecord[] = [];

/** The boards of a farm and the selected one. Each new `boardListSN` loads them again. */
export function useBoards(farmID: string, boardListSN?: number) {
  const load = useLoad(() => loadBoards(farmID), { query: farmID });
  const { data, reload, update } = load;
  const list = data ?? NONE;

  // The selection outlives a reload, unless its board is gone or the list has grown.
  const [choice, setChoice] = useState<{ among: BoardRecord[]; id?: string }>({ among: list });
  const selected = (list.length <= choice.among.length && list.find(({ id }) => id === choice.id)) || list[0];
  if (choice.among !== list) setChoice({ among: list, id: selected?.id });

  const onListChanged = useEffectEvent((_serial?: number) => void (data && reload()));
  useEffect(() => onListChanged(boardListSN), [boardListSN]);

  async function addChart(board: BoardRecord, chart: NewChartRecord) {
    const chart_config = JSON.stringify(withChart(chartsOf(board), chart));
    const content = { chart_config, name: board.name, remark: board.remark };
    if (!(await writeOrAsk(() => editBoard(farmID, board.id, content)))) return;
    // Also kept here: should the reload fail, the next chart would be added to the old list and wipe out this one.
    update((boards) => boards.map((other) => (other.id === board.id ? { ...other, chart_config } : other)));
    await reload();
  }

  const select = ({ id }: BoardRecord) => setChoice({ among: list, id });

  return { list, selected, load, select, reload, addChart };
}
