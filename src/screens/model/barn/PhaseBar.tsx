import { StyleSheet, View } from "react-native";
import { radius, rem, space } from "@/common";
import { Text } from "@/components";
import type { Progress } from "./progress";

/** How much of its phase a run has behind it, between the phase's first and last hour. */
export function PhaseBar({ progress: { minHour, maxHour, color, percent } }: { progress: Progress }) {
  return (
    <View style={styles.bar}>
      <View style={styles.ends}>
        <Text size="caption" tone="textSub">{`${minHour}h`}</Text>
        <Text size="caption" tone="textSub">{`${maxHour}h`}</Text>
      </View>
      <View style={styles.track}>
        <View style={[styles.rest, { backgroundColor: color }]} />
        <View style={[styles.track, { width: `${percent}%`, backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: "stretch", gap: space.xs },
  ends: { flexDirection: "row", justifyContent: "space-between" },
  track: { height: rem(6), borderRadius: radius.full, overflow: "hidden" },
  rest: { ...StyleSheet.absoluteFill, opacity: 0.3 },
});
