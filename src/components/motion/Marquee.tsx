import { useState } from "react";
import { Animated, ScrollView, StyleSheet, View } from "react-native";
import { Text, type TextProps } from "../base/Text";
import { useCycle } from "./useGlide";
import { useReducedMotion } from "./useReducedMotion";

/** The text rests this many milliseconds at either end, so that both can be read. */
const REST = 1000;

interface MarqueeProps extends Pick<TextProps, "size" | "tone" | "bold"> {
  text: string;
  /** Milliseconds for one pass. */
  duration?: number;
  /** Points a second, in place of a `duration`. */
  speed?: number;
  /** While false the text rests at its start. */
  running?: boolean;
}

/** One line of text that scrolls, again and again, when it is longer than its place. */
export function Marquee({ text, duration = 4000, speed, running = true, ...look }: MarqueeProps) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const reduced = useReducedMotion();
  const hidden = place > 0 ? Math.max(0, length - place) : 0;
  const period = (speed ? (1000 * hidden) / speed : duration) + 2 * REST;
  const translateX = useCycle(period, running && hidden > 1).interpolate({
    inputRange: [REST / period, 1 - REST / period],
    outputRange: [0, -hidden],
    extrapolate: "clamp",
  });
  const line = (
    <Text numberOfLines={1} {...look}>
      {text}
    </Text>
  );

  if (reduced) return <View style={styles.place}>{line}</View>;
  // Only inside a sideways scroll view does a text take its full length on every platform.
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={(event) => setPlace(event.nativeEvent.layout.width)}
      onContentSizeChange={setLength}
      style={styles.place}
    >
      <Animated.View style={{ transform: [{ translateX }] }}>{line}</Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ place: { flexGrow: 0, flexShrink: 1, maxWidth: "100%", pointerEvents: "none" } });
