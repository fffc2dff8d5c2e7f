import { type Ref, use, useImperativeHandle, useLayoutEffect, useRef } from "react";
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
import { usePressGuard } from "@/common/loading/usePressGuard";
import { useOnTop } from "@/common/navigation/onTop";
import { onKeys } from "./keys";
import { markResting } from "./markResting";
import { ReaderActions } from "./readerActions";

export interface PressProps extends Omit<PressableProps, "style" | "onPress"> {
  /** What a screen reader says, in Chinese. It contains all the text that is shown, in the same order. */
  label: string;
  /** For a card of several texts: a screen reader says them all in place of `label`, by which tests still find it. */
  readsTexts?: boolean;
  onPress?: (event: GestureResponderEvent) => unknown;
  /** Further presses are ignored for this many milliseconds. What only opens or closes a route needs none. */
  guard?: number;
  /** Its handler turns presses down for now. Unlike a disabled one, it keeps its look and the keyboard's focus. */
  resting?: boolean;
  activeOpacity?: number;
  /** May be under 44 points. Only for what cannot have the room: a chart's columns, the dots of pages that are swiped. */
  dense?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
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
  guard = 0,
  resting,
  activeOpacity = 0.6,
  dense,
  style,
  ref,
  ...rest
}: PressProps) {
  const isOnTop = useOnTop();
  const [run, guarded] = usePressGuard((event: GestureResponderEvent) => onPress?.(event), guard);
  const press = (event: GestureResponderEvent) => void (isOnTop() && run(event));
  const view = useRestingMark(guarded || !!resting, !!rest.disabled, ref);
  // The browser build presses only buttons with the space bar; switches, check boxes and tabs need it too.
  const spaceBar = rest.role && rest.role !== "button" && !rest.disabled && onKeys({ " ": press });
  const longPress = useLongPress(rest.onLongPress);
  const readerActions = use(ReaderActions);
  return (
    <Pressable
      ref={view}
      role="button"
      aria-label={readsTexts ? undefined : label}
      testID={readsTexts ? label : dense ? "dense" : undefined}
      onPress={press}
      style={({ pressed }) => [!dense && styles.area, style, pressed && { opacity: activeOpacity }]}
      {...readerActions}
      {...spaceBar}
      {...rest}
      {...longPress}
    />
  );
}

/** A press that would be ignored can be waited for, by a screen reader's user as by a test. */
function useRestingMark(resting: boolean, disabled: boolean, outer: PressProps["ref"]) {
  const view = useRef<View>(null);
  useImperativeHandle(outer, () => view.current as View, []);
  // Also when only `disabled` changes, since the render writes the same attribute.
  useLayoutEffect(() => markResting(view.current, resting || disabled), [resting, disabled]);
  return view;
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
