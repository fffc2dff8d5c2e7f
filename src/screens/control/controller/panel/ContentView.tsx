import { type ReactNode, useLayoutEffect, useRef, useState, useSyncExternalStore } from "react";
import { Animated, Pressable, type ScrollView, StyleSheet, View } from "react-native";
import { radius, themed, useObservable } from "@/common";
import { between, CELL_WIDTH, useGlide, useHoldPage } from "@/components";
import { CellGrid } from "../CellGrid";
import { placeOf } from "../grid";
import { GridDrag } from "./GridDrag";

interface ContentViewProps {
  /** How many cells there are. */
  count: number;
  children: (drag: GridDrag) => ReactNode;
}

/** The panel's grid, over which a cell can be dragged. While one is lifted only the drag scrolls it, and a touch beside the cell puts it down. */
export function ContentView({ count, children }: ContentViewProps) {
  const area = useRef<View>(null);
  const grid = useRef<ScrollView>(null);
  const [drag] = useState(() => new GridDrag((y) => grid.current?.scrollTo({ y, animated: false })));
  const dragging = useObservable(drag.lifted) !== undefined;
  useHoldPage(area, () => drag.lifted.get() !== undefined);

  // Not at layout: the page is still sliding in then.
  useLayoutEffect(() => {
    drag.tiles = count;
    if (!dragging) return;
    area.current?.measure((_x, _y, _width, height, x, y) => {
      drag.area = { x, y, height };
    });
  }, [drag, dragging, count]);

  return (
    <View ref={area} collapsable={false} style={StyleSheet.absoluteFill}>
      <CellGrid
        ref={grid}
        scrollEnabled={!dragging}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => drag.scrolled(nativeEvent.contentOffset.y)}
        onContentSizeChange={(_, height) => {
          drag.contentHeight = height;
        }}
      >
        {dragging && Array.from({ length: count }, (_, index) => index).map((index) => <DropTile key={index} drag={drag} index={index} />)}
        {children(drag)}
        {dragging && <Pressable aria-hidden tabIndex={-1} onPress={() => drag.putDown()} style={StyleSheet.absoluteFill} />}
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
  return <Animated.View style={[styles.tile, { left, top, opacity: level, transform: [{ scale: between(level, 1, 1.12) }] }]} />;
}

const useStyles = themed((color) => ({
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
