import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { Picture, type PictureProps } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";

export interface IconButtonProps extends Omit<PressProps, "children">, Pick<PictureProps, "size" | "tint"> {
  icon: PictureKey;
}

/** A picture that can be pressed, in the middle of a touch area of 44 points. */
export function IconButton({ icon, size = 22, tint, disabled, style, ...rest }: IconButtonProps) {
  return (
    <Press activeOpacity={0.5} disabled={disabled} style={[styles.area, disabled && styles.off, style]} {...rest}>
      <Picture name={icon} size={size} tint={tint} />
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center" },
  off: { opacity: 0.35 },
});
