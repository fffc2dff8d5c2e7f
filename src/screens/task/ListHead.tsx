import type { ComponentProps } from "react";
import { HeadCard, Nav, type NavProps, TabBar } from "@/components";

/** The navigation bar and the tabs of a list, on one card. */
export function ListHead({ title, ...tabs }: Pick<NavProps, "title"> & ComponentProps<typeof TabBar>) {
  return (
    <HeadCard>
      <Nav look="plain" title={title} />
      <TabBar {...tabs} />
    </HeadCard>
  );
}
