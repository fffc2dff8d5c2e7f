import { useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { radius, rem, space, TOUCH, themed, usePressGuard } from "@/common";
import { Picture, Press, Text, useReducedMotion } from "@/components";
import type { BoardRecord } from "@/records";
import { boardName } from "./charts";

const MARGIN = space.l;

interface BoardTabsProps {
  boards: BoardRecord[];
  /** Until then there is no button either: the boards would push it away from under the finger. */
  loaded: boolean;
  selected?: BoardRecord;
  onSelect: (board: BoardRecord) => void;
  onAdd: () => void;
}

/** One pill for each board and one to add a board; the selected one moves to the left margin. */
export function BoardTabs({ boards, loaded, selected, onSelect, onAdd }: BoardTabsProps) {
  const styles = useStyles();
  const strip = useRef<ScrollView>(null);
  const animated = !useReducedMotion();
  // The strip moves another board under the finger.
  const [select, resting] = usePressGuard(onSelect);
  // Widths, not positions: a browser reports no new layout for a tab that has only moved.
  const [widths, setWidths] = useState<Record<string, number>>({});

  const before = boards.slice(0, selected ? boards.indexOf(selected) : 0);
  const x = before.reduce((sum, { id }) => sum + (widths[id] ?? 0), 0);
  useEffect(() => strip.current?.scrollTo({ x, animated }), [x, animated]);

  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      <View role="tablist" aria-label="看板" style={styles.tabs}>
        {boards.map((board) => {
          const active = board === selected;
          const name = boardName(board);
          return (
            <Press
              key={board.id}
              role="tab"
              label={`看板 ${name}`}
              aria-selected={active}
              resting={resting}
              onPress={() => select(board)}
              onLayout={({ nativeEvent: { layout } }) => setWidths((known) => ({ ...known, [board.id]: layout.width }))}
              style={styles.tab}
            >
              <View style={[styles.pill, active ? styles.active : styles.idle]}>
                <Text tone={active ? "onColor" : "textSub"} bold numberOfLines={1}>
                  {name}
                </Text>
              </View>
            </Press>
          );
        })}
      </View>
      {loaded && (
        <Press label="添加看板" onPress={onAdd} style={styles.add}>
          <Picture name="BtnAddSquare" size={16} tint="textActive" />
          <Text tone="textActive">添加看板</Text>
        </Press>
      )}
    </ScrollView>
  );
}

const useStyles = themed((color) => ({
  strip: { height: TOUCH, paddingHorizontal: MARGIN },
  tabs: { flexDirection: "row" },
  tab: { paddingRight: space.s, justifyContent: "center" },
  pill: {
    maxWidth: rem(180),
    height: rem(30),
    paddingHorizontal: space.m,
    borderRadius: radius.full,
    justifyContent: "center",
  },
  active: { backgroundColor: color.greenGround },
  idle: { backgroundColor: color.fill },
  add: { flexDirection: "row", alignItems: "center", gap: space.xs, paddingLeft: space.xs },
}));
