import { nearHome, pointOfFarm, type WithFarms } from "../farms";
import { moved } from "../geo";
import { inTurn, range, tableOf } from "../lists";
import { nearestCounty } from "../regions";
import { MAIN_USER, NEIGHBOUR } from "../users";
import { type Device, deviceId, newDevice, positionOf, TYPE } from "./device";
import { ownDevices } from "./own";

export * from "./device";

function neighboursDevices(world: WithFarms) {
  const onFarm = (farmId: string, type: number, n: number, fields: Partial<Device>) => {
    const farm = world.farm(farmId);
    const aside = (axis: string) => (world.chance(deviceId(type, n), axis) - 0.5) * 400;
    const position = positionOf(moved(pointOfFarm(farm), aside("x"), aside("y")));
    return newDevice(world, type, n, {
      owner_id: NEIGHBOUR,
      farm_id: farmId,
      region_id: farm.region_id,
      ...position,
      ...fields,
    });
  };
  const followed = (open_range: number) => ({ followers: [MAIN_USER], open_status: 1, open_range });
  return [
    ...range(1001, 1040).map((n) => onFarm("F5", TYPE.monitor, n, { authorised: [MAIN_USER] })),
    ...range(1101, 1128).map((n) => onFarm("F6", TYPE.monitor, n, followed((n - 1101) % 4))),
    onFarm("F6", TYPE.controller, 1101, followed(0)),
    ...[1, 2, 0].map((open_range, index) => onFarm("F6", TYPE.monitor, 1201 + index, { open_status: 1, open_range })),
  ];
}

function factoryDevices(world: WithFarms) {
  const tested = [TYPE.monitor, TYPE.batteryNode, TYPE.pestLamp];
  const stocked = [TYPE.batteryNode, TYPE.monitor, TYPE.cameraUnit, TYPE.video];
  const unused = { status: "unused", config_status: 0 };
  return [
    ...range(5001, 5120).map((n) => newDevice(world, inTurn(tested, n), n, { platform_status: 1 })),
    newDevice(world, TYPE.gateway, 9001, { ...unused, version: 2 }),
    newDevice(world, TYPE.gateway, 9002, unused),
    ...stocked.map((type) => newDevice(world, type, 9001, unused)),
  ];
}

/** 2 500 public map points, and devices without position that bring the main account to 10 000. */
function crowd(world: WithFarms) {
  const mapPoints = range(2001, 4500).map((n) => {
    const point = nearHome(world, `D${n}`);
    const { region_id } = nearestCounty(point);
    return newDevice(world, TYPE.monitor, n, { owner_id: NEIGHBOUR, open_status: 1, region_id, ...positionOf(point) });
  });
  const unplaced = [TYPE.wind, TYPE.cropCamera, TYPE.video, TYPE.pestLamp].flatMap((type) =>
    range(2001, 4445).map((n) => newDevice(world, type, n, { owner_id: MAIN_USER })),
  );
  return [...mapPoints, ...unplaced];
}

export function seedDevices(world: WithFarms): Map<string, Device> {
  const devices = [
    ...ownDevices(world),
    ...neighboursDevices(world),
    ...factoryDevices(world),
    ...(world.large ? crowd(world) : []),
  ];
  return tableOf(devices, (device) => device.device_id);
}
