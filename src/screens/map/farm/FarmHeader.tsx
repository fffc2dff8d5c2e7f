import { StyleSheet } from "react-native";
import { navHeight, rem, useColors } from "@/common";
import { Nav, SearchBar, ShadowBox } from "@/components";

const SEARCH_ROW = rem(52);

/** How much of the map the header covers. */
export const headerHeight = (hasSearch: boolean) => navHeight + (hasSearch ? SEARCH_ROW : 0);

/** Lies over the top of the map; with `onSearch` it has a field for an address. */
export function FarmHeader({ title, onSearch }: { title: string; onSearch?: (text: string) => void }) {
  const own = { height: headerHeight(onSearch !== undefined), backgroundColor: useColors().nav };
  return (
    <ShadowBox style={[styles.header, own]}>
      <Nav title={title} look="plain" />
      {onSearch && <SearchBar placeholder="输入地址进行搜索" onSubmit={onSearch} style={styles.search} />}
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
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
  },
  search: { marginHorizontal: rem(16) },
});
