import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { navHeight, radius, space, TOUCH, useColors } from "@/common";
import { Nav, type NavProps, SearchBar, ShadowBox } from "@/components";

const SEARCH_ROW = TOUCH + space.m;

/** How much of the map the header covers. */
export const headerHeight = (hasSearch: boolean) => navHeight + (hasSearch ? SEARCH_ROW : 0);

interface MapHeaderProps extends Pick<NavProps, "title" | "right"> {
  /** Adds a field for an address. */
  search?: ComponentProps<typeof SearchBar>;
}

/** The navigation bar as a panel that lies over the top of a map. */
export function MapHeader({ search, ...nav }: MapHeaderProps) {
  const own = { height: headerHeight(search !== undefined), backgroundColor: useColors().nav };
  return (
    <ShadowBox style={[styles.header, own]}>
      <Nav {...nav} look="plain" />
      {search && <SearchBar {...search} style={styles.search} />}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    borderRadius: 0,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
  },
  search: { marginHorizontal: space.l },
});
