import { useState } from "react";
import type { FarmFeature } from "./FarmMap";

interface Focus {
  /** Highlighted on the map; it stays so when its card is closed. */
  marked?: FarmFeature;
  /** The feature whose card is open. */
  shown?: FarmFeature;
  /** Counts the presses. */
  turn: number;
}

/** What the user has picked on the farm's map. */
export function useFarmFocus() {
  const [focus, setFocus] = useState<Focus>({ turn: 0 });
  return {
    ...focus,
    pick: (feature: FarmFeature) => setFocus(({ turn }) => ({ marked: feature, shown: feature, turn: turn + 1 })),
    closeCard: () => setFocus((before) => ({ ...before, shown: undefined })),
    unmark: () => setFocus((before) => ({ ...before, marked: undefined })),
  };
}

export type FarmFocus = ReturnType<typeof useFarmFocus>;
