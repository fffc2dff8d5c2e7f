import { expect, test } from "vitest";
import type { SensorConfigRecord } from "@/records";
import { type Lookup, located, type Threshold, thresholdOf, thresholdRecord, withSensor } from "./threshold";

const sensor = (config_name: string, sensor_version: number) => ({ config_name, sensor_version }) as SensorConfigRecord;

// No dictionary is loaded here: a data type must keep its number without one.
const STORED = {
  control: 1,
  protocol_location: 1,
  represent_key: 45,
  sensor_name: "西棚",
  sensor_version: 7,
  threshold_value: 0,
};
const stored = (patch = {}, functions = [sensor("西棚", 7)]) =>
  thresholdOf({ ...STORED, ...patch }, functions) as Threshold;
const changed = withSensor(stored(), sensor("东棚", 8));

const NOTHING: Lookup = {};
const CLEARED = [undefined, undefined];

test.each<[string, Threshold, Lookup, (number | undefined)[]]>([
  ["stored, during the look-up", stored(), { loading: true }, [45, 1]],
  ["stored, after a failed look-up", stored(), NOTHING, [45, 1]],
  ["stored, and moved in the catalogue", stored(), { dataTypes: [1, 2, 45] }, [45, 2]],
  ["stored, the second of its type", stored(), { dataTypes: [45, 45] }, [45, 1]],
  ["stored, and gone from the catalogue", stored(), { dataTypes: [1, 2] }, CLEARED],
  ["stored at -1, after a failed look-up", stored({ protocol_location: -1 }), NOTHING, CLEARED],
  ["stored at -1, and found", stored({ protocol_location: -1 }), { dataTypes: [45] }, [45, 0]],
  ["another sensor, during the look-up", changed, { loading: true }, [45, undefined]],
  ["another sensor that has the type", changed, { dataTypes: [45, 2] }, [45, 0]],
  ["another sensor that lacks it", changed, { dataTypes: [1, 2] }, CLEARED],
  ["another sensor, after a failed look-up", changed, NOTHING, CLEARED],
])("data type and position: %s", (_, threshold, lookup, expected) => {
  const { dataType, position, control, value } = located(threshold, lookup);
  expect([dataType, position, control, value]).toEqual([...expected, 1, "0"]);
});

test.each([
  ["西棚", [sensor("东棚", 7), sensor("西棚", 7)]],
  ["改名了", [sensor("东棚", 8), sensor("改名了", 7)]],
  ["西棚", []],
])("a stored threshold is saved again as it was, for the sensor %s", (sensor_name, functions) => {
  expect(thresholdRecord(stored({}, functions))).toEqual({ ...STORED, sensor_name });
});
