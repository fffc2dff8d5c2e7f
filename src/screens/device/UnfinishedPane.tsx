import { StyleSheet } from "react-native";
import { rem } from "@/common";
import { EmptyTip } from "@/components";

/** Stands in for a part of a screen that is not built yet. */
export function UnfinishedPane({ name }: { name: string }) {
  return (
    <EmptyTip icon="EmptyNoFarm" mainTip="此功能尚未完成" subTip={`${name}将在以后的版本中提供`} style={styles.tip} />
  );
}

const styles = StyleSheet.create({ tip: { flex: 1, justifyContent: "center", paddingBottom: rem(120) } });
