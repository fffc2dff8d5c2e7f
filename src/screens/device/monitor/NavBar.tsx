import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { holdStatusBar, navHeight, space, useFocusEffect } from "@/common";
import { GradientBGView, Nav, NavButton } from "@/components";

const SHADE = ["rgba(0, 0, 0, 0.66)", "rgba(0, 0, 0, 0)"] as const;

interface NavBarProps {
  title: string | undefined;
  /** The bar is white, on a shade that keeps it readable against a bright sky. */
  overPhoto: boolean;
  onRight?: () => void;
}

export function NavBar({ title, overPhoto, onRight }: NavBarProps) {
  useFocusEffect(useCallback(() => (overPhoto ? holdStatusBar("dark") : undefined), [overPhoto]));

  return (
    <View style={styles.place}>
      {overPhoto && <GradientBGView colors={SHADE} direction="down" style={styles.shade} />}
      <Nav
        look={overPhoto ? "over" : "plain"}
        title={title}
        right={
          onRight && <NavButton label="分享设备" icon={overPhoto ? "NavMoreIcon" : "NavMoreIcon2"} onPress={onRight} />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: navHeight },
  shade: { ...StyleSheet.absoluteFill, bottom: -2 * space.xxl, pointerEvents: "none" },
});
