import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { FilterBar, HeadCard } from "@/components";

/** A filter bar that hangs under the navigation bar, as its lower half. */
export function HeaderBar({ wraps, children }: { wraps?: boolean; children: ReactNode }) {
  return (
    <HeadCard>
      <FilterBar style={wraps && styles.wrapping}>{children}</FilterBar>
    </HeadCard>
  );
}

const styles = StyleSheet.create({ wrapping: { flexWrap: "wrap", rowGap: 0 } });
