import { StyleSheet, View } from "react-native";
import { navigate, showWheelSheet, space, touch } from "@/common";
import { FilterBarItem } from "@/components";

const OWNERS = [
  { title: "我的农场", owner: 1 },
  { title: "授权农场", owner: 2 },
] as const;

const ORDERS = [
  { title: "时间升序", query: { create_at_order: "asc" } },
  { title: "时间降序", query: { create_at_order: "desc" } },
  { title: "名称升序", query: { farm_name_order: "asc" } },
  { title: "名称降序", query: { farm_name_order: "desc" } },
] as const;

export interface FarmFilter {
  ownership: (typeof OWNERS)[number];
  order?: (typeof ORDERS)[number];
  /** Empty for all regions. */
  region?: string;
  name?: string;
}

export const OWN_FARMS: FarmFilter = { ownership: OWNERS[0] };

export const queryOf = ({ ownership, order, region, name }: FarmFilter) => ({
  owner: ownership.owner,
  region_name: region,
  ...order?.query,
  farm_name: name,
});

function choose<Choice extends { title: string }>(choices: readonly Choice[], onChosen: (choice: Choice) => void) {
  showWheelSheet([choices.map(({ title }) => title)], null, ([index]) => {
    const choice = choices[index];
    if (choice) onChosen(choice);
  });
}

/** Whose farms, from where, and in which order; each item is titled with what is chosen. */
export function FilterBar({
  filter,
  onChange,
}: {
  filter: FarmFilter;
  onChange: (change: Partial<FarmFilter>) => void;
}) {
  const chooseOwnership = () => choose(OWNERS, (ownership) => onChange({ ownership }));
  const chooseRegion = () => navigate("RegionFilterModal", { callback: (_id, region) => onChange({ region }) });
  const chooseOrder = () => choose(ORDERS, (order) => onChange({ order }));

  return (
    <View style={styles.bar}>
      <FilterBarItem title={filter.ownership.title} onPress={chooseOwnership} style={styles.item} />
      <FilterBarItem title={filter.region || "区域"} onPress={chooseRegion} style={styles.item} />
      <FilterBarItem
        title={filter.order?.title ?? "时间顺序"}
        arrowType="sort"
        onPress={chooseOrder}
        style={styles.item}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: touch(50), flexDirection: "row", paddingHorizontal: space.s },
  item: { flex: 1, justifyContent: "center", paddingHorizontal: space.xs },
});
