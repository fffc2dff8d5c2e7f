import { type Device, numberOf, TYPE, type WithDevices } from "./devices";
import { CONTROL, SENSORS } from "./sensorCatalog";
import { MAIN_USER } from "./users";

/** One function of a node or a camera unit. */
export interface SensorConfig {
  id: string;
  config_name: string;
  sensor_id: string;
  sensor_name: string;
  sensor_type: number;
  sensor_hardware_version: number;
  sensor_version: number;
  type: number;
  /** 0 closed, 1 open, 2 opening, 3 closing. */
  control_status: number;
  on_time_control: number;
  time_config: Record<string, number>[] | null;
  threshold_config: Record<string, unknown> | null;
  form_design_list: Record<string, unknown>[];
}

type Draft = Omit<SensorConfig, "id">;

export const dataTypesOf = ({ sensor_version }: SensorConfig) =>
  Object.values(SENSORS).find(({ function_type }) => function_type === sensor_version)?.collection_file_type ?? [];

export const isControl = ({ sensor_type }: { sensor_type: number }) => sensor_type === CONTROL;

function draft(sensor: keyof typeof SENSORS, config_name: string, more: Partial<Draft> = {}): Draft {
  const { id, sensor_name, sensor_type, sensor_hardware_version, function_type } = SENSORS[sensor];
  const collects = sensor_type !== CONTROL;
  return {
    sensor_id: id,
    sensor_name,
    sensor_type,
    sensor_hardware_version,
    sensor_version: function_type,
    config_name,
    type: collects ? 1 : 2,
    control_status: 0,
    on_time_control: 1,
    time_config: collects ? [{ interval_time: 10 }] : null,
    threshold_config: null,
    form_design_list: [],
    ...more,
  };
}

/** The sensor's form, with a value in its first field. */
const filledIn = (sensor: keyof typeof SENSORS, value: string) => ({
  form_design_list: SENSORS[sensor].form_design_list.map((field, index) => ({
    ...field,
    ...(index === 0 && { value }),
  })),
});

const air = () => draft("air", "棚内温湿度");
const soil = () => draft("soil", "根层墒情");
const greenhouse = () => draft("greenhouse", "棚顶环境", filledIn("greenhouse", "1"));
const valve = (more?: Partial<Draft>) => draft("valve", "滴灌阀", more);
const fan = (more?: Partial<Draft>) => draft("relay", "通风机", more);

function whenHot(sensor: keyof typeof SENSORS) {
  const { sensor_name, function_type: sensor_version } = SENSORS[sensor];
  return {
    threshold_config: {
      represent_key: 1,
      control: 0,
      threshold_value: 30,
      sensor_name,
      sensor_version,
      protocol_location: 0,
    },
  };
}

const TIMER = { start_hour: 12, start_minute: 30, last_time: 20 };
const PERIOD = { start_hour: 6, start_minute: 0, end_hour: 18, end_minute: 0, interval_time: 120, last_time: 15 };

const SPECIAL: Record<string, () => Draft[]> = {
  // Its threshold names a sensor that has been replaced since.
  D050001: () => [air(), fan(whenHot("greenhouse"))],
  D050002: () => [soil()],
  D050003: () => [fan()],
  D060001: () => [air(), greenhouse()],
  D060002: () => [],
  D060003: () => [soil()],
  D060004: () => [air(), greenhouse(), soil()],
  D060052: () => [air(), valve({ control_status: 1, time_config: [{ ...TIMER }], ...whenHot("air") })],
  D060053: () => [valve({ type: 1, time_config: [{ ...PERIOD }] })],
  D060054: () => [valve({ control_status: 2 })],
  D110001: () => [draft("growth", "番茄长势", filledIn("growth", "180"))],
  D110003: () => [draft("growth", "草莓长势")],
  D110004: () => [draft("depth", "蓄水池水位")],
};

function usualFunctions(device: Device) {
  const n = numberOf(device);
  if (device.device_type === TYPE.batteryNode) return [n % 2 ? air() : soil(), fan()];
  if (device.device_type === TYPE.poweredNode) return [n > 50 ? valve() : air()];
  return [];
}

/** A battery node sleeps between its turns, so its output runs by a timer and cannot be switched by hand. */
const asleep = (one: Draft): Draft => ({
  ...one,
  on_time_control: 0,
  ...(isControl(one) && {
    time_config: [{ ...TIMER }],
    threshold_config: one.threshold_config ?? {},
  }),
});

/** The functions of nodes and camera units, by device id. */
export function seedFunctions(world: WithDevices): Map<string, SensorConfig[]> {
  const functions = new Map<string, SensorConfig[]>();
  for (const device of world.devicesWhere(({ owner_id }) => owner_id === MAIN_USER)) {
    const drafts = SPECIAL[device.device_id]?.() ?? usualFunctions(device);
    const numbered = drafts.map((one, index) => ({
      id: `${device.device_id}-${index + 1}`,
      ...(device.device_type === TYPE.batteryNode ? asleep(one) : one),
    }));
    if (numbered.length > 0) functions.set(device.device_id, numbered);
  }
  return functions;
}
