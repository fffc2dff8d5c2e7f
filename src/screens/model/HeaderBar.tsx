import type { ReactNode } from "react";
import { radius, themed } from "@/common";
import { FilterBar, ShadowBox } from "@/components";

/** A filter bar that hangs under the navigation bar, as its lower half. */
export function HeaderBar({ wraps, children }: { wraps?: boolean; children: ReactNode }) {
  const styles = useStyles();
  return (
    <ShadowBox style={styles.card}>
      <FilterBar style={wraps && styles.wrapping}>{children}</FilterBar>
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  card: {
    zIndex: 1,
    borderRadius: 0,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.nav,
  },
  wrapping: { flexWrap: "wrap", rowGap: 0 },
}));
