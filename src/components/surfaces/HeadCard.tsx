import type { ReactNode } from "react";
import { radius } from "@/common/layout";
import { themed } from "@/common/theme";
import { ShadowBox } from "./ShadowBox";

/** Hangs from the top of a page in the navigation bar's colour, and casts its shadow on what scrolls under it. */
export function HeadCard({ children }: { children: ReactNode }) {
  return <ShadowBox style={useStyles().card}>{children}</ShadowBox>;
}

const useStyles = themed((color) => ({
  card: {
    zIndex: 1,
    borderRadius: 0,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.nav,
  },
}));
