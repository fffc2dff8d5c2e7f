import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { IconButton, ShadowBox, Text } from "@/components";
import type { BoardRecord } from "@/records";
import { boardName, storedCharts } from "../board/charts";

interface BoardItemProps {
  board: BoardRecord;
  mayChange: boolean;
  onEdit: () => unknown;
  onDelete: () => unknown;
}

/** One board in the manager: what it holds, and what the user may do with it. */
export function BoardItem({ board, mayChange, onEdit, onDelete }: BoardItemProps) {
  const name = boardName(board);
  return (
    <ShadowBox style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text role="heading" aria-level={2} size="lead" bold numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text size="caption" tone="textSub" style={styles.count}>{`${storedCharts(board).length}个图表`}</Text>
        </View>
        <Text tone="textSub" numberOfLines={2}>
          {board.remark || "暂无描述"}
        </Text>
      </View>
      {mayChange ? (
        <>
          <IconButton icon="IconAlter3" size={20} tint="textSub" label={`编辑 ${name}`} onPress={onEdit} />
          <IconButton icon="IconDelete" size={20} tint="textSub" label={`删除 ${name}`} onPress={onDelete} />
        </>
      ) : (
        <Text tone="textSub" style={styles.locked}>
          无权限
        </Text>
      )}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", paddingRight: space.xs },
  texts: { flex: 1, gap: space.xs, padding: space.l, paddingRight: space.s },
  head: { flexDirection: "row", alignItems: "baseline", gap: space.s },
  name: { flexShrink: 1 },
  count: { flexShrink: 0 },
  locked: { paddingRight: space.m },
});
