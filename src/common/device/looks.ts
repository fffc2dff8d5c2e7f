import { ImageAssets, type MapMarkerIcons, type PictureKey, type PictureSource, ProductPhotos } from "@/assets";
import * as Device from "../constants/devices";

/** The `version` of a device: 2 for the newer gateway. */
type Version = number | null;
type MarkerKey = keyof typeof MapMarkerIcons;

/** The entry of a version; the first one serves every version without its own. */
function ofVersion<Entry>(entries: readonly Entry[] | undefined, version?: Version): Entry | undefined {
  return entries?.[(version ?? 1) - 1] ?? entries?.[0];
}

/** The key of a device type's icon; null for a type without one. */
export function getDeviceIcon(deviceType: number, version?: Version): PictureKey | null {
  return ofVersion(Device.DEVICE_ICON[deviceType], version) ?? null;
}

/** The colour of a device type. */
export function getDeviceTheme(deviceType: number, version?: Version): string {
  return ofVersion(Device.DEVICE_THEME[deviceType], version) ?? Device.DEFAULT_DEVICE_THEME;
}

const MARKERS: Record<number, { online: MarkerKey[]; offline: MarkerKey }> = {
  [Device.RX1]: { online: ["Rx1"], offline: "Rx1Offline" },
  [Device.GATEWAY]: { online: ["Gateway", "Gateway2"], offline: "GatewayOffline" },
  [Device.BATTERY_NODE]: { online: ["BatteryNode"], offline: "NodeOffline" },
  [Device.POWERED_NODE]: { online: ["PowerNode"], offline: "NodeOffline" },
  [Device.KV2]: { online: ["Kv2"], offline: "Kv2Offline" },
  [Device.PW1]: { online: ["PW1"], offline: "PW1Offline" },
  [Device.Z1]: { online: ["Z1"], offline: "Z1Offline" },
  [Device.TV]: { online: ["Tovin"], offline: "TovinOffline" },
  [Device.SNARE4]: { online: ["Snare4"], offline: "Snare4Offline" },
  [Device.VESK]: { online: ["Vesk"], offline: "VeskOffline" },
  [Device.CONTROLLER]: { online: ["C"], offline: "COffline" },
};

/** The key of a device's map marker in `MapMarkerIcons`. */
export function getDeviceIcon2(deviceType: number, version?: Version, online = true): MarkerKey {
  const markers = MARKERS[deviceType];
  return online ? (ofVersion(markers?.online, version) ?? "Snare") : (markers?.offline ?? "SnareOffline");
}

type Gradient = { color1: string; color2: string };

const fromTheme = (deviceType: number, color2: string, version?: Version) => ({
  color1: getDeviceTheme(deviceType, version),
  color2,
});
const toTheme = (color1: string, deviceType: number) => ({ color1, color2: getDeviceTheme(deviceType) });

const DEFAULT_GRADIENT = fromTheme(Device.KV1, "#574598");
const NODE_GRADIENT = toTheme("#00E19F", Device.BATTERY_NODE);
const GRADIENTS: Record<number, Gradient[]> = {
  [Device.RX1]: [fromTheme(Device.RX1, "#1656A5")],
  [Device.GATEWAY]: [toTheme("#C4F236", Device.GATEWAY), fromTheme(Device.GATEWAY, "#F18C1F", 2)],
  [Device.BATTERY_NODE]: [NODE_GRADIENT],
  [Device.POWERED_NODE]: [NODE_GRADIENT],
  [Device.KV2]: [toTheme("#29CAE2", Device.KV2)],
  [Device.PW1]: [toTheme("#9C3BFF", Device.PW1)],
  [Device.Z1]: [{ color1: "#E0E62E", color2: "#E2C10C" }],
  [Device.TV]: [fromTheme(Device.TV, "#142870")],
  [Device.SNARE4]: [fromTheme(Device.SNARE4, "#172838")],
  [Device.VESK]: [{ color1: "#bcfffd", color2: "#21677e" }],
};

/** The light and the dark end of a device type's gradient. */
export function getDeviceGradientColor(deviceType: number, version?: Version): Gradient {
  return ofVersion(GRADIENTS[deviceType], version) ?? DEFAULT_GRADIENT;
}

const PHOTOS: Record<number, PictureSource> = {
  [Device.KV1]: ProductPhotos.Snare1,
  [Device.RX1]: ProductPhotos.Rx1,
  [Device.GATEWAY]: ProductPhotos.G,
  [Device.BATTERY_NODE]: ProductPhotos.Node,
  [Device.POWERED_NODE]: ProductPhotos.Node,
  [Device.KV2]: ProductPhotos.Snare2,
  [Device.PW1]: ProductPhotos.Snare3,
  [Device.Z1]: ProductPhotos.Z1,
  [Device.SNARE4]: ProductPhotos.Snare4,
  [Device.VESK]: ProductPhotos.Vesk,
};

/** The product photo of a device type as an image source; the empty picture when there is none. */
export function getProductPhoto(deviceType: number): PictureSource {
  return PHOTOS[deviceType] ?? ImageAssets.NULL;
}

/** Whether devices of this type take photos by themselves. */
export function isDeviceHasCamera(deviceType: number): boolean {
  return [Device.RX1, Device.KV1, Device.PW1].includes(deviceType);
}
