import { useEffect, useRef, useState } from "react";
import { useObservable } from "@/common/observable";
import type { LngLat } from "@/records";
import type { LocationMapHandle } from "./LocationMap";
import { type Place, Placement, type PlacementOptions } from "./Placement";

/** A `Placement` for the life of a screen: its present place, and in `map` the props that tie a `LocationMap` to it. */
export function usePlacement(start: Place, options: PlacementOptions = {}) {
  const ref = useRef<LocationMapHandle>(null);
  const [placement] = useState(() => new Placement(start, (position) => ref.current?.moveTo(position), options));
  const { location, address } = useObservable(placement.place);

  useEffect(() => {
    placement.start();
    return () => placement.stop();
  }, [placement]);

  const map = {
    ref,
    location,
    onLocationChanged: (position: LngLat) => placement.choose(position),
    onUserMove: () => placement.dropWishes(),
  };
  return { placement, location, address, map };
}
