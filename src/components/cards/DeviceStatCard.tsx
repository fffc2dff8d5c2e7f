import { StyleSheet, View } from "react-native";
import { getDeviceTypeName } from "@/common/device/dictionaries";
import { useDictionaries } from "@/common/device/useDictionaries";
import { rem, space, windowWidth } from "@/common/layout";
import { Text } from "../base/Text";
import { Marquee } from "../motion/Marquee";
import { StateDot } from "../states/StateTag";
import { ShadowBox } from "../surfaces/ShadowBox";
import { DeviceBadge } from "./deviceFace";

interface DeviceStatCardProps {
  type: number;
  version?: number;
  /** The device type's name unless given. */
  name?: string | null;
  total?: number | null;
  online?: number | null;
  onPress?: () => unknown;
}

/** How many devices of one type are online. Three tiles fill a row between margins of 16 with gaps of 12. */
export function DeviceStatCard({ type, version, name, total, online, onPress }: DeviceStatCardProps) {
  useDictionaries();
  const title = name || getDeviceTypeName(type);
  const onlineCount = online ?? 0;
  const anyOnline = onlineCount > 0;
  const ofTotal = `/${total ?? 0} 在线`;

  return (
    <ShadowBox label={`${title} ${onlineCount}${ofTotal}`} onPress={onPress} style={styles.tile}>
      <DeviceBadge type={type} version={version} online={anyOnline} />
      <Marquee text={title} bold duration={3000} />
      <View style={styles.status}>
        <StateDot status={anyOnline ? "online" : "offline"} />
        <Text size="caption" tone="textSub">
          <Text size="caption" tone={anyOnline ? "textGreen" : "textSub"} bold={anyOnline}>
            {onlineCount}
          </Text>
          {ofTotal}
        </Text>
      </View>
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  tile: {
    // Rounded down: a hair too much would push the third tile into the next row.
    width: Math.floor((windowWidth - rem(2 * 16 + 2 * 12)) / 3),
    minHeight: rem(124),
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
    paddingHorizontal: space.s,
  },
  status: { flexDirection: "row", alignItems: "center", gap: space.xs },
});
