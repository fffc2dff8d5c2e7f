import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { space, TOUCH } from "@/common";
import { NavButton, SearchBar } from "@/components";

/** Hands over the trimmed text. While the user types, "取消" puts the keyboard away. */
export function DeviceNameSearchBar({ onSearch }: { onSearch: (name: string) => unknown }) {
  const [typing, setTyping] = useState(false);
  return (
    <View style={styles.row}>
      <SearchBar
        placeholder="输入设备名称进行搜索"
        onSubmit={(text) => onSearch(text.trim())}
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
        style={styles.field}
      />
      {typing && <NavButton label="取消" tone="textSub" onPress={Keyboard.dismiss} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: TOUCH, flexDirection: "row", alignItems: "center", marginHorizontal: space.l, marginTop: space.m },
  field: { flex: 1 },
});
