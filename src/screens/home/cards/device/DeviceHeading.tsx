import { StyleSheet, View } from "react-native";
import { collectedThrough, rem, space, Utils } from "@/common";
import { Text } from "@/components";
import { CARD_PADDING } from "../CardBody";
import { SILENTLY, useCardLoad } from "../loading/useCardLoad";
import type { DeviceCardProps } from "./chartDevice";

interface DeviceHeadingProps {
  card: DeviceCardProps;
  /** The two ends of the second row. */
  note: string;
  sideNote?: string;
}

/** The device's name, state and place. It loads the last two itself, and says nothing when that fails. */
export function DeviceHeading({ card, note, sideNote }: DeviceHeadingProps) {
  const { data: brief } = useCardLoad(card, (get) => collectedThrough(get).brief(card.chartConfig), SILENTLY);
  const small = { size: "caption", tone: "textSub", numberOfLines: 1 } as const;

  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <Text size="lead" bold numberOfLines={1} style={styles.name}>
          {card.chartConfig.device_name || card.chartConfig.device_id}
        </Text>
        <Text size="caption" tone={brief?.status === "online" ? "textActive" : "textSub"}>
          {`(${Utils.deviceStatusText(brief?.status)})`}
        </Text>
        <Text {...small} style={styles.side}>
          {Utils.deviceAddress({ ...brief, province_name: undefined })}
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
  row: { minHeight: rem(22), flexDirection: "row", alignItems: "center", gap: space.xs },
  name: { flexShrink: 1 },
  side: { flex: 1, minWidth: rem(72), textAlign: "right" },
});
