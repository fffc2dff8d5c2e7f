import { useState } from "react";
import { store } from "@/store";

/** The farm that a screen was opened for. A notification may make another one the current farm while it is open. */
export function useOwnFarm(given?: string) {
  const [atOpening] = useState(() => store.getState().defaultFarm.id);
  return given ?? atOpening;
}
