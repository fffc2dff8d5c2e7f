import { type ReactNode, useEffect, useState, useSyncExternalStore } from "react";
import { Animated, type GestureResponderEvent, PanResponder, Pressable, StyleSheet } from "react-native";
import { useLatest, vibrate } from "@/common";
import type { Point } from "../grid";
import type { GridDrag, LiftedCell } from "./GridDrag";

type Lift = (event: GestureResponderEvent) => void;

const fingerOf = ({ nativeEvent }: GestureResponderEvent): Point => ({ x: nativeEvent.pageX, y: nativeEvent.pageY });

function createCell(drag: GridDrag, onDrop: LiftedCell["onDrop"]) {
  const offset = new Animated.ValueXY();
  const cell: LiftedCell = { moveTo: (point) => offset.setValue(point), onDrop };
  const isLifted = () => drag.lifted.get() === cell;

  const lift: Lift = (event) => {
    drag.lift(cell);
    drag.takeHold(fingerOf(event));
    vibrate(100);
  };

  const putDown = () => {
    if (isLifted()) drag.putDown();
  };

  const { panHandlers } = PanResponder.create({
    // A cell that was lifted and not moved waits for the next touch.
    onStartShouldSetPanResponderCapture(event) {
      if (isLifted()) drag.takeHold(fingerOf(event));
      return isLifted();
    },
    onMoveShouldSetPanResponderCapture: isLifted,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: (event) => drag.move(fingerOf(event)),
    onPanResponderMove: (event) => drag.move(fingerOf(event)),
    onPanResponderRelease(event) {
      // A browser would follow the touch with a click, and that would switch the output under the finger.
      event.preventDefault();
      drag.release(fingerOf(event));
      vibrate(100);
    },
    onPanResponderTerminate() {
      putDown();
      vibrate(100);
    },
  });

  return { offset, panHandlers, isLifted, lift, putDown };
}

interface DraggableCellProps {
  drag: GridDrag;
  disabled: boolean;
  onDrop: LiftedCell["onDrop"];
  /** Whatever takes presses inside must lift on a long one too: who wants to move a pump must not start it. */
  children: (lift: Lift | undefined) => ReactNode;
}

/** A cell that a long press lifts. It then follows the finger by its own animated offset, so nothing is redrawn. */
export function DraggableCell({ drag, disabled, onDrop, children }: DraggableCellProps) {
  const latestOnDrop = useLatest(onDrop);
  const [cell] = useState(() => createCell(drag, (tile) => latestOnDrop.current(tile)));
  const lifted = useSyncExternalStore(drag.lifted.subscribe, cell.isLifted);
  const lift = disabled ? undefined : cell.lift;
  // biome-ignore lint/correctness/useExhaustiveDependencies: being disabled puts it down, like leaving the grid
  useEffect(() => cell.putDown, [cell, disabled]);

  const transform = [...cell.offset.getTranslateTransform(), { scale: lifted ? 1.06 : 1 }];
  return (
    <Animated.View {...cell.panHandlers} style={[styles.cell, lifted && styles.lifted, { transform }]}>
      <Pressable accessible={false} tabIndex={-1} onLongPress={lift} style={lifted && styles.inert}>
        {children(lift)}
      </Pressable>
    </Animated.View>
  );
}

const unselectable: object = { userSelect: "none" };

const styles = StyleSheet.create({
  cell: { ...unselectable },
  lifted: { zIndex: 1000, opacity: 0.9 },
  inert: { pointerEvents: "none" },
});
