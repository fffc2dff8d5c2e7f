import type { World } from "../world";
import { type Device, numberOf, TYPE } from "../world/devices";
import { round } from "../world/lists";
import { MINUTE } from "../world/time";
import type { User } from "../world/users";
import { deviceRow } from "./device";

const ON_MAINS: number[] = [TYPE.video, TYPE.station, TYPE.controller];
const WITHOUT_PANEL: number[] = [...ON_MAINS, TYPE.poweredNode];

/** Those with a solar panel run through all four states of charging. */
function solarOf(world: World, device: Device) {
  if (WITHOUT_PANEL.includes(device.device_type)) return undefined;
  return {
    recharge_status: (numberOf(device) - 1) % 4,
    photovoltaic_voltage: round(11 + 3 * world.chance(device.device_id, "panel"), 1),
  };
}

/** The full description of a device. */
export function deviceProperty(world: World, user: User, device: Device) {
  const { device_id, device_type, version, config_status, gateway_id, environment_location_image } = device;
  const { platform_status, start_qa_time, qa_time_period } = device;
  return {
    ...deviceRow(world, user, device),
    ...solarOf(world, device),
    ...(ON_MAINS.includes(device_type) && { battery_level: undefined }),
    config_status,
    main_board_temp: round(28 + 10 * world.chance(device_id, "board"), 1),
    software_version: device.status === "unused" ? "" : `${version}.4.${numberOf(device) % 10}`,
    model_id: `KM-${device_type}0${version}`,
    sn: `SN24${device_id.slice(1)}`,
    gateway_id,
    qrcode_path: world.media(`qr/${device_id}.png`),
    environment_location_image,
    location_longitude: device.gps_x,
    location_latitude: device.gps_y,
    platform_status,
    start_qa_time,
    qa_time_period,
  };
}

/** Holds a key that the app doesn't know, in an order unlike any table of its. */
export function deviceHealth(world: World, device: Device, now: number) {
  const silent = Number(device.status !== "online");
  const solar = solarOf(world, device);
  return {
    data_status: silent,
    config_status: device.config_status,
    rssi: Number(silent || numberOf(device) % 5 === 0),
    location_status: Number(device.gps_x === null),
    battery_level: Number(solar?.recharge_status === 2),
    recharge_status: solar?.recharge_status,
    photovoltaic_voltage_update_time: solar && now - (now % (10 * MINUTE)),
    main_board_temp: 0,
  };
}
