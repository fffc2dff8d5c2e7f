import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { DOUBLE_TAP_MS, usePressGuard } from "@/common/loading/usePressGuard";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { useReducedMotion } from "../motion/useReducedMotion";

interface TabBarProps {
  /** Titles are distinct; a subtitle is mostly a count in brackets. */
  tabs: readonly (string | { title: string; subTitle?: string })[];
  /** Read once. */
  initTabIndex?: number;
  /** Also called with the starting tab when the bar is first rendered: screens load their first content from that. */
  onChange?: (index: number) => unknown;
  /** The tabs stand side by side and scroll; otherwise they share the width. */
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A strip of tab titles that keeps its own selection; a tap on the selected tab reports nothing. */
export function TabBar({ tabs, initTabIndex = 0, onChange, scrollable, style }: TabBarProps) {
  const styles = useStyles();
  const [selected, select] = useState(scrollable ? Math.max(0, initTabIndex) : initTabIndex);
  const [starts, setStarts] = useState<Record<number, number>>({});
  const strip = useRef<ScrollView>(null);
  const animated = !useReducedMotion();

  // The strip moves another tab under the finger.
  const [choose, resting] = usePressGuard(select, scrollable ? DOUBLE_TAP_MS : 0);

  const report = useEffectEvent((index: number) => void onChange?.(index));
  useEffect(() => report(selected), [selected]);

  // The tab before the selected one stays in view, so that a tap can lead back.
  const x = starts[selected - 1] ?? 0;
  useEffect(() => strip.current?.scrollTo({ x, animated }), [x, animated]);

  const items = tabs.map((tab, index) => {
    const { title, subTitle = "" } = typeof tab === "string" ? { title: tab } : tab;
    const active = index === selected;
    const tone = active ? "textActive" : "textSub";
    return (
      <Press
        key={title}
        role="tab"
        label={title + subTitle}
        aria-selected={active}
        resting={resting}
        onPress={() => index !== selected && choose(index)}
        onLayout={({ nativeEvent: { layout } }) => setStarts((known) => ({ ...known, [index]: layout.x }))}
        style={[styles.tab, !scrollable && styles.share]}
      >
        <Text size="lead" tone={tone} bold={active} numberOfLines={1}>
          {title}
          {subTitle ? (
            <Text size="caption" tone={tone}>
              {subTitle}
            </Text>
          ) : null}
        </Text>
        {active && <View style={styles.mark} />}
      </Press>
    );
  });

  if (!scrollable) {
    return (
      <View role="tablist" style={[styles.row, style]}>
        {items}
      </View>
    );
  }
  return (
    <ScrollView
      ref={strip}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
    >
      {items}
    </ScrollView>
  );
}

const useStyles = themed((color) => ({
  row: { flexDirection: "row" },
  strip: { flexGrow: 0, flexShrink: 0 },
  tab: { height: TOUCH, paddingHorizontal: space.l, alignItems: "center", justifyContent: "center" },
  // Equal gaps, not equal widths: a long title is neither cut off nor pressed against the edge.
  share: { flexGrow: 1, flexShrink: 1, paddingHorizontal: space.xs },
  mark: {
    position: "absolute",
    bottom: space.xs,
    width: rem(18),
    height: rem(3),
    borderRadius: radius.xs,
    backgroundColor: color.themeColor,
  },
}));
