import type { ReactNode } from "react";
import { themed } from "@/common";
import { FilterBar, Line } from "@/components";

/** A filter bar that continues the navigation bar. */
export function FilterHead({ children }: { children: ReactNode }) {
  return (
    <>
      <FilterBar style={useStyles().bar}>{children}</FilterBar>
      <Line />
    </>
  );
}

const useStyles = themed((color) => ({ bar: { backgroundColor: color.nav } }));
