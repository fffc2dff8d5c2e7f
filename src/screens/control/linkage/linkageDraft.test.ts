import { expect, test } from "vitest";
import { bodyOf, complaintAbout, draftOf, mergeDevicesById, offeredTypes, thresholdText } from "./linkageDraft";

const heat = { type_represent: 1, type_name: "空气温度", max_value: 30, kept: "as it came" };
const draft = draftOf({
  id: "K1",
  name: "通风",
  status: 1,
  last_time: 60,
  control_device_list: ['{"device_id":"A","name":"风机"}', "{broken", "null", '{"name":"无号"}', '{"device_id":"B"}'],
  collection_device_list: [
    { device_id: "C", device_type: 5, device_name: "东棚", collection_data_type_list: [4, 1] },
    { device_id: "D", device_type: 1, device_name: null, collection_data_type_list: [2, 4] },
  ],
  threshold_list: [heat],
});

test("a rule goes back with ids and shown names, and without its data types; what cannot be read is left out", () => {
  expect(bodyOf(draft)).toEqual({
    collection_device_list: [
      { device_id: "C", device_type: 5, device_name: "东棚" },
      { device_id: "D", device_type: 1, device_name: "设备" },
    ],
    control_device_list: ["A", "B"],
    last_time: 60,
    name: "通风",
    status: 1,
    threshold_voList: [heat],
  });
});

test("an empty draft is told what it lacks, one thing after the other", () => {
  const parts = ["controlDevices", "collectDevices", "thresholds", "duration", "name"] as const;
  let growing = draftOf({ id: "K2" });
  const complaints = parts.map((part) => {
    const complaint = complaintAbout(growing);
    growing = { ...growing, [part]: draft[part] };
    return complaint;
  });
  expect(complaints).toEqual(["请设置联动设备", "请设置采集设备", "请设置阈值", "请设联动执行时间", "请设置联动名称"]);
  expect(complaintAbout(growing)).toBeUndefined();
});

test("each collected data type is offered once, until a threshold watches it", () => {
  expect(offeredTypes(draft)).toEqual([4, 2]);
  expect(offeredTypes({ ...draft, collectDevices: draft.collectDevices.slice(0, 1) })).toEqual([4]);
  expect(offeredTypes({ ...draft, collectDevices: [] })).toEqual([]);
});

test("a device that is picked again keeps its place", () => {
  const merged = mergeDevicesById(draft.controlDevices, [{ device_id: "E" }, { device_id: "A", name: "新名" }]);
  expect(merged).toEqual([{ device_id: "A", name: "风机" }, { device_id: "B" }, { device_id: "E" }]);
});

test.each([
  [10, null, "≤10℃时"],
  ["", "30", "≥30℃时"],
  [0, 30, "≤0℃或≥30℃时"],
])("the limits %s and %s read %s", (min_value, max_value, text) => {
  expect(thresholdText({ ...heat, min_value, max_value }, "℃")).toBe(text);
});
