import { space } from "@/common/layout";

/** The parts of a list's row side by side, within the page's margins. The row adds its height or its padding. */
export const ROW_LAYOUT = {
  flexDirection: "row",
  alignItems: "center",
  gap: space.m,
  paddingHorizontal: space.l,
} as const;
