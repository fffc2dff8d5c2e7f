import { expect, test } from "vitest";
import type { SensorCatalogRecord } from "@/records";
import { alteredFunction, collectionSettings, newFunction, newZ1Function } from "./records";

const ENTRY = { id: "C1", sensor_name: "温湿度", sensor_type: 7, sensor_hardware_version: 1, function_type: 100001 };
const IDENTITY = {
  sensor_id: "C1",
  sensor_name: "温湿度",
  sensor_type: 7,
  sensor_hardware_version: 1,
  sensor_version: 100001,
};

test.each([
  [5, 0],
  [6, 1],
])("a collection on a node of type %i is saved in work mode %i", (deviceType, on_time_control) => {
  expect(newFunction(ENTRY, "东棚", collectionSettings(deviceType, 90, []))).toStrictEqual({
    ...IDENTITY,
    config_name: "东棚",
    type: 1,
    control_status: 0,
    on_time_control,
    time_config: [{ interval_time: 90 }],
    form_design_list: [],
  });
});

test.each<[string, object | undefined, object]>([
  ["has not come", undefined, {}],
  ["is hollow", { id: null, sensor_name: "", sensor_type: null }, {}],
  ["has a new name", { ...ENTRY, sensor_name: "温湿度二代" }, { sensor_name: "温湿度二代" }],
])("an altered function keeps its id and identity when its catalogue entry %s", (_, entry, taken) => {
  const stored = { ...IDENTITY, id: "7", config_name: "东棚", time_config: [{ last_time: 5 }], server_only: true };
  expect(alteredFunction(stored, entry as SensorCatalogRecord, "西棚", { time_config: null })).toStrictEqual({
    ...stored,
    ...taken,
    config_name: "西棚",
    time_config: null,
  });
});

test.each([
  [20, 20],
  [0, 15],
  [undefined, 15],
])("a Z1 entry with the interval %s collects all day every %i minutes", (fix_config_time, interval_time) => {
  expect(newZ1Function({ ...ENTRY, fix_config_time }, "水池")).toStrictEqual({
    ...IDENTITY,
    config_name: "水池",
    type: 1,
    time_config: [{ interval_time, start_hour: 0, start_minute: 0, end_hour: 23, end_minute: 59 }],
  });
});
