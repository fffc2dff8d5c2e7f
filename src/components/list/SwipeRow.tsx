import { type ReactNode, useRef } from "react";
import {
  type AccessibilityActionEvent,
  Animated,
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem, space } from "@/common/layout";
import { palettes } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { ReaderActions } from "../base/readerActions";
import { Text } from "../base/Text";
import { draggedSideways } from "../motion/sideways";
import { useSwipe } from "./useSwipe";

export interface SwipeRowProps {
  /** What the row shows; screen readers call the button "删除" and this. */
  label: string;
  /** Without it the row does not slide. */
  onDelete?: () => unknown;
  /** The button's word. */
  action?: string;
  /** Drawn instead of the word. */
  icon?: PictureKey;
  /** The row is a card: the button is rounded like it and stands a little apart. */
  card?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const WIDTH = rem(80);

/** A row that slides left, by finger, mouse or the keyboard's focus, and uncovers a delete button. */
export function SwipeRow({ label, onDelete, action = "删除", icon, card, style, children }: SwipeRowProps) {
  const { offset, panHandlers, isOpen, hasMoved, open, close } = useSwipe(WIDTH);
  const button = useRef<View>(null);
  if (!onDelete) return <View style={style}>{children}</View>;

  const remove = ({ nativeEvent }: GestureResponderEvent) => {
    // A dialog hands the focus back, which opens the row again. That is right for the keyboard, not for a click or tap.
    if ("detail" in nativeEvent && nativeEvent.detail) button.current?.blur();
    close();
    onDelete();
  };

  // A phone's screen reader cannot swipe, and skips the button while it is hidden.
  const readerActions = {
    accessibilityActions: [{ name: "delete", label: action }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      nativeEvent.actionName === "delete" && onDelete(),
  };

  // Most rows are never swiped. Until then the button is there for keyboard and screen reader, but has no face.
  const fading = hasMoved && { opacity: offset.interpolate({ inputRange: [-WIDTH, 0], outputRange: [1, 0] }) };
  const face = icon ? (
    <Picture name={icon} size={24} tint="onColor" />
  ) : (
    <Text size="lead" tone="onColor" bold>
      {action}
    </Text>
  );

  return (
    <View style={[styles.row, style]} {...panHandlers}>
      <Animated.View style={[styles.front, { transform: [{ translateX: offset }] }]}>
        <ReaderActions value={readerActions}>{children}</ReaderActions>
        {isOpen && <Pressable aria-hidden tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />}
      </Animated.View>
      <Animated.View style={[styles.behind, fading]}>
        <Press
          ref={button}
          label={`${action}${label}`}
          onPress={remove}
          onFocus={open}
          onBlur={close}
          style={hasMoved && [styles.button, card && styles.cardButton]}
        >
          {hasMoved && face}
        </Press>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...draggedSideways },
  front: { zIndex: 1 },
  behind: { position: "absolute", top: 0, right: 0, bottom: 0, width: WIDTH },
  // The dark mode's red is made for text: white would not show on it.
  button: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: palettes.light.danger },
  cardButton: { marginLeft: space.s, borderRadius: radius.m },
});
