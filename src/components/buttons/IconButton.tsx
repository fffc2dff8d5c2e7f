import { type GestureResponderEvent, StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { useInFlight } from "@/common/loading/useInFlight";
import { Picture, type PictureProps } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";

export interface IconButtonProps extends Omit<PressProps, "children">, Pick<PictureProps, "size" | "tint"> {
  icon: PictureKey;
}

/** A picture that can be pressed, in the middle of a touch area of 44 points. It takes no presses while its promise is open. */
export function IconButton({ icon, size = 22, tint, disabled, resting, style, onPress, ...rest }: IconButtonProps) {
  const [press, working] = useInFlight((event: GestureResponderEvent) => onPress?.(event));
  return (
    <Press
      activeOpacity={0.5}
      aria-busy={working}
      resting={resting || working}
      onPress={press}
      disabled={disabled}
      style={[styles.area, disabled && styles.off, style]}
      {...rest}
    >
      <Picture name={icon} size={size} tint={tint} />
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center" },
  off: { opacity: 0.35 },
});
