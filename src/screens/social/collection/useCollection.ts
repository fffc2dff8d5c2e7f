import { useRef } from "react";
import { alert, confirm, farmName, request, useFilter, usePagedList, write } from "@/common";
import { deviceName } from "@/components";
import type { DeviceRecord, FarmRecord } from "@/records";
import { type CollectionFilter, dispatchAndSave, updateCollectionFilter, useAppSelector } from "@/store";
import { conditionOf, listsDevices } from "./filter";

export type Item = DeviceRecord | FarmRecord;

export const isDevice = (item: Item): item is DeviceRecord => "device_id" in item;

export const nameOf = (item: Item) => (isDevice(item) ? deviceName(item) : farmName(item));

const keyOf = (item: Item) => (isDevice(item) ? item.device_id : item.id);

const fetchItems = (filter: CollectionFilter, name: string, page_no: number) =>
  request(listsDevices(filter) ? "getDevicesWithCondition" : "getFarmWithCondition", {
    query: { page_no, page_size: 10, ...conditionOf(filter), name },
  });

const unfollow = (item: Item) =>
  request(isDevice(item) ? "delConcernDevice" : "delCollectFarm", { path: [keyOf(item)] });

/** The user's devices or farms under the stored filter. What they have typed counts from the next first page on. */
export function useCollection() {
  const filter = useAppSelector((state) => state.collectionFilter);
  const typed = useRef("");
  const search = useFilter({ name: "" });
  const items = usePagedList((page_no) => fetchItems(filter, search.value.name, page_no), {
    keyOf,
    query: [filter, search],
  });

  const onSearch = () => search.choose({ name: typed.current });
  const refresh = async () => (typed.current === search.value.name ? items.refresh() : onSearch());

  return {
    filter,
    list: { ...items, refresh },
    onSearch,
    onKeywordChange(text: string) {
      typed.current = text.trim();
    },
    onFilterChange(change: Partial<CollectionFilter>) {
      void dispatchAndSave(updateCollectionFilter(change));
      onSearch();
    },
    async onDelete(item: Item) {
      if (Number(item.owner) >= 1)
        return alert("提示", `拥有或授权的${isDevice(item) ? "设备" : "农场"}会默认出现在收藏中，无法删除`);
      if (!(await confirm(`是否取消关注「${nameOf(item)}」`))) return;
      if (await write(unfollow(item))) items.remove(keyOf(item));
    },
  };
}
