import type { ReactNode } from "react";
import { Animated, Pressable, StyleSheet, View } from "react-native";
import { radius, rem, themed, useBack } from "@/common";
import { between, useReveal } from "@/components";

const HEIGHT = rem(256);

interface DropPanelProps {
  visible: boolean;
  /** The mask or the back key was pressed. */
  onClose: () => void;
  children: ReactNode;
}

/** Slides down from under a header, over a mask that covers the rest of its parent. */
export function DropPanel({ visible, onClose, children }: DropPanelProps) {
  const styles = useStyles();
  const { progress, present } = useReveal(visible);
  useBack(onClose, visible);
  if (!present) return null;

  return (
    <View style={styles.area}>
      <Animated.View style={[styles.mask, { opacity: progress }]} />
      <Pressable testID="mask" aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.box, { transform: [{ translateY: between(progress, -HEIGHT, 0) }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

const useStyles = themed((color) => ({
  // It begins behind the header's round corners.
  area: { ...StyleSheet.absoluteFill, top: -radius.l, overflow: "hidden" },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: color.mask },
  box: {
    height: HEIGHT + radius.l,
    paddingTop: radius.l,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.modal,
  },
}));
