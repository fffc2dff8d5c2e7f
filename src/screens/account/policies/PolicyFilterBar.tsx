import { type Filter, message, useLoad } from "@/common";
import { FilterBar, FilterChoice } from "@/components";
import type { PolicyRegionRecord } from "@/records";
import { fetchRegions } from "./fetchRegions";

const ORDERS = [
  { title: "时间降序", value: "desc" },
  { title: "时间升序", value: "asc" },
];

export interface PolicyFilter {
  keyword: string;
  order: string;
  /** Absent until the user has chosen; empty for all. */
  regionId?: PolicyRegionRecord["regionId"];
}

/** From which province, and in which order. */
export function PolicyFilterBar({ filter: { value, choose } }: { filter: Filter<PolicyFilter> }) {
  const regions = useLoad(fetchRegions, { onError: message });
  const provinces = regions.data?.map(({ regionId, regionName }) => ({ title: regionName, value: regionId })) ?? [];
  return (
    <FilterBar>
      <FilterChoice
        load={regions}
        options={[{ title: "全部区域", value: "" }, ...provinces]}
        value={value.regionId}
        placeholder="全部地区"
        onChoose={(regionId) => choose({ regionId })}
      />
      <FilterChoice options={ORDERS} value={value.order} arrowType="sort" onChoose={(order) => choose({ order })} />
    </FilterBar>
  );
}
