import { type ReactNode, type RefObject, use, useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from "react-native";
import { TOUCH } from "@/common/layout";
import { useOnTop } from "@/common/navigation/onTop";
import { onKeys } from "./keys";
import { RestingMark } from "./RestingMark";
import { ReaderActions } from "./readerActions";
import { usePressLock } from "./usePressLock";

export interface PressProps extends Omit<PressableProps, "style" | "onPress" | "children"> {
  /** What a screen reader says, in Chinese. It contains all the text that is shown, in the same order. */
  label: string;
  /** For a card of several texts: a screen reader says them all in place of `label`, by which tests still find it. */
  readsTexts?: boolean;
  /** While a returned promise is open, the area stays dimmed and takes no presses. */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** A double tap counts once. For what changes the page in place: the second tap would hit something else there. */
  once?: boolean;
  /** Its handler turns presses down for now. Unlike a disabled one, it keeps its look and the keyboard's focus. */
  resting?: boolean;
  activeOpacity?: number;
  /** May be under 44 points. Only for what cannot have the room: a chart's columns, the dots of pages that are swiped. */
  dense?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: RefObject<View | null>;
  children?: ReactNode | ((state: { working: boolean }) => ReactNode);
}

/**
 * Everything that can be pressed: it names itself, dims under the finger, and takes at least 44 by 44 points.
 * On a screen that is covered or leaving it does nothing, so a double tap opens or closes one screen.
 * A smaller pill lies inside it. `hitSlop` would do nothing in a browser, and reach into the neighbours on a phone.
 */
export function Press({
  label,
  readsTexts,
  onPress,
  onPressIn,
  once,
  resting,
  activeOpacity = 0.6,
  dense,
  style,
  ref,
  children,
  "aria-busy": busy,
  ...rest
}: PressProps) {
  const isOnTop = useOnTop();
  const ownView = useRef<View>(null);
  const view = ref ?? ownView;
  const lock = usePressLock((event) => onPress?.(event), once);
  const isResting = resting || lock.working || lock.resting;
  // An impatient finger may come down during the rest and lift after it: that press was turned down, too.
  const turnedDown = useRef(false);
  const comeDown = (event: GestureResponderEvent) => {
    turnedDown.current = Boolean(isResting);
    onPressIn?.(event);
  };
  const press = (event: GestureResponderEvent) => {
    const counts = !turnedDown.current && isOnTop();
    turnedDown.current = false;
    if (counts) lock.press(event);
  };
  // The browser build presses only buttons with the space bar; switches, check boxes and tabs need it too.
  const spaceBar = rest.role && rest.role !== "button" && !rest.disabled && onKeys({ " ": press });
  const longPress = useLongPress(rest.onLongPress);
  const readerActions = use(ReaderActions);
  return (
    <>
      <Pressable
        ref={view}
        role="button"
        aria-label={readsTexts ? undefined : label}
        aria-busy={lock.working || busy}
        testID={readsTexts ? label : dense ? "dense" : undefined}
        onPressIn={comeDown}
        onPress={press}
        style={({ pressed }) => [!dense && styles.area, style, (pressed || lock.working) && { opacity: activeOpacity }]}
        {...readerActions}
        {...spaceBar}
        {...rest}
        {...longPress}
      >
        {typeof children === "function" ? children(lock) : children}
      </Pressable>
      {isResting && (
        <RestingMark of={view} disabled={!!rest.disabled} onRested={lock.resting ? lock.endRest : undefined} />
      )}
    </>
  );
}

/** When the finger lifts after a long press, a browser may click on whatever that press has opened under it. */
function useLongPress(onLongPress: PressProps["onLongPress"]): Omit<PressableProps, "style"> {
  const held = useRef(false);
  if (!onLongPress) return {};
  return {
    onTouchStart() {
      held.current = false;
    },
    onLongPress(event) {
      held.current = true;
      onLongPress(event);
    },
    onTouchEnd(event) {
      if (held.current && event.cancelable) event.preventDefault();
    },
  };
}

const styles = StyleSheet.create({ area: { minWidth: TOUCH, minHeight: TOUCH } });
