import { ActivityIndicator, StyleSheet, View } from "react-native";
import { busyTexts } from "@/common/feedback";
import { radius, rem, space } from "@/common/layout";
import { useObservable } from "@/common/observable";
import { themed, useColors } from "@/common/theme";
import { Text } from "../base/Text";

/** Takes every touch while a write is under way. */
export function BusyIndicator() {
  const text = useObservable(busyTexts).at(-1);
  const styles = useStyles();
  const color = useColors();
  if (!text) return null;

  // A phone makes no native view of a clear box unless told to, and the touches would go through.
  return (
    <View accessible collapsable={false} style={styles.cover} role="progressbar" aria-label={text}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={color.onColor} aria-hidden />
        <Text tone="onColor">{text}</Text>
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "auto",
    userSelect: "none",
  },
  box: {
    minWidth: rem(120),
    padding: space.xl,
    gap: space.m,
    alignItems: "center",
    borderRadius: radius.m,
    backgroundColor: color.popMenu,
  },
}));
