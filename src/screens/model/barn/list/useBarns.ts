import { useMemo } from "react";
import { confirmRemoval, request, useAppEvent, useFilter, useLatest, usePagedList, write, writeOrAsk } from "@/common";
import type { BarnRecord } from "@/records";
import { useAppSelector } from "@/store";
import { beginBake, fetchBarns } from "../requests";
import { type SortType, sortBarns } from "./sortBarns";

interface BarnRow extends BarnRecord {
  /** A barn that was started from its card stays under the finger, until the list is sorted or loaded again. */
  startedInSorting?: number;
}

/** The current farm's barns in the chosen order, and what can be done to them. */
export function useBarns() {
  const farmID = useAppSelector((state) => state.defaultFarm.id) ?? "";
  const search = useFilter({ room_name: "" });
  const sorting = useFilter({ sortType: 0 as SortType });
  const latestSorting = useLatest(sorting.turn);
  const list = usePagedList<BarnRow>(() => fetchBarns(farmID, search.value.room_name), {
    query: [farmID, search],
    keyOf: (barn) => barn.room_id,
  });
  useAppEvent("refresh_barn_list", () => search.choose({ room_name: "" }));
  useAppEvent("barnRunChanged", list.reload);

  const { sortType } = sorting.value;
  const rows = useMemo(
    () =>
      sortBarns(list.rows, sortType, (barn) => (barn.startedInSorting === sorting.turn ? 0 : barn.start_drying_time)),
    [list.rows, sortType, sorting.turn],
  );

  return {
    barns: { ...list, rows },
    sortType,
    onSearch: (room_name: string) => search.choose({ room_name }),
    flipSortType: () => sorting.choose({ sortType: sortType === 0 ? 1 : 0 }),

    async start({ room_id }: BarnRecord, start_drying_time: number) {
      if (await writeOrAsk(() => beginBake(room_id, start_drying_time)))
        list.update(room_id, { status: 1, start_drying_time, startedInSorting: latestSorting.current });
    },

    async showDeleteAlert({ room_id, room_name }: BarnRecord) {
      if (!(await confirmRemoval(`是否删除 ${room_name} ?`, "删除"))) return;
      if (await write(request("deleteBarn", { path: [room_id] }))) list.remove(room_id);
    },
  };
}
