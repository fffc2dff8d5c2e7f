import type { ReactNode } from "react";
import {
  type AccessibilityActionEvent,
  Animated,
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  View,
} from "react-native";
import type { PictureKey } from "@/assets";
import { radius, rem, space, textSize } from "@/common/layout";
import { palettes } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { ReaderActions } from "../base/readerActions";
import { Text } from "../base/Text";
import { draggedSideways } from "../motion/sideways";
import { raiseShield, Shield, useRaised } from "../overlays/Shield";
import { useSwipe } from "./useSwipe";

interface SwipeRowProps {
  /** What the row shows; screen readers call the button "删除" and this. */
  label: string;
  /** Without it the row does not slide. */
  onDelete?: () => unknown;
  /** The button's word. */
  action?: string;
  /** Shown instead of the word. */
  icon?: PictureKey;
  /** A second, harmless button before it. */
  other?: { action: string; onPress: () => unknown };
  /** The row is a card: the button is rounded like it and stands a little apart. */
  card?: boolean;
  children: ReactNode;
}

const WIDTH = rem(80);
const WIDTH_OF_TWO = rem(132);

/** A row that slides left, by finger, mouse or the keyboard's focus, and uncovers a delete button. */
export function SwipeRow({ label, onDelete, action = "删除", icon, other, card, children }: SwipeRowProps) {
  const width = other ? WIDTH_OF_TWO : WIDTH;
  const { offset, panHandlers, isOpen, hasMoved, open, close } = useSwipe(width);
  if (!onDelete) return <View>{children}</View>;

  const buttons = [
    ...(other ? [{ ...other, name: "other", icon: undefined, ground: styles.harmless }] : []),
    { action, onPress: onDelete, name: "delete", icon, ground: styles.danger },
  ];

  const press = ({ nativeEvent, currentTarget }: GestureResponderEvent, act: () => unknown) => {
    // A dialog hands the focus back, which opens the row again. That is right for the keyboard, not for a click or tap.
    if ("detail" in nativeEvent && nativeEvent.detail) currentTarget.blur();
    raiseShield();
    close();
    act();
  };

  // A phone's screen reader cannot swipe, and skips the button while it is hidden.
  const readerActions = {
    accessibilityActions: buttons.map(({ name, action }) => ({ name, label: action })),
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      buttons.find(({ name }) => name === nativeEvent.actionName)?.onPress(),
  };

  // Most rows are never swiped. Until then the button is there for keyboard and screen reader, but has no face.
  const fading = hasMoved && { opacity: offset.interpolate({ inputRange: [-width, 0], outputRange: [1, 0] }) };

  return (
    <View style={styles.row} {...panHandlers}>
      <Animated.View style={[styles.front, { transform: [{ translateX: offset }] }]}>
        <ReaderActions value={readerActions}>{children}</ReaderActions>
        {isOpen && <Pressable aria-hidden tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />}
      </Animated.View>
      <Animated.View style={[styles.behind, { width }, fading]}>
        {buttons.map((button) => (
          <Press
            key={button.name}
            label={`${button.action}${label}`}
            onPress={(event) => press(event, button.onPress)}
            onFocus={open}
            onBlur={close}
            style={[styles.button, hasMoved && [button.ground, card && styles.cardButton]]}
          >
            {hasMoved && <Face action={button.action} icon={button.icon} narrow={Boolean(other)} />}
          </Press>
        ))}
        {hasMoved && <UncoveredShield isOpen={isOpen} />}
      </Animated.View>
    </View>
  );
}

/** The next tap may still be meant for what lay here before the buttons came out. */
const UncoveredShield = ({ isOpen }: { isOpen: boolean }) => useRaised(Number(isOpen), 500) && <Shield />;

function Face({ action, icon, narrow }: Pick<SwipeRowProps, "action" | "icon"> & { narrow: boolean }) {
  if (icon) return <Picture name={icon} size={24} tint="onColor" />;
  return (
    <Text size="lead" tone="onColor" bold style={narrow && styles.narrow}>
      {action}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { ...draggedSideways },
  front: { zIndex: 1 },
  behind: { position: "absolute", top: 0, right: 0, bottom: 0, flexDirection: "row" },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
  // The dark mode's red is made for text: white would not show on it.
  danger: { backgroundColor: palettes.light.danger },
  harmless: { backgroundColor: palettes.light.popMenu },
  // Beside another button, a word of four letters breaks in its middle.
  narrow: { maxWidth: 2.5 * textSize.lead, textAlign: "center" },
  cardButton: { marginLeft: space.s, borderRadius: radius.m },
});
