import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { navHeight } from "@/common/layout";
import { FixedTheme } from "../../frame/FixedTheme";
import { Nav, type NavProps } from "../../frame/Nav";
import { GradientBGView } from "../../surfaces/GradientBGView";

/** A black screen for pictures and films, under a floating navigation bar that stays readable on a bright sky. */
export function DarkRoom({ children, ...nav }: Pick<NavProps, "title" | "left"> & { children: ReactNode }) {
  return (
    <FixedTheme mode="dark">
      <View style={styles.room}>
        {children}
        <GradientBGView colors={["rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0)"]} direction="down" style={styles.shade} />
        <Nav look="over" {...nav} />
      </View>
    </FixedTheme>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: "black" },
  shade: { position: "absolute", top: 0, left: 0, right: 0, height: navHeight * 1.5, pointerEvents: "none" },
});
