import { StyleSheet, View } from "react-native";
import { calcBattery, calcSignal, getSignalType } from "@/common/device/readings";
import { space } from "@/common/layout";
import { isEmpty } from "@/common/utils/values";
import type { DeviceRecord } from "@/records";
import { Text } from "../base/Text";
import { BatteryIcon, SignalIcon } from "./LevelIcons";

interface ReadingProps {
  info: DeviceRecord;
  /** White, for a coloured card. */
  onColor?: boolean;
}

function looksOf({ info, onColor }: ReadingProps) {
  if (onColor) return { tone: "onColor", tint: "onColor" } as const;
  return { tone: "textSub", tint: info.status === "online" ? undefined : "textTip" } as const;
}

/** A device's signal bars, and who or what carries the signal. */
export function SignalReading({ carrier, ...props }: ReadingProps & { carrier?: string | null }) {
  const { tone, tint } = looksOf(props);
  const { level } = calcSignal(props.info.rssi, getSignalType(props.info.device_type));
  return (
    <View style={[styles.reading, styles.shrinks]}>
      <SignalIcon level={level} color={tint} />
      <Text size="caption" tone={tone} numberOfLines={1} style={styles.shrinks}>
        {carrier}
      </Text>
    </View>
  );
}

/** A device's charge; nothing when it reports none. */
export function BatteryReading(props: ReadingProps) {
  const { tone, tint } = looksOf(props);
  const { battery_level, device_type } = props.info;
  const { level, percent } = calcBattery(battery_level, device_type);
  if (isEmpty(battery_level) || level === null) return null;
  return (
    <View style={styles.reading}>
      <Text size="caption" tone={tone}>
        {percent}%
      </Text>
      <BatteryIcon level={level} color={tint} />
    </View>
  );
}

const styles = StyleSheet.create({
  reading: { flexDirection: "row", alignItems: "center", gap: space.xs },
  shrinks: { flexShrink: 1 },
});
