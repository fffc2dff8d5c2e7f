import { deviceId, TYPE, type WithDevices } from "./devices";
import { inTurn, range, round, tableOf } from "./lists";
import { hash } from "./random";
import { drift } from "./samples";
import { DAY, HOUR, MINUTE } from "./time";
import { MAIN_USER } from "./users";

export interface Layer {
  id: string;
  layer_name: string;
  order_value: number;
  device_list: { device_id: string; device_type: number; device_name: string }[];
}

/** A finished run. Like all times of baking, its ends are milliseconds. */
interface Run {
  id: string;
  start_drying_time: number;
  stop_drying_time: number;
  starter_id: string;
  stopper_id: string;
  history_data: string;
}

export interface Barn {
  id: string;
  farm_id: string;
  room_name: string;
  room_desc: string;
  creator_id: string;
  create_at: number;
  layer_list: Layer[];
  baking?: Pick<Run, "start_drying_time" | "starter_id">;
  /** Newest first. */
  runs: Run[];
}

const LAYER_NAMES = ["上层设备", "中层设备", "下层设备"];
const NAMES = ["一号烤房", "二号烤房", "三号烤房", "四号烤房", "五号烤房"];
const BAKING_HOURS = [10, 100, 160];

/** The curing schedule: by data type, the value at each of these hours, with straight lines between them. */
const SCHEDULE_HOURS = [0, 8, 30, 40, 66, 90, 104, 130, 148, 166, 188];
const DRY_BULB = [27, 38, 38, 42, 42, 47, 47, 54, 54, 68, 68];
const WET_BULB = [26, 36.5, 36, 36, 35.5, 37, 37.5, 39, 39, 41, 42];
const WATER_LOST = [0, 1.5, 9, 16, 33, 52, 61, 74, 80, 84.5, 86];

function scheduled(values: number[], hours: number) {
  const step = SCHEDULE_HOURS.filter((hour) => hour <= hours).length - 1;
  const [from = 0, to = Number.POSITIVE_INFINITY] = SCHEDULE_HOURS.slice(step);
  const [before = 0, after = before] = values.slice(step);
  return before + ((after - before) * (hours - from)) / (to - from);
}

/** What a layer measures in a run that began at `start`, as a formula of the moment in seconds. */
export function curingOf(layer: Layer, start: number) {
  const key = hash(layer.id);
  return (moment: number) => {
    const hours = Math.max(0, moment - start / 1000) / HOUR;
    const stray = (type: number) => 0.7 * drift(key + type, hours / 2) + 0.3 * drift(key - type, hours * 4);
    const lost = scheduled(WATER_LOST, hours);
    const speed = (scheduled(WATER_LOST, hours + 6) - lost) / 6;
    return {
      // The hot air comes from below.
      27: round(scheduled(DRY_BULB, hours) + 0.8 * layer.order_value + 0.5 * stray(27), 2),
      28: round(scheduled(WET_BULB, hours) + 0.4 * stray(28), 2),
      43: round((120 + 4 * layer.order_value) * (1 - lost / 100), 2),
      47: round(lost, 2),
      48: round(speed * (1 + 0.1 * stray(48)), 3),
    };
  };
}

/** By layer id, the values of the last full minute up to `moment`; a layer without devices has none. */
export function layerValues({ layer_list }: Pick<Barn, "layer_list">, start: number, moment: number) {
  const minute = moment - (moment % MINUTE);
  const measuring = layer_list.filter(({ device_list }) => device_list.length > 0 && start <= moment * 1000);
  return Object.fromEntries(measuring.map((layer) => [layer.id, { 0: minute, ...curingOf(layer, start)(minute) }]));
}

function nodeOf(world: WithDevices, n: number) {
  const { device_id, device_type, name } = world.device(deviceId(TYPE.batteryNode, n));
  return { device_id, device_type, device_name: name ?? device_id };
}

function finishedRuns(world: WithDevices, layer_list: Layer[]) {
  return range(1, 35).map((n): Run => {
    const start = world.day(-10 * n) + 8 * HOUR;
    const stop = start + inTurn([188, 176, 181, 169], n - 1) * HOUR;
    return {
      id: `H4-run${n}`,
      start_drying_time: start * 1000,
      stop_drying_time: stop * 1000,
      starter_id: MAIN_USER,
      stopper_id: MAIN_USER,
      history_data: JSON.stringify(layerValues({ layer_list }, start * 1000, stop)),
    };
  });
}

function seedBarn(world: WithDevices, n: number): Barn {
  const layer_list = LAYER_NAMES.map((layer_name, order_value) => ({
    id: `H${n}-${order_value}`,
    layer_name,
    order_value,
    device_list: n <= 4 ? [nodeOf(world, 28 + 3 * n + order_value)] : [],
  }));
  const hours = BAKING_HOURS[n - 1];
  return {
    id: `H${n}`,
    farm_id: "F1",
    room_name: NAMES[n - 1] ?? `${n}号烤房`,
    room_desc: n <= 4 ? "三层密集烤房" : "",
    creator_id: MAIN_USER,
    create_at: world.seededAt - 400 * DAY,
    layer_list,
    baking: hours ? { start_drying_time: (world.seededAt - hours * HOUR) * 1000, starter_id: MAIN_USER } : undefined,
    runs: n === 4 ? finishedRuns(world, layer_list) : [],
  };
}

export function seedBarns(world: WithDevices) {
  const barns = range(1, world.large ? 505 : 5).map((n) => seedBarn(world, n));
  return tableOf(barns, ({ id }) => id);
}
