import { Animated, Pressable, StyleSheet, View } from "react-native";
import { radius, rem, safePaddingTop, space, themed, useBack, useIsFocused } from "@/common";
import { Layer, Picture, Press, Text, useReveal } from "@/components";
import { useAppSelector } from "@/store";
import { FARM_ENTRIES } from "./farmEntries";
import { BUTTONS_HEIGHT } from "./HeaderButtons";
import { Wash } from "./Wash";

const TOP = safePaddingTop + BUTTONS_HEIGHT;

/** The current farm's shortcuts. They unfold under the header buttons, over the tab bar too; hidden, nothing is left. */
export function Entries({ unfolded, onClose }: { unfolded: boolean; onClose: () => void }) {
  const styles = useStyles();
  const { id, ...farm } = useAppSelector((state) => state.defaultFarm);
  // The panel lies over all tabs, so it must not show while a link or a key has led to another one.
  const visible = useIsFocused() && unfolded;
  const { progress, present } = useReveal(visible);
  useBack(onClose, visible);
  if (!present || !id) return null;

  const rotateX = progress.interpolate({ inputRange: [0, 1], outputRange: ["-90deg", "0deg"] });
  return (
    <Layer>
      <View style={[styles.cover, !visible && styles.leaving]}>
        <Animated.View style={[styles.mask, { opacity: progress }]} />
        <Pressable testID="mask" aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
        <Animated.View role="group" aria-label="农场功能" style={[styles.panel, { transform: [{ rotateX }] }]}>
          <Wash below={TOP} />
          {FARM_ENTRIES.map(({ label, picture, open }) => (
            <Press key={label} label={label} onPress={() => open({ id, ...farm })} style={styles.entry}>
              <Picture name={picture} size={42} />
              <Text size="caption">{label}</Text>
            </Press>
          ))}
        </Animated.View>
      </View>
    </Layer>
  );
}

const useStyles = themed((color) => ({
  cover: { ...StyleSheet.absoluteFill, top: TOP, pointerEvents: "auto" },
  leaving: { pointerEvents: "none" },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: color.mask },
  panel: {
    overflow: "hidden",
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: space.s,
    paddingVertical: space.m,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.nav,
  },
  entry: { width: "25%", height: rem(84), alignItems: "center", justifyContent: "center", gap: space.s },
}));
