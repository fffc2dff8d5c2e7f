import type { ReactNode } from "react";
import { View } from "react-native";
import { radius, rem, space, TOUCH, themed, windowWidth } from "@/common";
import { Text } from "@/components";

interface MessageBubbleProps {
  /** The user's own stand on the right. */
  own: boolean;
  /** Stands above, unless it is empty. */
  time: string;
  avatar: ReactNode;
  children: ReactNode;
}

export function MessageBubble({ own, time, avatar, children }: MessageBubbleProps) {
  const styles = useStyles();
  return (
    <View style={styles.letter}>
      {time ? (
        <Text size="caption" tone="textSub" center>
          {time}
        </Text>
      ) : null}
      <View style={[styles.row, own && styles.reversed]}>
        {avatar}
        <View style={styles.bubble}>
          <View style={[styles.tail, own ? styles.tailRight : styles.tailLeft]} />
          {children}
        </View>
      </View>
    </View>
  );
}

const TAIL = rem(10);

const useStyles = themed((color) => ({
  letter: { gap: space.m, paddingTop: space.m, paddingHorizontal: space.m },
  row: { flexDirection: "row", alignItems: "flex-start", gap: space.s },
  reversed: { flexDirection: "row-reverse" },
  bubble: {
    maxWidth: windowWidth - rem(124),
    minHeight: TOUCH,
    justifyContent: "center",
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.hairline,
    backgroundColor: color.card,
  },
  // A square on its corner, which covers the bubble's edge and continues it with two of its own.
  tail: {
    position: "absolute",
    top: (TOUCH - TAIL) / 2,
    width: TAIL,
    height: TAIL,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.hairline,
    backgroundColor: color.card,
  },
  tailLeft: { left: -TAIL / 2 - 0.5, transform: [{ rotate: "45deg" }] },
  tailRight: { right: -TAIL / 2 - 0.5, transform: [{ rotate: "225deg" }] },
}));
