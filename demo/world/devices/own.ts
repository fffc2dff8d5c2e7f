import { HOME, type WithFarms } from "../farms";
import { moved } from "../geo";
import { FIELD_STEP, fieldMiddle, landId } from "../lands";
import { range, userIds } from "../lists";
import { MAIN_USER } from "../users";
import { type Device, deviceId, newDevice, positionOf, TYPE } from "./device";

const COUNTS = [
  [TYPE.monitor, 30],
  [TYPE.panorama, 3],
  [TYPE.soil, 1],
  [TYPE.gateway, 6],
  [TYPE.batteryNode, 51],
  [TYPE.poweredNode, 60],
  [TYPE.wind, 8],
  [TYPE.cropCamera, 3],
  [TYPE.cameraUnit, 4],
  [TYPE.video, 3],
  [TYPE.pestLamp, 45],
  [TYPE.station, 3],
  [TYPE.controller, 3],
] as const;

const SPECIAL: Record<string, Partial<Device>> = {
  D010001: {
    name: "示范棚监测仪",
    authorised: ["10", "11"],
    followers: userIds(14, 58),
    liked_by: userIds(14, 25),
    open_status: 1,
  },
  D010005: { name: null, region_id: null, status: "unused" },
  D010006: { gps_x: null, gps_y: null },
  D010009: { name: "东棚监测点" },
  D010010: { name: "西棚监测点" },
  D040001: { version: 2 },
  D040003: { version: 2 },
  D040005: { version: 2 },
  D040006: { version: 2 },
  D050001: { name: "示范棚节点" },
  D060002: { version: 2 },
  D060005: { version: 2 },
  D060053: { version: 2 },
  D060055: { status: "offline" },
  D130001: { name: "示范棚虫情灯" },
  D150002: { config_status: 0, config_update_time: undefined },
};

function gatewayOf(type: number, n: number) {
  if (type === TYPE.batteryNode) return deviceId(TYPE.gateway, n <= 45 ? 1 : n <= 50 ? 4 : 5);
  if (type === TYPE.poweredNode) return deviceId(TYPE.gateway, n <= 2 ? 1 : n <= 5 ? 5 : 6);
  return null;
}

/** The number of the field of F1 that a device is bound to. */
function fieldOf(type: number, n: number) {
  if (type === TYPE.monitor && n <= 25) return 1;
  return type === TYPE.batteryNode && n >= 2 && n <= 30 ? n : undefined;
}

function placeOf(world: WithFarms, type: number, n: number): Partial<Device> {
  const field = fieldOf(type, n);
  const inFarm = !((type === TYPE.wind && n > 3) || (type === TYPE.pestLamp && n > 5));
  const middle = field ? fieldMiddle(world.farm("F1"), field) : HOME;
  const spread = FIELD_STEP * (field ? 0.75 : inFarm ? 7.5 : 90);
  const aside = (axis: string) => (world.chance(deviceId(type, n), axis) - 0.5) * spread;
  return {
    ...positionOf(moved(middle, aside("x"), aside("y"))),
    region_id: world.farm("F1").region_id,
    farm_id: inFarm ? "F1" : null,
    land_id: field ? landId("F1", field) : null,
  };
}

/** The first device of each type has photos of its place and a warranty. */
const paperwork = (world: WithFarms, type: number): Partial<Device> => ({
  environment_location_image: JSON.stringify([1, 2].map((n) => world.media(`place-${type}-${n}.jpg`))),
  start_qa_time: world.day(-480),
  qa_time_period: 2,
});

/** The 220 devices of the main account. */
export function ownDevices(world: WithFarms): Device[] {
  return COUNTS.flatMap(([type, count]) =>
    range(1, count).map((n) =>
      newDevice(world, type, n, {
        owner_id: MAIN_USER,
        status: n === 2 ? "offline" : n === 3 ? "unused" : "online",
        gateway_id: gatewayOf(type, n),
        ...placeOf(world, type, n),
        ...(n === 1 && paperwork(world, type)),
        ...structuredClone(SPECIAL[deviceId(type, n)]),
      }),
    ),
  );
}
