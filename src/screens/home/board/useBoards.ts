import { useEffect, useEffectEvent, useState } from "react";
import { formOfRow, mergeChanges, useLoad, writeOrAsk } from "@/common";
import type { BoardRecord, NewChartRecord } from "@/records";
import { chartsOf, withChart } from "./charts";
import { loadBoards } from "./loadBoards";
import { editBoard, listBoards } from "./requests";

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
    const shown = chartsOf(board);
    const withNew = withChart(shown, chart);
    let saved = board;
    // A board is saved whole, and another phone may have changed it since it was loaded here.
    const send = async () => {
      const { data: newest, ...answer } = await formOfRow(listBoards(farmID), board.id, (row) => row);
      if (!newest) return answer;
      saved = { ...newest, chart_config: JSON.stringify(mergeChanges(shown, withNew, chartsOf(newest))) };
      return editBoard(farmID, saved.id, saved);
    };
    if (!(await writeOrAsk(send))) return;
    update((boards) => boards.map((other) => (other.id === saved.id ? saved : other)));
    await reload();
  }

  const select = ({ id }: BoardRecord) => setChoice({ among: list, id });

  return { list, selected, load, select, reload, addChart };
}
