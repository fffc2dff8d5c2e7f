import { useEffect } from "react";
import { AccessibilityInfo, StyleSheet, View } from "react-native";
import { shownToast } from "@/common/feedback";
import { radius, rem, space } from "@/common/layout";
import { useObservable } from "@/common/observable";
import { palettes, themed } from "@/common/theme";
import { Text } from "../base/Text";

// The toast is dark in both modes.
const MARKS = {
  failure: { sign: "!", color: palettes.dark.danger },
  success: { sign: "✓", color: palettes.dark.textActive },
  note: undefined,
};

/** Long texts stay longer, so that they can be read to the end. */
const readingTime = (text: string) => Math.min(5000, 1800 + text.length * 80);

export function ToastView() {
  const toast = useObservable(shownToast);
  const styles = useStyles();

  useEffect(() => {
    if (!toast) return;
    AccessibilityInfo.announceForAccessibility(toast.text);
    const timer = setTimeout(() => shownToast.set(undefined), readingTime(toast.text));
    return () => clearTimeout(timer);
  }, [toast]);

  const mark = toast && MARKS[toast.kind];
  return (
    <View style={styles.place} role="status">
      {toast && (
        <View style={styles.toast}>
          {mark && (
            <View style={[styles.mark, { backgroundColor: mark.color }]} aria-hidden>
              <Text size="caption" tone="popMenu" bold>
                {mark.sign}
              </Text>
            </View>
          )}
          <Text testID="toast" size="lead" tone="onColor" numberOfLines={5} style={styles.text}>
            {toast.text}
          </Text>
        </View>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  // In the upper half: no keyboard covers it there, and it covers no dialog.
  place: {
    ...StyleSheet.absoluteFill,
    bottom: "50%",
    padding: space.xxl,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  toast: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    // In dark mode, sheets and dialogs have the same ground.
    borderWidth: 1,
    borderColor: palettes.dark.track,
    backgroundColor: color.popMenu,
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.2)",
  },
  mark: { width: rem(18), height: rem(18), borderRadius: radius.full, alignItems: "center", justifyContent: "center" },
  text: { flexShrink: 1 },
}));
