import { useEffect, useSyncExternalStore } from "react";
import { isLandscape, lockOrientation, type Orientation, onTurn } from "@/platform/orientation";
import { useIsCovered } from "./navigation/useReturn";

/** The newest counts. A screen lets go only after the next has taken hold, so none may simply lock to portrait. */
const holds = new Set<{ orientation: Orientation }>();

const turn = () => lockOrientation([...holds].at(-1)?.orientation ?? "portrait");

/** Keeps the phone in this orientation while the screen is in sight; all other screens stand upright. */
export function useOrientation(orientation: Orientation): void {
  const covered = useIsCovered();
  useEffect(() => {
    if (covered) return;
    const hold = { orientation };
    holds.add(hold);
    turn();
    return () => {
      holds.delete(hold);
      turn();
    };
  }, [orientation, covered]);
}

/** Whether the phone is turned on its side. */
export const useIsLandscape = () => useSyncExternalStore(onTurn, isLandscape);
