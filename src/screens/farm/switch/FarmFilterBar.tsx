import { type Filter, navigate } from "@/common";
import { FilterBar, FilterBarItem, FilterChoice } from "@/components";

const OWNERS = [
  { title: "我的农场", value: 1 },
  { title: "授权农场", value: 2 },
];

const ORDERS = [
  { title: "时间升序", value: { create_at_order: "asc" } },
  { title: "时间降序", value: { create_at_order: "desc" } },
  { title: "名称升序", value: { farm_name_order: "asc" } },
  { title: "名称降序", value: { farm_name_order: "desc" } },
];

interface FarmFilter {
  owner: number;
  order?: (typeof ORDERS)[number]["value"];
  /** Empty for all regions. */
  region?: string;
  name?: string;
}

export const OWN_FARMS: FarmFilter = { owner: 1 };

export const queryOf = ({ owner, order, region, name }: FarmFilter) => ({
  owner,
  region_name: region,
  ...order,
  farm_name: name,
});

/** Whose farms, from where, and in which order. */
export function FarmFilterBar({ filter: { value, choose } }: { filter: Filter<FarmFilter> }) {
  const chooseRegion = () => navigate("RegionFilterModal", { callback: (_id, region) => choose({ region }) });
  return (
    <FilterBar>
      <FilterChoice options={OWNERS} value={value.owner} onChoose={(owner) => choose({ owner })} />
      <FilterBarItem title={value.region || "区域"} active={Boolean(value.region)} onPress={chooseRegion} />
      <FilterChoice
        options={ORDERS}
        value={value.order}
        placeholder="时间顺序"
        arrowType="sort"
        onChoose={(order) => choose({ order })}
      />
    </FilterBar>
  );
}
