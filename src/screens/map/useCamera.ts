import { useRef } from "react";
import { locate } from "@/common";
import { type MapHandle, PLACE_ZOOM } from "@/components/map";
import type { LngLat } from "@/records";

type Place = LngLat | undefined;

/** Moves the map to places, of which some take a while to be found. The place that was asked for last wins. */
export function useCamera() {
  const map = useRef<MapHandle>(null);
  const wishes = useRef(0);

  const goTo = async (place: Place | Promise<Place>, zoom = PLACE_ZOOM) => {
    if (!place) return;
    const wish = ++wishes.current;
    const center = await place;
    if (center && wish === wishes.current) await map.current?.moveCamera({ center, zoom });
  };
  const goToUser = () => goTo(locate());

  return {
    map,
    goTo,
    goToUser,
    /** The map begins where the user is, unless it was opened to show something else. */
    start: () => wishes.current === 0 && goToUser(),
  };
}
