import { Collected, hasSensors, type Load, silently, useFilter, useLoad } from "@/common";
import type { CollectTarget, DeviceRef, ResultRecord, SensorTarget } from "@/records";

interface ChartsOptions {
  period?: number;
  /** A failed load shows only in place of the charts, without a toast. */
  quiet?: boolean;
  /** Its charts weigh so much that only the user asks for them again. */
  heavyPeriod?: number;
}

/** The chosen sensor in a list that may have been loaded again since; else the first. Two may be of one kind. */
function sensorAmong(sensors: readonly SensorTarget[], chosen: SensorTarget | undefined) {
  const alike = sensors.filter(({ sensor_version }) => sensor_version === chosen?.sensor_version);
  return alike.find(({ device_name }) => device_name === chosen?.device_name) ?? alike[0] ?? sensors[0];
}

/** The charts of a device over a period that the user chooses; of a device with sensors, those of one sensor. */
export function useCharts<Card>(
  device: DeviceRef & CollectTarget,
  loadCards: (target: CollectTarget, period: number) => Promise<ResultRecord<Card[]>>,
  options: ChartsOptions = {},
) {
  const bySensor = hasSensors(device.device_type);
  const filter = useFilter<{ period: number; sensor?: SensorTarget }>({ period: options.period ?? 0 });
  const { period } = filter.value;

  const list = useLoad(() => Collected.sensors(device), { enabled: bySensor, onError: silently });
  const sensors = (!list.error && list.data) || [];
  const sensor = sensorAmong(sensors, filter.value.sensor);
  const target = sensor ?? device;

  const known = !bySensor || (sensor !== undefined && !list.loading);
  const cards = useLoad(() => loadCards(target, period), {
    query: filter,
    enabled: known,
    live: false,
    repeats: period !== options.heavyPeriod,
    onError: options.quiet ? silently : undefined,
  });

  const load: Load = known ? cards : list;

  return {
    period,
    sensors,
    sensor,
    target,
    cards: cards.data ?? [],
    /** What the charts wait for, or what has failed. */
    load,
    chooseSensor: (chosen: SensorTarget) => filter.choose({ sensor: chosen }),
    choosePeriod(chosen: number) {
      // First, so that no chart is asked for before it is known whether the sensor is still there.
      void list.reload();
      filter.choose({ period: chosen });
    },
  };
}

export type Charts<Card> = ReturnType<typeof useCharts<Card>>;
