import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { message, showWheelSheet, space, withLoading } from "@/common";
import { FilterBarItem } from "@/components";
import type { PolicyRegionRecord } from "@/records";
import { fetchRegions } from "./fetchRegions";

const ALL_REGIONS: PolicyRegionRecord = { level: "province", regionId: "", regionName: "全部区域" };
const ORDERS = { desc: "时间降序", asc: "时间升序" };

export interface PolicyFilter {
  /** Absent until the user has chosen. */
  region?: PolicyRegionRecord;
  order: keyof typeof ORDERS;
}

async function getRegionList(): Promise<PolicyRegionRecord[] | undefined> {
  const { code, msg, data } = await fetchRegions();
  if (code === 200) return [ALL_REGIONS, ...data];
  message(msg);
}

export function FilterBar({
  region,
  order,
  onChange,
}: PolicyFilter & { onChange: (change: Partial<PolicyFilter>) => void }) {
  const loaded = useRef<PolicyRegionRecord[]>(undefined);

  useEffect(() => {
    void getRegionList().then((regions) => {
      loaded.current ??= regions;
    });
  }, []);

  const onRegionPress = async () => {
    const regions = loaded.current ?? (await withLoading(getRegionList()));
    if (!regions) return;
    loaded.current = regions;
    const names = regions.map(({ regionName }) => regionName);
    showWheelSheet([names], [region ? regions.indexOf(region) : 0], ([index]) => onChange({ region: regions[index] }));
  };

  const onSortTypePress = () =>
    showWheelSheet([[ORDERS.desc, ORDERS.asc]], [order === "desc" ? 0 : 1], ([index]) =>
      onChange({ order: index === 0 ? "desc" : "asc" }),
    );

  return (
    <View style={styles.bar}>
      <FilterBarItem
        title={region?.regionName ?? "全部地区"}
        active={Boolean(region?.regionId)}
        onPress={onRegionPress}
      />
      <FilterBarItem title={ORDERS[order]} arrowType="sort" onPress={onSortTypePress} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: "row", gap: space.xl, paddingHorizontal: space.l } });
