import { memo, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { deviceAddress, space, type TypeStatistics, useDictionaries } from "@/common";
import { StateTag, Text } from "@/components";
import type { PlotSpec } from "@/components/chart";
import type { DeviceBriefRecord } from "@/records";
import { dailyCurves, GREEN, LIGHT_GREEN } from "../curves";
import { namesOf } from "../names";
import { ChartCard, type ScrollLock } from "./ChartCard";

interface DeviceHistoryDataProps {
  days: TypeStatistics;
  /** Of the device, or of its sensor. */
  deviceName: string | undefined;
  brief: DeviceBriefRecord | undefined;
  onScrollLock: ScrollLock;
}

function chartOf(days: TypeStatistics, title: string): PlotSpec {
  const { at, curves } = dailyCurves(days, 1);
  const series = curves.map((curve) => ({
    ...curve,
    color: curve.name === "最大" ? LIGHT_GREEN : GREEN,
    width: 1,
    area: { opacity: 0.3 },
  }));
  return { title, x: { at }, series, tip: {} };
}

/** The days of one data type, under the device's name, state and place. */
export const DeviceHistoryData = memo(function DeviceHistoryData(props: DeviceHistoryDataProps) {
  const { days, deviceName, brief, onScrollLock } = props;
  useDictionaries();
  const { name, title } = namesOf(days.type);
  const spec = useMemo(() => chartOf(days, name), [days, name]);

  return (
    <ChartCard spec={spec} onScrollLock={onScrollLock}>
      <View style={styles.device}>
        <Text tone="textSub" numberOfLines={1} style={styles.name}>
          {deviceName}
        </Text>
        <StateTag status={brief?.status} />
        <Text size="caption" tone="textSub" numberOfLines={1} style={styles.place}>
          {deviceAddress({ ...brief, province_name: undefined })}
        </Text>
      </View>
      <Text role="heading" size="lead" bold>
        {title}
      </Text>
    </ChartCard>
  );
});

const styles = StyleSheet.create({
  device: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  place: { flex: 1, minWidth: "25%", textAlign: "right" },
});
