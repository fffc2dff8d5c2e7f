import { StyleSheet } from "react-native";
import { showActionSheet } from "@/common";
import { FilterBarItem } from "@/components";
import { STATISTICS, statTypesOf } from "../../dailySeries";
import { HeaderBar } from "../../HeaderBar";
import type { GrowthData } from "./useGrowthData";

function offer<Item>(
  items: readonly Item[],
  titleOf: (item: Item) => string | undefined,
  onChoose: (index: number) => void,
) {
  showActionSheet(
    items.map((item) => ({ title: titleOf(item) || "未命名" })),
    { title: "取消" },
    (index) => onChoose(index),
  );
}

/** Chooses the device, its sensor where it has some, the data type and the figure of each day. */
export function GrowthFilterBar(growth: GrowthData) {
  const { devices, device, sensors, sensor, dataTypes, dataType, statType } = growth;
  const statTypes = statTypesOf(dataType?.data_type).map((type) => ({ ...STATISTICS[type], type }));
  return (
    <HeaderBar>
      <FilterBarItem
        title={device?.device_name || "设备"}
        onPress={() => offer(devices, (one) => one.device_name, growth.chooseDevice)}
        style={sensors && styles.shared}
      />
      {sensors && (
        <FilterBarItem
          title={sensor?.device_name || "传感器"}
          onPress={() => offer(sensors, (one) => one.device_name, growth.chooseSensor)}
          style={styles.shared}
        />
      )}
      <FilterBarItem
        title={dataType?.name || "采集类型"}
        onPress={() => offer(dataTypes, (one) => one.name, growth.chooseDataType)}
        style={styles.whole}
      />
      <FilterBarItem
        title={STATISTICS[statType].title}
        onPress={() => showActionSheet(statTypes, { title: "取消" }, (_, { type }) => growth.chooseStatType(type))}
        style={styles.whole}
      />
    </HeaderBar>
  );
}

// Four entries leave little room: the long names of device and sensor share what the two short ones leave.
const styles = StyleSheet.create({
  shared: { flex: 1, gap: 0 },
  whole: { flexShrink: 0, maxWidth: "30%", gap: 0 },
});
