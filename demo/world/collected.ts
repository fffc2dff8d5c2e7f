import type { Rows } from "../reply";
import type { World } from ".";
import { type Device, TYPE } from "./devices";
import { HOME } from "./farms";
import { isUnderGlass } from "./lands";
import { inTurn, range, round } from "./lists";
import { hash } from "./random";
import { type Climate, formulaOf } from "./samples";
import { outdoors, underGlass } from "./season";
import { dataTypesOf, type SensorConfig } from "./sensors";
import { DAY, HOUR, MINUTE, zoneOffset } from "./time";

/** The values of one moment by data type; key 0 is the moment. */
type CollectData = Record<number, number | string>;

/** Something that collects: a plain device, or one sensor of a node, camera unit or weather station. */
export interface Source {
  device: Device;
  sensor_id: string;
  sensor_name: string;
  dataTypes: number[];
  config?: SensorConfig;
}

const NOTHING = -1;
const PHOTO = 11;
const SWITCH = 14;
const WIND_LEVEL = 34;
const WIND_TEXT = 35;
const WIND_TEXTS = ["无风", "软风", "轻风", "微风", "和风"];
const KEPT_DAYS = 400;

const PLAIN_DATA_TYPES: Record<number, number[]> = {
  [TYPE.monitor]: [NOTHING, 1, 2, 4, 5, 6, PHOTO, SWITCH],
  [TYPE.panorama]: [1, 2, 3, 4, PHOTO],
  [TYPE.soil]: [9, 10, 13, 16],
  [TYPE.wind]: [1, ...range(29, 36)],
  [TYPE.cropCamera]: [PHOTO],
  [TYPE.pestLamp]: [1, 2, PHOTO],
};

const STATION_SENSORS = [
  { sensor_id: "S130001", sensor_name: "百叶箱", dataTypes: [1, 2, 3] },
  { sensor_id: "S130002", sensor_name: "风雨传感器", dataTypes: [5, 6, 7] },
];

export const hasSensors = ({ device_type }: Device) =>
  [TYPE.batteryNode, TYPE.poweredNode, TYPE.cameraUnit, TYPE.station].some((type) => type === device_type);

/** The sensors of a device; a plain device is its own only one. */
export function sourcesOf(world: World, device: Device): Source[] {
  if (device.device_type === TYPE.station) return STATION_SENSORS.map((sensor) => ({ device, ...sensor }));
  if (!hasSensors(device))
    return [{ device, sensor_id: "", sensor_name: "", dataTypes: PLAIN_DATA_TYPES[device.device_type] ?? [] }];
  return (world.functions.get(device.device_id) ?? []).map((config) => ({
    device,
    sensor_id: `${device.device_type === TYPE.cameraUnit ? "Z" : "S"}${config.sensor_version}`,
    sensor_name: config.config_name,
    dataTypes: dataTypesOf(config),
    config,
  }));
}

/** The data types of a source whose values are numbers on a scale. */
export const measuredTypes = ({ dataTypes }: Source) =>
  dataTypes.filter((type) => ![NOTHING, PHOTO, SWITCH, WIND_TEXT].includes(type));

/** What all sensors of a device measure, each type once. */
export const collectedTypes = (world: World, device: Device) => [
  ...new Set(sourcesOf(world, device).flatMap(measuredTypes)),
];

/** The data types that a source has daily and monthly statistics of. */
export const statisticTypes = (source: Source) =>
  source.device.device_type === TYPE.monitor ? [1, 2, 4, 5, 23] : measuredTypes(source);

/** The source that a query's `sensor_version` names. A camera unit's sensors answer to "T" as well as to "Z". */
export const sourceNamed = (world: World, device: Device, version: string | null) =>
  sourcesOf(world, device).find(({ sensor_id }) => sensor_id === (version ?? "").replace(/^T/, "Z"));

/** A source in a greenhouse is called after it, or its device is, or the field where that stands. */
function climateOf({ lands }: World, { device, sensor_name }: Source): Climate {
  const latitude = device.gps_y ?? HOME.lat;
  const names = [sensor_name, device.name, lands.get(device.land_id ?? "")?.land_parcel_name];
  const air = names.some(isUnderGlass) ? underGlass : outdoors;
  return (local) => air(latitude, local);
}

/** Everything one source has collected up to `now`. Nothing is stored: the same question gets the same answer. */
export class Series {
  private readonly step: number;
  private readonly photoStep: number;
  private readonly zone: number;
  private readonly key: number;
  private readonly first: number;
  private readonly last: number;
  private readonly climate: Climate;
  private readonly formulas = new Map<number, (local: number) => number>();

  constructor(
    private readonly world: World,
    private readonly source: Source,
    now: number,
  ) {
    const { device_id, device_type, status } = source.device;
    this.step = device_id === "D010030" ? MINUTE : 10 * MINUTE;
    this.photoStep = device_type === TYPE.cropCamera ? this.step : HOUR;
    this.zone = zoneOffset(now);
    this.key = hash(`${world.options.seed}|${device_id}|${source.sensor_id}`);
    this.climate = climateOf(world, source);
    this.first = world.day(1 - KEPT_DAYS);
    const silent = status === "unused" || source.dataTypes.length === 0;
    this.last = silent ? 0 : status === "offline" ? world.seededAt - 2 * DAY : now;
  }

  /** The newest values with the newest photo; empty for a source that never collected. */
  latest(): CollectData {
    const { newest, length } = this.samplesIn(this.first, this.last);
    if (length === 0) return {};
    const row = this.rowAt(newest);
    if (this.source.dataTypes.includes(PHOTO)) row[PHOTO] = this.photoAt(newest - (newest % this.photoStep));
    return row;
  }

  /** The rows between two moments, newest first. */
  history(from: number, to: number): Rows<CollectData> {
    const { newest, length } = this.samplesIn(from, to);
    const slice = (start: number, end: number) =>
      range(start, Math.min(end, length) - 1).map((index) => this.rowAt(newest - index * this.step));
    return { length, slice };
  }

  /** By data type, one row `[start, min, 0, max, 0, sum, average]` for each day or month, newest first. */
  statistics(from: number, to: number, startOf: (moment: number, periodsLater?: number) => number) {
    const { newest, length } = this.samplesIn(from, to);
    if (length === 0) return {};
    const starts: number[] = [];
    const oldest = startOf(Math.max(from, this.first));
    for (let start = startOf(newest); start >= oldest; start = startOf(start, -1)) starts.push(start);
    const rowsOf = (type: number) => starts.map((start) => this.summary(type, start, startOf(start, 1) - 1));
    return Object.fromEntries(statisticTypes(this.source).map((type) => [type, rowsOf(type)]));
  }

  private samplesIn(from: number, to: number) {
    const newest = Math.floor(Math.min(to, this.last) / this.step);
    const oldest = Math.ceil(Math.max(from, this.first) / this.step);
    return { newest: newest * this.step, length: Math.max(0, newest - oldest + 1) };
  }

  private summary(type: number, from: number, to: number) {
    const { newest, length } = this.samplesIn(from, to);
    const values = Array.from({ length }, (_, index) => this.numberAt(type, newest - index * this.step));
    const sum = values.reduce((total, value) => total + value, 0);
    return [from, Math.min(...values), 0, Math.max(...values), 0, round(sum, 2), round(sum / length, 2)];
  }

  private rowAt(moment: number) {
    const row: CollectData = { 0: moment };
    for (const type of this.source.dataTypes) {
      if (type !== PHOTO || moment % this.photoStep === 0) row[type] = this.valueAt(type, moment);
    }
    return row;
  }

  private valueAt(type: number, moment: number) {
    switch (type) {
      case NOTHING:
        return "";
      case PHOTO:
        return this.photoAt(moment);
      case SWITCH:
        // Open (1) and closing (3) are the states in which the output is still on.
        return (this.source.config?.control_status ?? 1) % 2;
      case WIND_TEXT:
        return inTurn(WIND_TEXTS, this.numberAt(WIND_LEVEL, moment));
      default:
        return this.numberAt(type, moment);
    }
  }

  private numberAt(type: number, moment: number) {
    const formula = this.formulas.get(type) ?? formulaOf(this.key, type, this.climate);
    this.formulas.set(type, formula);
    return formula(moment + this.zone);
  }

  private photoAt(moment: number) {
    const { device_id, device_type } = this.source.device;
    return this.world.media(`${device_type === TYPE.panorama ? "panorama" : "photo"}-${device_id}-${moment}.jpg`);
  }
}
