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
  const style = sensors && styles.half;
  return (
    <HeaderBar wraps={sensors !== undefined}>
      <FilterBarItem
        title={device?.device_name || "设备"}
        onPress={() => offer(devices, (one) => one.device_name, growth.chooseDevice)}
        style={style}
      />
      {sensors && (
        <FilterBarItem
          title={sensor?.device_name || "传感器"}
          onPress={() => offer(sensors, (one) => one.device_name, growth.chooseSensor)}
          style={style}
        />
      )}
      <FilterBarItem
        title={dataType?.name || "采集类型"}
        onPress={() => offer(dataTypes, (one) => one.name, growth.chooseDataType)}
        style={style}
      />
      <FilterBarItem
        title={STATISTICS[statType].title}
        onPress={() => showActionSheet(statTypes, { title: "取消" }, (_, { type }) => growth.chooseStatType(type))}
        style={style}
      />
    </HeaderBar>
  );
}

// Four entries in one row would cut the names of device and sensor, so they stand two by two.
const styles = StyleSheet.create({ half: { flexBasis: "40%", flexGrow: 1, justifyContent: "center" } });
