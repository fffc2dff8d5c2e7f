import { type ReactNode, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from "react";
import { Animated, type ScrollView, StyleSheet, View } from "react-native";
import { radius, themed, useObservable, vibrate } from "@/common";
import { between, useGlide, useHoldPage } from "@/components";
import { CellGrid } from "../CellGrid";
import { CELL_WIDTH } from "../cells/cell";
import { placeOf, tileAt } from "../grid";
import { dragHandlers } from "./dragHandlers";
import { GridDrag } from "./GridDrag";

interface ContentViewProps {
  /** How many cells there are. */
  count: number;
  children: (drag: GridDrag) => ReactNode;
}

/** The panel's grid, over which a cell can be dragged. While one is lifted, nothing in it can be pressed and only the drag scrolls it. */
export function ContentView({ count, children }: ContentViewProps) {
  const styles = useStyles();
  const area = useRef<View>(null);
  const grid = useRef<ScrollView>(null);
  const [drag] = useState(() => new GridDrag((y) => grid.current?.scrollTo({ y, animated: false })));
  const dragging = useObservable(drag.lifted) !== undefined;
  const [handlers] = useState(() => dragHandlers(drag));
  useHoldPage(area, () => drag.isActive());

  useEffect(() => {
    if (!dragging) return;
    vibrate(100);
    return () => vibrate(100);
  }, [dragging]);

  useLayoutEffect(() => {
    drag.tileAt = (point) => tileAt(point, count);
    if (!dragging) return;
    // Not at layout: the page is still sliding in then.
    area.current?.measure((_x, _y, _width, height, x, y) => {
      drag.area = { x, y, height };
    });
  }, [drag, dragging, count]);

  return (
    <View ref={area} collapsable={false} style={StyleSheet.absoluteFill} {...handlers}>
      <CellGrid
        ref={grid}
        scrollEnabled={!dragging}
        style={dragging && styles.inert}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => drag.scrolled(nativeEvent.contentOffset.y)}
        onContentSizeChange={(_, height) => {
          drag.contentHeight = height;
        }}
      >
        {dragging &&
          Array.from({ length: count }, (_, index) => index).map((index) => (
            <DropTile key={index} drag={drag} index={index} />
          ))}
        {children(drag)}
      </CellGrid>
    </View>
  );
}

/** Lights up behind a cell while the finger is over it. */
function DropTile({ drag, index }: { drag: GridDrag; index: number }) {
  const styles = useStyles();
  const hovered = useSyncExternalStore(drag.hovered.subscribe, () => drag.hovered.get() === index);
  const level = useGlide(hovered ? 1 : 0, 100);
  const { x: left, y: top } = placeOf(index);
  return (
    <Animated.View
      style={[styles.tile, { left, top, opacity: level, transform: [{ scale: between(level, 1, 1.12) }] }]}
    />
  );
}

const useStyles = themed((color) => ({
  inert: { pointerEvents: "none" },
  tile: {
    position: "absolute",
    width: CELL_WIDTH,
    height: CELL_WIDTH,
    borderRadius: radius.l,
    borderWidth: 2,
    borderColor: color.themeColor,
    backgroundColor: color.themeTint,
  },
}));
