import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ThemeModeContext } from "@/common";
import { type NavProps, Page } from "@/components";

/** A page whose content is light in both modes, since the phases' colours are those of leaves in daylight. */
export function BarnPage({ children, ...nav }: Pick<NavProps, "title" | "right"> & { children: ReactNode }) {
  return (
    <Page {...nav}>
      <ThemeModeContext value="light">
        <View style={styles.ground}>{children}</View>
      </ThemeModeContext>
    </Page>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: "#F3F4F9" } });
