import { DEVICE_TYPE_NAMES } from "../dictionaries";
import type { Point } from "../geo";
import { inTurn, round } from "../lists";
import type { Setting } from "../setting";
import { DAY, HOUR } from "../time";

export const TYPE = {
  monitor: 1,
  panorama: 2,
  soil: 3,
  gateway: 4,
  batteryNode: 5,
  poweredNode: 6,
  wind: 9,
  cropCamera: 10,
  cameraUnit: 11,
  video: 12,
  pestLamp: 13,
  station: 14,
  controller: 15,
} as const;

export interface Device {
  device_id: string;
  device_type: number;
  version: number;
  name: string | null;
  /** "online", "offline" or "unused". */
  status: string;
  /** Null in stock and under test. */
  owner_id: string | null;
  authorised: string[];
  /** When those were authorised who came after the reset, by their ids. */
  authorised_at?: Record<string, number>;
  followers: string[];
  liked_by: string[];
  farm_id: string | null;
  land_id: string | null;
  gateway_id: string | null;
  /** Longitude and latitude in WGS-84. */
  gps_x: number | null;
  gps_y: number | null;
  /** The county that gives the address parts. */
  region_id: string | null;
  /** 1 when everybody may see its data, as far back as `open_range` says. */
  open_status: number;
  open_range: number;
  config_status: number;
  config_update_time?: number;
  battery_level: number;
  rssi?: number;
  /** 0 shipped, 1 under test, 2 faulty. */
  platform_status: number;
  /** The day of shipping and the warranty in years, once an administrator has set them. */
  start_qa_time?: number | null;
  qa_time_period?: number | null;
  /** The JSON text of the photos of its place. */
  environment_location_image?: string;
  create_at: number;
}

/** The world, as far as its devices. */
export interface WithDevices extends Setting {
  device(id: string): Device;
  devicesWhere(test: (device: Device) => boolean): Device[];
}

export const deviceId = (type: number, n: number) => `D${String(type).padStart(2, "0")}${String(n).padStart(4, "0")}`;

export const numberOf = (device: Device) => Number(device.device_id.slice(3));

export const isNode = ({ device_type }: Device) => device_type === TYPE.batteryNode || device_type === TYPE.poweredNode;

export const positionOf = ({ lat, lon }: Point) => ({ gps_x: round(lon, 6), gps_y: round(lat, 6) });

/** Percent or volts, as the type reports it; the nodes run through all levels and both borders. */
function batteryOf(type: number, n: number) {
  const share = 1 - ((n - 1) % 11) / 10;
  switch (type) {
    case TYPE.batteryNode:
      return round(5.5 + 1.2 * share, 2);
    case TYPE.poweredNode:
      return round(3.5 + 0.7 * share, 2);
    case TYPE.panorama:
    case TYPE.gateway:
    case TYPE.cameraUnit:
      return round(6.6 + 1.7 * share, 2);
    case TYPE.pestLamp:
      return n % 101;
    default:
      return 100 - 3 * ((n - 1) % 33);
  }
}

function signalOf(type: number, n: number) {
  if (type === TYPE.gateway) return inTurn([31, 0, 1, 2, 30, 24], n - 1);
  if (type === TYPE.batteryNode || type === TYPE.poweredNode) return inTurn([-30, -31, -50, -51, -80, -81, -28], n - 1);
  return inTurn([-62, -70, -71, -80, -81, -90, -91, -100, -101], n - 1);
}

/** The nth device of a type as it leaves the factory, changed by `fields`. */
export function newDevice(world: Setting, type: number, n: number, fields: Partial<Device>): Device {
  return {
    device_id: deviceId(type, n),
    device_type: type,
    version: 1,
    name: `${DEVICE_TYPE_NAMES.get(type)}${n}`,
    status: "online",
    owner_id: null,
    authorised: [],
    followers: [],
    liked_by: [],
    farm_id: null,
    land_id: null,
    gateway_id: null,
    gps_x: null,
    gps_y: null,
    region_id: null,
    open_status: 0,
    open_range: 0,
    config_status: 2,
    config_update_time: world.seededAt - 3 * DAY,
    battery_level: batteryOf(type, n),
    rssi: signalOf(type, n),
    platform_status: 0,
    create_at: world.seededAt - 500 * DAY + (n % 100) * DAY + type * HOUR,
    ...fields,
  };
}
