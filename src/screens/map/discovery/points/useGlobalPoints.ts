import { type RefObject, useEffect, useState } from "react";
import { useAppEvent } from "@/common";
import type { MapHandle } from "@/components/map";
import { onBackground } from "@/platform/appState";
import { currentUserId } from "@/store";
import { GlobalPoints } from "./GlobalPoints";

export const GLOBAL_LAYER = "globalSymbolLayer";

/** The points around the viewer, stored when the map closes and whenever the app leaves the foreground. */
export function useGlobalPoints(map: RefObject<MapHandle | null>): GlobalPoints {
  const [points] = useState(() => {
    // Read once: the last write comes after a sign-out, when the state no longer names the user.
    const userID = String(currentUserId());
    return new GlobalPoints(
      userID,
      async () => (await map.current?.visible([GLOBAL_LAYER]))?.map(({ key }) => key) ?? [],
    );
  });

  useAppEvent("reset_discovery_map", () => points.reset());
  useAppEvent("connectionRestored", () => points.resume());

  useEffect(() => {
    const stopListening = onBackground(() => void points.store());
    return () => {
      stopListening();
      void points.close();
    };
  }, [points]);

  return points;
}
