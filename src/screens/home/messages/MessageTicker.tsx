import { Animated, StyleSheet, View } from "react-native";
import { space, TOUCH } from "@/common";
import { Marquee, Text, useGlide } from "@/components";
import type { HomeMessageRecord } from "@/records";

/** Points a second. */
const SCROLL_SPEED = 60;

interface MessageTickerProps {
  messages: HomeMessageRecord[];
  /** Counts up without end; the messages take turns. */
  turn: number;
}

/** One message in a clipped box. With each turn it slides out at the top, and the next one in from below. */
export function MessageTicker({ messages, turn }: MessageTickerProps) {
  const position = useGlide(turn);
  return (
    <View style={styles.box}>
      {[turn - 1, turn].map((own) => {
        const record = messages[own % messages.length];
        if (own < 0 || !record) return null;
        const translateY = position.interpolate({ inputRange: [own - 1, own + 1], outputRange: [TOUCH, -TOUCH] });
        return (
          <Animated.View key={own} aria-hidden={own !== turn} style={[styles.row, { transform: [{ translateY }] }]}>
            <MessageTickerRow record={record} scrolls={own === turn} />
          </Animated.View>
        );
      })}
    </View>
  );
}

function MessageTickerRow({ record: { title, message }, scrolls }: { record: HomeMessageRecord; scrolls: boolean }) {
  return (
    <>
      {title ? (
        <Text size="caption" tone="textActive" bold numberOfLines={1} style={styles.title}>{`${title}:`}</Text>
      ) : null}
      <Marquee text={message ?? ""} size="caption" tone="textActive" speed={SCROLL_SPEED} running={scrolls} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, height: TOUCH, overflow: "hidden" },
  row: { ...StyleSheet.absoluteFill, flexDirection: "row", alignItems: "center", gap: space.xs },
  title: { flexShrink: 0, maxWidth: "50%" },
});
