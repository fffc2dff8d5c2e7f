import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { rem } from "@/common/layout";
import { OUT_OF_SIGHT } from "../base/outOfSight";
import { EmptyTip } from "./EmptyTip";
import { Spinner } from "./Spinner";

interface AsyncComponentProps {
  loading: boolean;
  isEmpty?: boolean;
  /** A text, or an element such as an `EmptyTip` with a picture. */
  emptyTip?: ReactNode;
  /** The least height in points while the content is covered. */
  emptyHeight?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Covers its children while their data loads or when there is none; they stay laid out, so the page does not jump. */
export function AsyncComponent(props: AsyncComponentProps) {
  const { loading, isEmpty = false, emptyTip = "暂无数据", emptyHeight = 96, style, children } = props;
  const covered = loading || isEmpty;
  const tip = typeof emptyTip === "string" ? <EmptyTip subTip={emptyTip} /> : emptyTip;
  return (
    <View aria-busy={loading} style={[covered && { minHeight: rem(emptyHeight) }, style]}>
      <View style={[styles.content, covered && styles.hidden]} {...(covered && OUT_OF_SIGHT)}>
        {children}
      </View>
      {covered && <View style={styles.cover}>{loading ? <Spinner size="large" /> : tip}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1 },
  hidden: { opacity: 0, pointerEvents: "none" },
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
