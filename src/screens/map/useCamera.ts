import { useRef } from "react";
import { findPlace, locate } from "@/common";
import { type MapHandle, PLACE_ZOOM } from "@/components/map";
import type { LngLat } from "@/records";

type Place = LngLat | undefined;

interface SearchOptions {
  zoom?: number;
  /** Gets the geocoder's reason. */
  onNotFound?: (text?: string) => void;
}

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

  const goToAddress = (address: string, { zoom, onNotFound }: SearchOptions) => {
    const finding = findPlace(address).then(({ data, msg }) => {
      if (!data) onNotFound?.(msg);
      return data;
    });
    return goTo(finding, zoom);
  };

  return {
    map,
    goTo,
    goToUser,
    goToAddress,
    /** The map begins where the user is, unless it was opened to show something else. No alert covers `hint`. */
    start: (hint?: Promise<unknown>) => wishes.current === 0 && goTo(locate(hint)),
    /** Drops a place that is still on its way: the user has begun to work with this view. */
    stay: () => void wishes.current++,
  };
}
