import { useRef } from "react";
import { useLoad, withLoading } from "@/common";
import { listBoards } from "../board/requests";

/** The boards of a farm that the last search found. After a failed search the rows before it stay. */
export function useBoardSearch(farmID: string) {
  const keyword = useRef("");
  const countOfAll = useRef(0);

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
    /** Whether the farm has just one board, however few a search shows. */
    hasOnlyOne: () => Math.max(countOfAll.current, rows.length) <= 1,
    /** Takes out a board that the server has deleted. */
    remove(id: string) {
      countOfAll.current--;
      load.update((boards) => boards.filter((board) => board.id !== id));
    },
  };
}
