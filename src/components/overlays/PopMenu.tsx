import { Pressable, StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { navHeight, radius, rem, space, touch } from "@/common/layout";
import { useBack } from "@/common/navigation";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { Layer } from "../layer/Layer";
import { holdFocus } from "./holdFocus";

interface PopMenuProps {
  /** What a screen reader calls the menu. */
  label: string;
  entries: readonly { title: string; icon?: PictureKey; onPress: () => unknown }[];
  /** How many buttons stand to the right of the one that it points at. */
  buttonsAfter?: number;
  /** An entry, the back key or something beside the menu was pressed. */
  onHide: () => void;
}

/** A small dark menu that hangs under the navigation bar's right button. Render it only while it is open. */
export function PopMenu({ label, entries, buttonsAfter = 0, onHide }: PopMenuProps) {
  const styles = useStyles();
  useBack(onHide);

  const choose = (action: () => unknown) => {
    onHide();
    action();
  };

  return (
    <Layer>
      <Pressable testID="mask" aria-hidden tabIndex={-1} onPress={onHide} style={StyleSheet.absoluteFill} />
      <View
        ref={holdFocus}
        role="dialog"
        aria-modal
        aria-label={label}
        onAccessibilityEscape={onHide}
        style={styles.box}
      >
        <View style={[styles.pointer, { marginRight: buttonsAfter * touch(46) }]} />
        {entries.map(({ title, icon, onPress }) => (
          <Press key={title} label={title} onPress={() => choose(onPress)} style={styles.entry}>
            {icon && <Picture name={icon} size={20} tint="onColor" />}
            <Text size="lead" tone="onColor">
              {title}
            </Text>
          </Press>
        ))}
      </View>
    </Layer>
  );
}

const useStyles = themed((color) => ({
  box: {
    position: "absolute",
    top: navHeight + space.xs,
    right: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.m,
    backgroundColor: color.popMenu,
  },
  pointer: {
    position: "absolute",
    top: -space.xs,
    right: rem(13),
    width: rem(12),
    height: rem(12),
    borderRadius: radius.xs,
    backgroundColor: color.popMenu,
    transform: [{ rotate: "45deg" }],
  },
  entry: { height: touch(46), paddingHorizontal: space.l, flexDirection: "row", alignItems: "center", gap: space.s },
}));
