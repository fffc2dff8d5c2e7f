import { StyleSheet, View } from "react-native";
import { Constants, space, touch } from "@/common";
import { ActionRow, deviceName, IconButton, RowGroup, Text } from "@/components";
import type { BoardChartRecord } from "@/records";
import { PERIODS } from "../addChart/catalogue";

const { CHART_TYPE, CHART_NAME_ZN } = Constants;

interface BoardChartCardProps {
  chart: BoardChartRecord;
  onDelete: () => void;
  onDevice: () => void;
  onPeriod: () => void;
}

/** One chart in the board editor. Only a statistics chart has something to change: its device and its period. */
export function BoardChartCard({ chart: { type, config }, onDelete, onDevice, onPeriod }: BoardChartCardProps) {
  const name = CHART_NAME_ZN[type] ?? "未知图表";
  const { device_id, device_name, device_type } = config ?? {};
  const device = device_id && (device_type ? deviceName({ name: device_name, device_type }) : device_name || device_id);
  const isStatistics = type === CHART_TYPE.DEVICE_STAT_DATA;
  return (
    <RowGroup>
      <View style={styles.head}>
        <Text size="lead" bold>
          {name}
        </Text>
        <Text tone="textSub" numberOfLines={1} style={styles.subTitle}>
          {type === CHART_TYPE.DEVICE_LATEST_DATA ? device : undefined}
        </Text>
        <IconButton
          icon="IconDelete"
          size={20}
          tint="textSub"
          label={["删除", name, device].filter(Boolean).join(" ")}
          // The next chart moves under the finger, and a double tap would take it too.
          once
          onPress={onDelete}
        />
      </View>
      {isStatistics && <ActionRow title="设备" value={device} placeholder="请选择设备" onPress={onDevice} />}
      {isStatistics && <ActionRow title="周期" value={PERIODS[config?.period ?? 0]} onPress={onPeriod} />}
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: touch(52),
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: space.l,
    paddingRight: space.xs,
  },
  subTitle: { flex: 1, marginLeft: space.s, textAlign: "right" },
});
