import { useRef } from "react";
import { read, useLoad, withLoading } from "@/common";
import { listBoards } from "../board/requests";

/** The boards of a farm that the last search found. After a failed search the rows before it stay. */
export function useBoardSearch(farmID: string) {
  const keyword = useRef("");
  /** Unknown before a load of all boards has succeeded, and after a deletion. */
  const countOfAll = useRef<number>(undefined);

  const load = useLoad(
    async () => {
      const asked = keyword.current;
      const answer = await listBoards(farmID, asked);
      if (answer.code === 200 && !asked) countOfAll.current = answer.data.length;
      return answer;
    },
    { query: farmID },
  );
  const rows = load.data ?? [];

  return {
    load,
    rows,
    search(text: string) {
      keyword.current = text;
      return withLoading(load.reload());
    },
    /** How many boards the farm has, however few a search shows. Nothing when that can't be learnt, which is told. */
    async count() {
      const all = countOfAll.current === undefined && (await read(listBoards(farmID)));
      if (all) countOfAll.current = all.data.length;
      return countOfAll.current;
    },
    /** Takes out a board that the server has deleted. */
    remove(id: string) {
      countOfAll.current = undefined;
      load.update((boards) => boards.filter((board) => board.id !== id));
    },
  };
}
