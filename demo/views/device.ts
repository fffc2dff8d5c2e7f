import type { World } from "../world";
import { hasSensors, Series, sourcesOf } from "../world/collected";
import { type Device, isNode, numberOf, TYPE } from "../world/devices";
import { inTurn } from "../world/lists";
import { countyOf } from "../world/regions";
import type { User } from "../world/users";

const OPERATORS = ["中国移动", "中国电信", "中国联通"];

export function addressParts(device: Device) {
  const { province_name, city_name, county_name, town_name } = countyOf(device.region_id) ?? {};
  return { province_name, city_name, county_name, town_name };
}

/** What every view of a device begins with. */
export const deviceBasics = ({ device_id, device_type, version, name, status }: Device) => ({
  device_id,
  device_type,
  version,
  name,
  status,
});

/** A device as lists give it, without collected data. */
export function deviceRow(world: World, user: User, device: Device) {
  const { device_type, gps_x, gps_y, battery_level, rssi } = device;
  return {
    ...deviceBasics(device),
    gps_x,
    gps_y,
    battery_level,
    rssi,
    ...addressParts(device),
    owner: world.relation(user, device),
    network: isNode(device) ? "LoRa" : "4G",
    service_operator: isNode(device) ? "LoRa" : inTurn(OPERATORS, numberOf(device) - 1),
    ...(device_type === TYPE.controller && { temp: 26.5, hum: 48, config_update_time: device.config_update_time }),
  };
}

function sensorsLatest(world: World, device: Device, now: number) {
  return sourcesOf(world, device).map((source) => ({
    sensor_id: source.sensor_id,
    sensor_name: source.sensor_name,
    collect_data: new Series(world, source, now).latest(),
  }));
}

function nodesLatest(world: World, gateway: Device, now: number) {
  return world
    .devicesWhere((node) => node.gateway_id === gateway.device_id)
    .map((node) => {
      const { device_id, device_type, name } = node;
      return { device_id, device_type, name, data: sensorsLatest(world, node, now) };
    });
}

/** One record for a plain device, a list of sensors for one that has them, a list of nodes for a gateway. */
export function latestData(world: World, device: Device, now: number) {
  if (device.device_type === TYPE.gateway) return nodesLatest(world, device, now);
  const sensors = sensorsLatest(world, device, now);
  return hasSensors(device) ? sensors : sensors[0]?.collect_data;
}

/** `latest_collection_data` of list rows, where a gateway's nodes stand grouped by their type. */
export function latestDataInLists(world: World, device: Device, now: number) {
  if (device.device_type !== TYPE.gateway) return latestData(world, device, now);
  const nodes = nodesLatest(world, device, now);
  const ofType = (type: number) => nodes.filter((node) => node.device_type === type);
  return { [TYPE.batteryNode]: ofType(TYPE.batteryNode), [TYPE.poweredNode]: ofType(TYPE.poweredNode) };
}

/** The short card of a device. */
export function deviceBrief(world: World, user: User, device: Device, now: number) {
  const latest = world.mayRead(user, device) ? sensorsLatest(world, device, now)[0]?.collect_data : undefined;
  return {
    name: device.name,
    status: device.status,
    image_path: latest?.[11],
    collect_time: latest?.[0],
    ...addressParts(device),
    owner: world.relation(user, device),
  };
}
