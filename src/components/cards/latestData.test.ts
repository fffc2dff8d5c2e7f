import { expect, test } from "vitest";
import { BATTERY_NODE, CONTROLLER, GATEWAY, KV1 } from "@/common/constants/devices";
import { type LatestData, latestDataOf } from "./latestData";

const MORNING = 1709597220;
const time = "2024-03-05 08:07";
const photoOnly = { collect_data: { 0: 1, 11: "a.jpg" } };
const measuring = (value: number) => ({ collect_data: { 0: MORNING, 1: value } });

test.each<[string, number, unknown, LatestData]>([
  ["a camera with a value", KV1, { 0: MORNING, 11: "a.jpg", 2: 65.456 }, { value: "65.46", time, photo: "a.jpg" }],
  ["a camera without one", KV1, { 0: MORNING, 11: "a.jpg", 12: "a.mp4", "-1": 3 }, { time, photo: "a.jpg" }],
  ["a node whose second sensor measures", BATTERY_NODE, [photoOnly, null, measuring(0)], { value: "0", time }],
  ["a gateway", GATEWAY, { 6: [{ data: [measuring(6)] }], 5: [{}, { data: [measuring(5)] }] }, { value: "5", time }],
  ["a controller", CONTROLLER, { 1: 20 }, {}],
  ["a node with rubbish", BATTERY_NODE, { 1: 20 }, {}],
  ["a gateway with nothing", GATEWAY, null, {}],
  ["a camera with rubbish", KV1, "123", {}],
])("the latest data of %s", (_, device_type, latest_collection_data, expected) => {
  expect(latestDataOf({ device_id: "D1", device_type, latest_collection_data })).toEqual(expected);
});
