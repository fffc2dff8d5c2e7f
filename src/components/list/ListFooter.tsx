import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common/layout";
import type { PagedRows } from "@/common/loading/usePagedList";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { Spinner } from "../states/Spinner";

interface ListFooterProps {
  list: Pick<PagedRows<unknown>, "loadingMore" | "ended" | "error" | "retry">;
  endText: string | null;
}

/** Under the rows: more is coming, more could not be loaded, or that was all. */
export function ListFooter({ list, endText }: ListFooterProps) {
  if (list.error && !list.ended) {
    return (
      <Press label="加载失败，点击重试" onPress={list.retry} style={styles.footer}>
        <Text tone="textActive">加载失败，点击重试</Text>
      </Press>
    );
  }
  if (list.ended && !endText) return null;
  return (
    <View style={styles.footer}>
      {list.loadingMore && <Spinner aria-hidden />}
      <Text tone="textSub">{list.loadingMore ? "加载中..." : list.ended && endText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: rem(56), flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
});
