import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { safePaddingBottom } from "@/common/layout";
import { useLatest } from "@/common/useLatest";
import { reducedMotion } from "../../motion/useReducedMotion";
import type { Board } from "./useComposer";

/** About as long as the system keyboard moves. */
const MOVE = 250;

interface BoardSpaceProps {
  board: Board;
  emojiHeight: number;
  /** The movement to another board has ended. */
  onSettled?: (board: Board) => void;
  /** The emoji board. */
  children: ReactNode;
}

/**
 * The room under a chat bar. The page makes the room for the system keyboard, so this one shrinks as the
 * keyboard comes and grows as it goes, and the bar does not fall between two boards.
 */
export function BoardSpace({ board, emojiHeight, onSettled, children }: BoardSpaceProps) {
  const target = { none: safePaddingBottom, keyboard: 0, emoji: emojiHeight }[board];
  const [height] = useState(() => new Animated.Value(target));
  const settled = useRef(board);
  const report = useLatest(onSettled);

  useEffect(() => {
    const duration = reducedMotion.get() ? 0 : MOVE;
    const easing = Easing.out(Easing.cubic);
    const move = Animated.timing(height, { toValue: target, duration, easing, useNativeDriver: false });
    move.start(({ finished }) => {
      if (!finished || settled.current === board) return;
      settled.current = board;
      report.current?.(board);
    });
    return () => move.stop();
  }, [board, target, height, report]);

  return (
    <Animated.View style={[styles.space, { height }]}>
      {board === "emoji" && <View style={{ height: emojiHeight }}>{children}</View>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ space: { overflow: "hidden" } });
