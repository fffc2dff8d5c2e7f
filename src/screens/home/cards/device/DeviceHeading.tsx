import { StyleSheet, View } from "react-native";
import { collectedThrough, deviceAddress, rem, silently, space } from "@/common";
import { deviceName, StateTag, Text } from "@/components";
import type { DeviceBriefRecord } from "@/records";
import { CARD_PADDING } from "../CardBody";
import { useCardLoad } from "../loading/useCardLoad";
import type { DeviceCardProps } from "./chartDevice";

interface DeviceHeadingProps {
  card: DeviceCardProps;
  brief: DeviceBriefRecord | undefined;
  /** The two ends of the second row. */
  note: string;
  sideNote?: string;
}

/** Loads what the heading tells of the card's device, and says nothing when that fails. */
export const useBrief = (card: DeviceCardProps) =>
  useCardLoad(card, (get) => collectedThrough(get).brief(card.chartConfig), { onError: silently }).data;

/** The device's name, state and place. */
export function DeviceHeading({ card, brief, note, sideNote }: DeviceHeadingProps) {
  const small = { size: "caption", tone: "textSub", numberOfLines: 1 } as const;

  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <Text size="lead" bold numberOfLines={1} style={styles.name}>
          {deviceName({ ...card.chartConfig, name: card.chartConfig.device_name })}
        </Text>
        <StateTag status={brief?.status} />
        <Text {...small} style={styles.side}>
          {deviceAddress({ ...brief, province_name: undefined })}
        </Text>
      </View>
      <View style={styles.row}>
        <Text {...small}>{note}</Text>
        <Text {...small} style={styles.side}>
          {sideNote}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: CARD_PADDING, paddingTop: space.m, paddingBottom: space.m },
  row: { minHeight: rem(22), flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  side: { flex: 1, minWidth: rem(72), textAlign: "right" },
});
