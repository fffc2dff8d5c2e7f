import { useMemo, useRef, useState } from "react";
import { useAppEvent } from "@/common/events";
import { toPoint } from "@/common/geo/points";
import { devicesAround } from "@/common/geo/pointsAround";
import { useInFlight } from "@/common/loading/useInFlight";
import { rowsOf } from "@/common/utils/values";
import type { MapFeature, MapRegion } from "@/platform/map/types";
import type { DevicePointRecord } from "@/records";
import { deviceMarker, markerPart } from "../markers";
import { collectionOf } from "../parts";

/** The other devices of all views that were looked at. They only ever grow; a failed request adds none for now. */
export function useNearbyDevices(visible: boolean, targetID?: string) {
  const [markers, setMarkers] = useState<MapFeature[]>([]);
  const known = useRef(new Set([String(targetID)]));
  /** The view that the user has come to, until its devices are here. */
  const wanted = useRef<MapRegion>(undefined);
  const data = useMemo(() => collectionOf(markers), [markers]);

  const add = (devices: DevicePointRecord[]) => {
    const added = devices.flatMap((device) => {
      const id = String(device.device_id);
      const at = toPoint(device.gps_x, device.gps_y);
      if (!at || known.current.has(id)) return [];
      known.current.add(id);
      return [deviceMarker(device, at)];
    });
    if (added.length > 0) setMarkers((drawn) => [...drawn, ...added]);
  };

  // One request at a time: of the views that were passed while an answer travelled, only the newest is asked for.
  const [catchUp] = useInFlight(async () => {
    let asked: MapRegion | undefined;
    while (wanted.current && wanted.current !== asked) {
      asked = wanted.current;
      const answer = await devicesAround(asked);
      if (answer.code === 200 && wanted.current === asked) wanted.current = undefined;
      add(rowsOf(answer.data));
    }
  });
  useAppEvent("connectionRestored", () => visible && catchUp());

  const update = (region: MapRegion) => {
    wanted.current = region;
    return catchUp();
  };

  return { part: markerPart({ source: "nearbySource", layer: "nearbyLayer", data, visible }), update };
}
