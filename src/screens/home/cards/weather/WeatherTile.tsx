import { StyleSheet, View } from "react-native";
import type { PictureSource } from "@/assets";
import { Constants, radius, rem, space } from "@/common";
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
        <Text size="caption" tone="textSub" style={styles.time}>{`${time} 更新`}</Text>
        <Text size="headline" bold style={styles.value}>
          {value}
          <Text size="caption" style={styles.unit}>
            {unit}
          </Text>
        </Text>
        <Text size="caption" tone="textSub">
          {name}
        </Text>
      </ShadowBox>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { minHeight: rem(124), minWidth: rem(90), padding: space.m },
  badge: {
    width: rem(26),
    height: rem(26),
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: LIGHT_GREEN,
  },
  time: { flexGrow: 1, marginVertical: space.xs },
  // Chinese letters make a higher line than digits, and the tiles' names would not line up.
  value: { lineHeight: rem(32) },
  unit: { fontWeight: "normal" },
});
