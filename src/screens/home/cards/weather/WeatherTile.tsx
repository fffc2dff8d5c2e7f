import { StyleSheet, View } from "react-native";
import type { PictureSource } from "@/assets";
import { Constants, rem } from "@/common";
import { Picture, ShadowBox, Text } from "@/components";

const [, LIGHT_GREEN] = Constants.CHART_COLORS;

interface WeatherTileProps {
  name: string;
  value?: string;
  unit?: string;
  time: string;
  icon?: PictureSource;
}

/** One value of the current weather. */
export function WeatherTile({ name, value, unit = "", time, icon }: WeatherTileProps) {
  return (
    <View accessible role="group" aria-label={`${name} ${value ?? ""}${unit}`}>
      <ShadowBox style={styles.tile}>
        <View style={styles.badge}>{icon !== undefined && <Picture source={icon} size={16} tint="onColor" />}</View>
        <Text size={10} tone="textSub" style={styles.time}>{`${time} 更新`}</Text>
        <Text size={24} bold style={styles.value}>
          {value}
          <Text size={12} style={styles.unit}>
            {unit}
          </Text>
        </Text>
        <Text size={12} tone="textSub">
          {name}
        </Text>
      </ShadowBox>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { minHeight: rem(124), minWidth: rem(90), padding: rem(12) },
  badge: {
    width: rem(26),
    height: rem(26),
    borderRadius: rem(13),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: LIGHT_GREEN,
  },
  time: { flexGrow: 1, marginVertical: rem(6) },
  // Chinese letters make a higher line than digits, and the tiles' names would not line up.
  value: { lineHeight: rem(32) },
  unit: { fontWeight: "normal" },
});
