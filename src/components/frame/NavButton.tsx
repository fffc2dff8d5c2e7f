import { useContext } from "react";
import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { space } from "@/common/layout";
import { useNav } from "@/common/navigation/useNav";
import type { ColorName } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";
import { NavTint } from "./navTint";

interface NavButtonProps extends Pick<PressProps, "resting"> {
  /** The button's text; with an `icon`, only what a screen reader says. */
  label: string;
  icon?: PictureKey;
  tone?: ColorName;
  bold?: boolean;
  disabled?: boolean;
  /** While a returned promise is open the button takes no presses. */
  onPress: () => unknown;
}

/** A text or an icon in the navigation bar; a double tap counts once. */
export function NavButton({ label, icon, tone, bold, disabled, resting, onPress }: NavButtonProps) {
  const barTint = useContext(NavTint);
  const color = disabled ? "textTip" : (tone ?? barTint ?? (icon ? "navIcon" : "textActive"));
  return (
    <Press once label={label} disabled={disabled} resting={resting} onPress={() => onPress()} style={styles.button}>
      {icon ? (
        <Picture name={icon} size={22} tint={color} />
      ) : (
        <Text size="lead" tone={color} bold={bold} numberOfLines={1}>
          {label}
        </Text>
      )}
    </Press>
  );
}

/** The back arrow; without `onPress` it closes the screen it stands on. */
export function IconBackButton({ tone, onPress }: Partial<Pick<NavButtonProps, "tone" | "onPress">>) {
  const { close } = useNav();
  return <NavButton label="返回" icon="NavBackIcon" tone={tone} onPress={onPress ?? close} />;
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: space.m,
    alignItems: "center",
    justifyContent: "center",
  },
});
