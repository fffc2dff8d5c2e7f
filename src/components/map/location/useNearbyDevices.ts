import { useMemo, useRef, useState } from "react";
import { useAppEvent } from "@/common/events";
import { toPoint } from "@/common/geo/points";
import { devicesAround } from "@/common/geo/pointsAround";
import { useInFlight } from "@/common/loading/useInFlight";
import { rowsOf } from "@/common/utils/values";
import type { MapFeature, MapRegion } from "@/platform/map/types";
import { deviceMarker, markerPart } from "../markers";
import { collectionOf } from "../parts";

/** The other devices of all views that were looked at. They only ever grow; a failed request adds none for now. */
export function useNearbyDevices(visible: boolean, targetID?: string) {
  const [markers, setMarkers] = useState<MapFeature[]>([]);
  const known = useRef(new Set([String(targetID)]));
  const missed = useRef<MapRegion>(undefined);
  const data = useMemo(() => collectionOf(markers), [markers]);

  const [update] = useInFlight(async (region: MapRegion) => {
    const answer = await devicesAround(region);
    missed.current = answer.code === 200 ? undefined : region;
    const added = rowsOf(answer.data).flatMap((device) => {
      const id = String(device.device_id);
      const at = toPoint(device.gps_x, device.gps_y);
      if (!at || known.current.has(id)) return [];
      known.current.add(id);
      return [deviceMarker(device, at)];
    });
    if (added.length > 0) setMarkers((drawn) => [...drawn, ...added]);
  });
  useAppEvent("connectionRestored", () => visible && missed.current && update(missed.current));

  return { part: markerPart({ source: "nearbySource", layer: "nearbyLayer", data, visible }), update };
}
