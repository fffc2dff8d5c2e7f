import { Pressable, StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { navHeight, radius, rem, space, themed, touch, useBack } from "@/common";
import { holdFocus, Layer, Picture, Press, Text } from "@/components";

interface PopMenuProps {
  onHide: () => void;
  onCreateLinkage: () => void;
  onCreateGroup: () => void;
}

/** What can be added to the intelligence window; it hangs under the tab's right button. */
export function PopMenu({ onHide, onCreateLinkage, onCreateGroup }: PopMenuProps) {
  const styles = useStyles();
  useBack(onHide);

  const entry = (title: string, icon: PictureKey, action: () => void) => {
    const choose = () => {
      onHide();
      action();
    };
    return (
      <Press label={title} onPress={choose} style={styles.entry}>
        <Picture name={icon} size={20} tint="onColor" />
        <Text size="lead" tone="onColor">
          {title}
        </Text>
      </Press>
    );
  };

  return (
    <Layer>
      <Pressable testID="mask" aria-hidden tabIndex={-1} onPress={onHide} style={StyleSheet.absoluteFill} />
      <View
        ref={holdFocus}
        role="dialog"
        aria-modal
        aria-label="添加"
        onAccessibilityEscape={onHide}
        style={styles.box}
      >
        <View style={styles.pointer} />
        {entry("创建联动", "LinkageBtnIcon", onCreateLinkage)}
        {entry("创建控制组", "ControlGroupBtnIcon", onCreateGroup)}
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
