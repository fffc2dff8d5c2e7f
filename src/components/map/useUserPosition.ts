import { useEffect, useMemo } from "react";
import { lastPosition } from "@/common/geo/location";
import { toPoint } from "@/common/geo/points";
import { standpointOf } from "@/common/geo/standpoint";
import { useObservable } from "@/common/observable";
import { watchPosition } from "@/platform/location";
import { markerPart } from "./markers";
import { collectionOf, type MapPart, pointFeature } from "./parts";

/** The dot at the phone's position. It follows the phone only while `following`, and never asks for the permission. */
export function useUserPosition(visible: boolean, following: boolean): MapPart {
  const position = useObservable(lastPosition);
  const isKnown = position !== undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a first position means that the permission has just been given
  useEffect(() => {
    if (visible && following) return watchPosition((moved) => lastPosition.set(standpointOf(moved)));
  }, [visible, following, isKnown]);

  const data = useMemo(() => {
    const at = toPoint(position?.longitude, position?.latitude);
    return collectionOf(at ? [pointFeature(at, { key: "user", icon: "CurLocation" })] : []);
  }, [position]);

  return markerPart({ source: "userSource", layer: "custom-user-symbol", data, visible });
}
