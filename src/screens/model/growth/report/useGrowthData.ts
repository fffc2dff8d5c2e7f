import { useState } from "react";
import { hasSensors, type Load, rowsOf, silently, toast, useLoad } from "@/common";
import type { CollectTarget, DeviceRef, GrowthAnalysisRecord, StatisticsRecord } from "@/records";
import { type StatType, statTypesOf } from "../../dailySeries";
import { fetchDataTypes, fetchDays, fetchSensors } from "./requests";

interface Choice {
  report: GrowthAnalysisRecord;
  deviceIndex: number;
  sensorIndex: number;
  dataTypeIndex: number;
  /** The data type's usual one, until the user chooses. */
  statType?: StatType;
  /** They count the choices of device and of sensor: each loads afresh, also the same one again. */
  deviceTurn: number;
  sensorTurn: number;
}

const FIRST_TYPE = { dataTypeIndex: 0, statType: undefined };
const FIRST_SENSOR = { ...FIRST_TYPE, sensorIndex: 0, sensorTurn: 0 };

/** Asks for a device's sensors only until they have come once. */
function useSensorLists() {
  const [lists] = useState(() => new Map<string, CollectTarget[] | undefined>());
  return async (device: DeviceRef) => {
    if (lists.has(device.device_id)) return { code: 200, data: lists.get(device.device_id) };
    const answer = await fetchSensors(device);
    if (answer.code === 200) lists.set(device.device_id, answer.data);
    return answer;
  };
}

/** What a report's filter bar has chosen, what it offers, and the days of the chosen device or sensor. */
export function useGrowthData(report: GrowthAnalysisRecord) {
  const [choice, setChoice] = useState<Choice>({ ...FIRST_SENSOR, report, deviceIndex: 0, deviceTurn: 0 });
  const choose = (change: Partial<Choice>) => setChoice((held) => ({ ...held, ...change }));
  const { deviceTurn, sensorTurn } = choice;
  const chooseDevice = (deviceIndex: number) =>
    choose({ ...FIRST_SENSOR, report, deviceIndex, deviceTurn: deviceTurn + 1 });
  // A saved change starts again from the first device.
  if (choice.report !== report) chooseDevice(0);

  const devices = rowsOf(report.data_cycle_devices);
  const device = devices[choice.deviceIndex];
  const withSensors = device !== undefined && hasSensors(device.device_type);
  const sensorsOf = useSensorLists();
  const sensors = useLoad(() => sensorsOf(device as DeviceRef), {
    query: deviceTurn,
    enabled: withSensors,
    onError: silently,
  });

  const target = withSensors ? sensors.data?.[choice.sensorIndex] : device;
  const ofTarget = { query: [deviceTurn, sensorTurn], enabled: target !== undefined };
  const dataTypes = useLoad(() => fetchDataTypes(target as CollectTarget), {
    ...ofTarget,
    live: false,
    onError: silently,
  });
  const statistics = useLoad(() => fetchDays(target as CollectTarget, report), {
    ...ofTarget,
    live: false,
    onError: withSensors ? silently : toast,
  });

  const steps = [sensors, dataTypes, statistics];
  const days: Load<StatisticsRecord> = {
    data: statistics.data,
    loading: steps.some(({ loading }) => loading),
    error: steps.find(({ error }) => error)?.error,
    reload: () => Promise.all(steps.map(({ error, reload }) => error && reload())),
  };
  const dataType = dataTypes.data?.[choice.dataTypeIndex];

  return {
    days,
    devices,
    device,
    chooseDevice,
    /** Missing for a device that has none by its type. */
    sensors: withSensors ? (sensors.data ?? []) : undefined,
    sensor: sensors.data?.[choice.sensorIndex],
    chooseSensor: (sensorIndex: number) => choose({ ...FIRST_TYPE, sensorIndex, sensorTurn: sensorTurn + 1 }),
    dataTypes: dataTypes.data ?? [],
    dataType,
    chooseDataType: (dataTypeIndex: number) => choose({ ...FIRST_TYPE, dataTypeIndex }),
    statType: choice.statType ?? statTypesOf(dataType?.data_type)[0],
    chooseStatType: (statType: StatType) => choose({ statType }),
  };
}

export type GrowthData = ReturnType<typeof useGrowthData>;
