import { expect, test } from "vitest";
import { arrangeCatalog, fits, getSpareKinds } from "./slots";

/** By a letter: collection with hardware 1, 2 and 3, control, and a type that is neither. */
const SENSORS = {
  a: { sensor_type: 7, sensor_hardware_version: 1 },
  b: { sensor_type: 7, sensor_hardware_version: 2 },
  c: { sensor_type: 7, sensor_hardware_version: 3 },
  k: { sensor_type: 8, sensor_hardware_version: 2 },
  x: { sensor_type: 9, sensor_hardware_version: 1 },
};
const sensor = (letter: string) => SENSORS[letter as keyof typeof SENSORS];

test.each([
  [5, 2, "", "abk"],
  [5, 1, "a", "k"],
  [5, 1, "k", "ab"],
  [5, 1, "ab", ""],
  [6, 2, "", "abk"],
  [6, 2, "cx", "abk"],
  [6, 2, "a", ""],
  [6, 1, "a", "abk"],
  [6, 1, "b", "ak"],
  [6, 3, "aa", "b"],
  [6, 1, "ab", "a"],
  [6, 1, "ak", ""],
  [6, 1, "aaa", ""],
  [11, 1, "", ""],
])("type %i of version %i with [%s] has room for [%s]", (device_type, version, carried, room) => {
  const spare = getSpareKinds({ device_type, version }, [...carried].map(sensor));
  expect([..."abckx"].filter((letter) => fits(sensor(letter), spare)).join("")).toBe(room);
});

test("the catalogue puts what fits first, and leaves out what no node takes", () => {
  const catalog = ["k1", "a1", "b1", "c1", "a2", "x1", "k2", "b2"].map((id) => ({ id, ...sensor(id.charAt(0)) }));
  const spare = { sensor_type_7_1: true, sensor_type_7_2: false, sensor_type_8: true };
  expect(arrangeCatalog(catalog, spare).map(({ id }) => id)).toEqual(["a2", "a1", "k1", "k2", "b2", "b1"]);
});
