import { useContext } from "react";
import { StyleSheet } from "react-native";
import type { PictureKey } from "@/assets";
import { space } from "@/common/layout";
import { useInFlight } from "@/common/loading/useInFlight";
import { useNav } from "@/common/navigation/useNav";
import type { ColorName } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";
import { NavTint } from "./navTint";

interface NavButtonProps extends Pick<PressProps, "guard" | "resting"> {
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
export function NavButton({ label, icon, tone, bold, disabled, guard = 400, resting, onPress }: NavButtonProps) {
  const barTint = useContext(NavTint);
  const [press, working] = useInFlight(onPress);
  const color = disabled ? "textTip" : (tone ?? barTint ?? (icon ? "navIcon" : "textActive"));
  return (
    <Press
      label={label}
      aria-busy={working}
      disabled={disabled}
      guard={guard}
      resting={resting || working}
      onPress={() => press()}
      style={styles.button}
    >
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
