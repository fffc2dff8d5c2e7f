import { type ReactNode, useEffect, useState, useSyncExternalStore } from "react";
import { Animated, type GestureResponderEvent, Pressable, StyleSheet } from "react-native";
import { useLatest } from "@/common";
import { placeOf } from "./dragHandlers";
import type { GridDrag, LiftedCell } from "./GridDrag";

type Lift = (event: GestureResponderEvent) => void;

interface DraggableCellProps {
  drag: GridDrag;
  /** The cell's place in the grid. */
  tile: number;
  disabled: boolean;
  onDrop: LiftedCell["onDrop"];
  /**
   * Whatever takes presses inside must lift on a long one too, also while that does nothing: who wants to move a pump must
   * not start it.
   */
  children: (lift: Lift) => ReactNode;
}

/** A cell that a long press lifts. It then follows the finger by its own animated offset, so nothing re-renders. */
export function DraggableCell({ drag, tile, disabled, onDrop, children }: DraggableCellProps) {
  const latest = useLatest({ tile, onDrop });
  const [offset] = useState(() => new Animated.ValueXY());
  const [cell] = useState<LiftedCell>(() => ({
    home: () => latest.current.tile,
    moveTo: (point) => offset.setValue(point),
    onDrop: (target) => latest.current.onDrop(target),
  }));
  const lifted = useSyncExternalStore(drag.lifted.subscribe, () => drag.lifted.get() === cell);
  const lift: Lift = (event) => {
    if (disabled) return;
    drag.carrier.take(event);
    drag.lift(cell, placeOf(event.nativeEvent));
  };

  useEffect(() => {
    if (!disabled) return () => void (drag.lifted.get() === cell && drag.putDown());
  }, [drag, cell, disabled]);

  const transform = [...offset.getTranslateTransform(), { scale: lifted ? 0.92 : 1 }];
  return (
    <Animated.View style={[styles.cell, lifted && styles.lifted, { transform }]}>
      <Pressable accessible={false} tabIndex={-1} onLongPress={lift}>
        {children(lift)}
      </Pressable>
    </Animated.View>
  );
}

const unselectable: object = { userSelect: "none" };

const styles = StyleSheet.create({
  cell: { ...unselectable },
  lifted: { zIndex: 1000, opacity: 0.85 },
});
