import { MapMarkerIcons } from "@/assets";
import { getDeviceIcon2 } from "@/common/device/looks";
import type { FeatureProperties, MapFeature, MapFeatures, MapFilter, MapLayer, MapPicture } from "@/platform/map/types";
import type { LngLat } from "@/records";
import { type MapPart, pointFeature, shownIf } from "./parts";

export type MarkerKey = keyof typeof MapMarkerIcons;

/** All are drawn at three pixels a point. */
export const markerPictures = Object.fromEntries(
  Object.entries(MapMarkerIcons).map(([key, source]): [string, MapPicture] => [key, { source, scale: 3 }]),
);

/** The marker of a device: grey unless its status is "online", and larger when it is selected. */
export function getDeviceIcon(type: number, version?: number | null, status?: string | null, selected = false) {
  const key = getDeviceIcon2(type, version, status === "online");
  return (selected ? `${key}Sel` : key) as MarkerKey;
}

/** The marker of a farm or a kind of device that is being placed, whatever its status. */
export const getIconSymbol = (type: "farm" | number, version?: number | null): MarkerKey =>
  type === "farm" ? "Farm" : getDeviceIcon2(type, version);

interface MarkedDevice {
  device_id: string;
  device_type: number;
  version?: number | null;
  status?: string | null;
}

interface MarkerOptions {
  /** What a screen reader says; the id serves when there is none. */
  name?: string | null;
  /** The viewer's relation, for filters. */
  owner?: number;
  selected?: boolean;
}

/** The point of a device, with the properties `type` "device", `id`, `icon`, `iconType`, `name` and `owner`. */
export function deviceMarker(
  device: MarkedDevice,
  at: LngLat,
  { selected, name, owner }: MarkerOptions = {},
): MapFeature {
  const { device_id: id, device_type: iconType, version, status } = device;
  const icon = getDeviceIcon(iconType, version, status, selected);
  return pointFeature(at, { key: `device:${id}`, type: "device", id, icon, iconType, name, owner });
}

/** The point of a farm, with the properties of a device's point; `type` and `iconType` are "farm". */
export function farmMarker(id: string, at: LngLat, { selected, name, owner }: MarkerOptions = {}): MapFeature {
  const icon = selected ? "FarmSel" : "Farm";
  return pointFeature(at, { key: `farm:${id}`, type: "farm", id, icon, iconType: "farm", name, owner });
}

const markerLabel = ({ type, name, id }: FeatureProperties) => `${type === "farm" ? "农场" : "设备"} ${name || id}`;

type SymbolLayout = NonNullable<Extract<MapLayer, { type: "symbol" }>["layout"]>;

interface MarkerPartOptions {
  source: string;
  layer: string;
  /** Points whose `icon` is a marker key. */
  data: MapFeatures;
  visible?: boolean;
  filter?: MapFilter;
  /** A factor, or an expression for one. */
  size?: SymbolLayout["icon-size"];
  onPress?: (marker: FeatureProperties) => void;
  /** What a screen reader says; by default "农场 <name>" or "设备 <name>". */
  label?: (marker: FeatureProperties) => string;
}

/** A layer of markers in which none hides another. */
export function markerPart(options: MarkerPartOptions): MapPart {
  const { source, layer, data, visible = true, filter, size = 0.5, onPress, label = markerLabel } = options;
  const layout: SymbolLayout = {
    "icon-image": ["get", "icon"],
    "icon-size": size,
    "icon-allow-overlap": true,
    // Spares the engine the search for collisions among thousands of points.
    "icon-ignore-placement": true,
    ...shownIf(visible),
  };
  return {
    sources: [{ id: source, data, hitBox: 20, onPress, label }],
    layers: [{ id: layer, type: "symbol", source, layout, ...(filter !== undefined && { filter }) }],
  };
}
