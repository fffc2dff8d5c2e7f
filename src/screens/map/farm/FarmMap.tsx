import { useMemo } from "react";
import { toPoint } from "@/common";
import {
  collectionOf,
  deviceMarker,
  FarmLandsMap,
  type FarmLandsMapProps,
  type FeatureProperties,
  farmMarker,
  markerPart,
} from "@/components/map";
import type { FarmDevicePointRecord, FarmRecord, LngLat } from "@/records";
import { selectedLabel } from "../controls";

/** One of the things on a farm's map. */
export type FarmFeature =
  { kind: "farm" } | { kind: "device"; device: FarmDevicePointRecord } | { kind: "land"; id: string };

interface FarmMapProps extends Omit<FarmLandsMapProps, "selectedId" | "above" | "onLandPress"> {
  farm?: FarmRecord;
  /** The same list as long as nothing has changed. */
  devices: readonly FarmDevicePointRecord[];
  selected?: FarmFeature;
  /** Where a new farm is about to be created. */
  pin?: LngLat;
  onFeaturePress: (feature: FarmFeature) => void;
}

function markersOfFarm(farm: FarmRecord | undefined, selected = false) {
  const at = toPoint(farm?.gpsx, farm?.gpsy);
  return farm && at ? [farmMarker(farm.id, at, { name: farm.farm_name, selected })] : [];
}

function markersOfDevice(device: FarmDevicePointRecord, selected = false) {
  const at = toPoint(device.gpsx, device.gpsy);
  return at ? [deviceMarker(device, at, { name: device.name, selected })] : [];
}

/** The map of a farm's lands, with the farm's own point and its devices above them. */
export function FarmMap({ farm, devices, selected, pin, onFeaturePress, ...lands }: FarmMapProps) {
  const deviceMarkers = useMemo(() => collectionOf(devices.flatMap((device) => markersOfDevice(device))), [devices]);
  const farmMarkers = useMemo(() => collectionOf(markersOfFarm(farm)), [farm]);
  const selection = useMemo(() => {
    if (selected?.kind === "device") return collectionOf(markersOfDevice(selected.device, true));
    return collectionOf(selected?.kind === "farm" ? markersOfFarm(farm, true) : []);
  }, [selected, farm]);
  const pinned = useMemo(() => collectionOf(pin ? [farmMarker("new", pin)] : []), [pin]);

  const onPress = ({ type, id }: FeatureProperties) => {
    if (type === "farm") return onFeaturePress({ kind: "farm" });
    const device = devices.find(({ device_id }) => String(device_id) === String(id));
    if (device) onFeaturePress({ kind: "device", device });
  };

  const visible = !lands.drawing.active;
  return (
    <FarmLandsMap
      {...lands}
      selectedId={selected?.kind === "land" ? selected.id : undefined}
      onLandPress={(land) => onFeaturePress({ kind: "land", id: land.land_parcel_id })}
      above={[
        markerPart({
          source: "featuresSource",
          layer: "featuresLayer",
          data: deviceMarkers,
          // Smaller from afar, or the devices of a large farm would hide its lands and their warnings.
          size: ["interpolate", ["linear"], ["zoom"], 15, 0.28, 17, 0.5],
          visible,
          onPress,
        }),
        // A layer of its own, so that no device covers the way to the farm's card.
        markerPart({ source: "farmSource", layer: "farmLayer", data: farmMarkers, visible, onPress }),
        markerPart({ source: "farmEditSource", layer: "farmEditLayer", data: pinned }),
        markerPart({
          source: "selectedSource",
          layer: "selectedSymbolLayer",
          data: selection,
          visible,
          onPress,
          label: selectedLabel,
        }),
      ]}
    />
  );
}
