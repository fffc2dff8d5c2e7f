import { space } from "@/common";
import { CELL_HEIGHT, CELL_WIDTH } from "./cells/cell";

export type Point = { x: number; y: number };

const COLUMNS = 3;

/** Lays cells out where `placeOf` expects them. */
export const GRID_LAYOUT = {
  flexDirection: "row",
  flexWrap: "wrap",
  columnGap: space.l,
  paddingHorizontal: space.l,
  paddingTop: space.xl,
} as const;

/** The top left corner of a cell within the grid. */
export const placeOf = (index: number): Point => ({
  x: space.l + (index % COLUMNS) * (CELL_WIDTH + space.l),
  y: space.xl + Math.floor(index / COLUMNS) * CELL_HEIGHT,
});

/** Which of `count` cards lies at a point of the grid; -1 in the gaps, on the names and outside. */
export function tileAt({ x, y }: Point, count: number): number {
  const covers = (start: number, value: number) => value >= start && value <= start + CELL_WIDTH;
  return Array.from({ length: count }, (_, index) => placeOf(index)).findIndex(
    (place) => covers(place.x, x) && covers(place.y, y),
  );
}
