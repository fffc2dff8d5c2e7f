import { expect, test } from "vitest";
import { complaintAbout, formOf, type GrowthConfigForm, reportOf } from "./growthForm";

const STAGE = { name: "苗期", duration: "007", color: "#6BBF59" };
const FORM: GrowthConfigForm = {
  id: "",
  title: " 番茄 ",
  begin: "2024-03-01",
  end: "",
  phase: [STAGE],
  devices: [{ device_id: "D1", device_type: 1, device_name: "东棚" }],
};

test.each<[Partial<GrowthConfigForm>, string | undefined]>([
  [{}, undefined],
  [{ phase: [] }, undefined],
  [{ title: "  ", begin: "" }, "请设置标题"],
  [{ begin: "" }, "请设置开始时间"],
  [{ end: "2024-03-01" }, "结束时间必须大于开始时间"],
  [{ phase: [STAGE, { ...STAGE, name: " " }] }, "请设置阶段2名称"],
  [{ phase: [{ ...STAGE, duration: "" }] }, "请设置阶段1持续天数"],
  [{ phase: [{ ...STAGE, duration: "1.5" }] }, "阶段1持续天数必须为整数"],
  [
    {
      phase: [
        { ...STAGE, color: "" },
        { ...STAGE, name: "" },
      ],
      devices: [],
    },
    "请设置阶段1标记颜色",
  ],
  [{ devices: [] }, "请设置采集设备"],
])("%j: %s", (change, complaint) => expect(complaintAbout({ ...FORM, ...change })).toBe(complaint));

test("a saved report can be saved again, also with a stage of no days", () => {
  const report = reportOf({ ...FORM, phase: [STAGE, { ...STAGE, duration: "0" }] });
  expect(report).toMatchObject({ name: " 番茄 ", data_cycle_date_items: [{ day_range: 7 }, { day_range: 0 }] });
  expect(complaintAbout(formOf(report))).toBeUndefined();
  expect(reportOf(formOf(report))).toEqual(report);
});
