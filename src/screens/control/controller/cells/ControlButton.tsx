import { useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { radius, usePressGuard } from "@/common";
import { Picture, Press, type PressProps, useGlide } from "@/components";

const SIZE = 60;

interface ControlButtonProps extends Pick<PressProps, "label" | "disabled" | "onLongPress"> {
  /** Such as "#2B9A4E". */
  color: string;
  onPress?: () => unknown;
}

/** The round key of a controller's output. It takes one press a second, also while an answer is late: a pump must stop. */
export function ControlButton({ color, onPress, ...area }: ControlButtonProps) {
  const [pressed, setPressed] = useState(false);
  const [press, resting] = usePressGuard(() => onPress?.(), 1000);
  const scale = useGlide(pressed ? 0.85 : 1, 50);
  const paint = { backgroundColor: color, boxShadow: `0 1px 8px ${color}3D` };

  return (
    <Press
      {...area}
      resting={resting}
      activeOpacity={1}
      onPress={() => press()}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[styles.area, area.disabled && styles.disabled]}
    >
      <Animated.View style={[styles.key, paint, { transform: [{ scale }] }]}>
        <Picture name="SingleKeyIcon" style={styles.icon} />
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { borderRadius: radius.full },
  disabled: { opacity: 0.7 },
  key: { width: SIZE, height: SIZE, borderRadius: radius.full, alignItems: "center", justifyContent: "center" },
  // Under a long press a browser would offer its own menu for the picture.
  icon: { width: 26, height: 26, pointerEvents: "none" },
});
