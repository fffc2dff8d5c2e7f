import type { ComponentProps } from "react";
import { radius, themed } from "@/common";
import { Nav, type NavProps, ShadowBox, TabBar } from "@/components";

/** The navigation bar and the tabs of a list, on one card. */
export function ListHead({ title, ...tabs }: Pick<NavProps, "title"> & ComponentProps<typeof TabBar>) {
  return (
    <ShadowBox style={useStyles().head}>
      <Nav look="plain" title={title} />
      <TabBar {...tabs} />
    </ShadowBox>
  );
}

const useStyles = themed((color) => ({
  head: {
    zIndex: 1,
    borderRadius: 0,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.nav,
  },
}));
