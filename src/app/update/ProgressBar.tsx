import { StyleSheet, View } from "react-native";
import { radius, rem } from "@/common/layout";
import { type ColorName, useColors } from "@/common/theme";

/** How far a download has come, from 0 to 100. */
export function ProgressBar({ percent, tone }: { percent: number; tone: ColorName }) {
  const backgroundColor = useColors()[tone];
  return (
    <View accessible role="progressbar" aria-label="下载进度" aria-valuenow={percent} style={styles.bar}>
      <View style={[styles.track, { backgroundColor }]} />
      <View style={[styles.done, { backgroundColor, width: `${percent}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: rem(6), borderRadius: radius.full, overflow: "hidden" },
  track: { ...StyleSheet.absoluteFill, opacity: 0.22 },
  done: { flex: 1, borderRadius: radius.xs },
});
