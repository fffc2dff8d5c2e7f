// Which functions fit on a node together.
import { Constants } from "@/common";
import type { DeviceBasePropertyRecord, SensorCatalogRecord } from "@/records";

/** Collection with hardware 1, collection with hardware 2, control. */
const KINDS = ["sensor_type_7_1", "sensor_type_7_2", "sensor_type_8"] as const;

type Kind = (typeof KINDS)[number];
type Counts = Record<Kind, number>;
type Sensor = Pick<SensorCatalogRecord, "sensor_type" | "sensor_hardware_version">;
type Node = Pick<DeviceBasePropertyRecord, "device_type" | "version">;

/** Whether one more function of a kind would fit. */
export type SpareKinds = Record<Kind, boolean>;

const byKind = <Value>(valueFor: (kind: Kind) => Value) =>
  Object.fromEntries(KINDS.map((kind) => [kind, valueFor(kind)])) as Record<Kind, Value>;

const upTo = (sensor_type_7_1: number, sensor_type_7_2: number, sensor_type_8: number): Counts => ({
  sensor_type_7_1,
  sensor_type_7_2,
  sensor_type_8,
});

/** What a node may carry at once: any one of these. */
function getSensorCombinations({ device_type, version }: Node): Counts[] {
  if (device_type === Constants.BATTERY_NODE) return [upTo(1, 0, 1), upTo(0, 1, 1)];
  if (device_type !== Constants.POWERED_NODE) return [];
  if (Number(version) === 2) return [upTo(1, 0, 0), upTo(0, 1, 0), upTo(0, 0, 1)];
  return [upTo(2, 1, 0), upTo(1, 0, 1), upTo(0, 1, 1)];
}

function kindOf({ sensor_type, sensor_hardware_version }: Sensor): Kind | undefined {
  if (sensor_type === Constants.CONTROL_SENSOR) return "sensor_type_8";
  if (sensor_type !== Constants.COLLECTION_SENSOR) return undefined;
  return KINDS.find((kind) => kind === `sensor_type_7_${sensor_hardware_version}`);
}

const countSensorKinds = (functions: readonly Sensor[]) =>
  byKind((kind) => functions.filter((one) => kindOf(one) === kind).length);

export function getSpareKinds(node: Node, functions: readonly Sensor[]): SpareKinds {
  const counts = countSensorKinds(functions);
  const candidates = getSensorCombinations(node).filter((most) => KINDS.every((kind) => most[kind] >= counts[kind]));
  return byKind((kind) => candidates.some((most) => most[kind] > counts[kind]));
}

export function fits(sensor: Sensor, spare: SpareKinds): boolean {
  const kind = kindOf(sensor);
  return kind !== undefined && spare[kind];
}

/** What fits stands first; in each half the collection entries, the last one first, and then the controls. */
export function arrangeCatalog<Entry extends Sensor>(catalog: readonly Entry[], spare: SpareKinds): Entry[] {
  const controls = catalog.filter((entry) => kindOf(entry) === "sensor_type_8");
  const collections = catalog.filter((entry) => kindOf(entry) && !controls.includes(entry));
  const all = [...collections.reverse(), ...controls];
  return [...all.filter((entry) => fits(entry, spare)), ...all.filter((entry) => !fits(entry, spare))];
}
