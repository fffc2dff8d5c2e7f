import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { space } from "@/common";

/** A row that scrolls sideways, from edge to edge of the page whose margins its section keeps. */
export function Strip({ label, children }: { label: string; children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      role="group"
      aria-label={label}
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -space.l },
  content: { paddingHorizontal: space.l, gap: space.l },
});
