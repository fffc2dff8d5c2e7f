import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { windowWidth } from "@/common/layout";
import { useLatest } from "@/common/useLatest";

export const CELL_WIDTH = windowWidth / 7;

/** The offset at which a cell stands in the middle of the seven in sight. */
const centredOn = (cell: number) => ({ x: Math.max(0, (cell - 4) * CELL_WIDTH) });

/** For a strip of days or months, counted from 1: it slides to the chosen one after it has appeared, and by `centre`. */
export function useStrip(chosen: number) {
  const ref = useRef<ScrollView>(null);
  const latest = useLatest(chosen);

  useEffect(() => {
    // Not before the screen has slid in.
    const timer = setTimeout(() => ref.current?.scrollTo(centredOn(latest.current)), 500);
    return () => clearTimeout(timer);
  }, [latest]);

  return { ref, centre: (cell: number) => ref.current?.scrollTo(centredOn(cell)) };
}
