import { expect, test } from "vitest";
import { setCollectDataType, store } from "@/store";
import { complaintAbout, entryOf, getFitStep, getInitValues, startingForm } from "./thresholdForm";

test.each([
  [0, 14, 0.5, [0, 14]],
  [0, 100, 1, [0, 100]],
  [-40, 80, 1, [-40, 80]],
  [0, 2000, 10, [0, 2000]],
  [0, 10000, 100, [0, 10000]],
  [0, 100000, 1000, [0, 100000]],
  [0, 0.4, 0.5, [0, 0.5]],
  [5, 5, 0.5, [0, 0.5]],
  [0, undefined, 1, [0, 1]],
])("量程 %s 到 %s 的步长是 %s，起始区间是 %j", (min_range, max_range, step, interval) => {
  expect(getFitStep({ min_range, max_range })).toBe(step);
  expect(getInitValues({ min_range, max_range })).toEqual(interval);
});

test("改阈值时区间原样保留，其余照字典重建", () => {
  const known = { type: 1, name: "空气温度", unit: "℃", min_range: -40, max_range: 80 };
  store.dispatch(setCollectDataType({ 1: known }));
  const interval = { data_type: 1, set_min_range: 0, set_max_range: 12.345 };
  const stored = { id: "old", symptom: "冷", data_type_defined_list: [{ ...interval, name: "旧名" }] };
  const form = startingForm(stored, [2]);
  expect(form).toMatchObject({ action: "", symptom: "冷", time_setting_list: [] });
  expect(form.data_type_defined_list.map(entryOf)).toEqual([{ ...known, ...interval }]);
});

test("字典里没有的类型：名称、单位和量程照存的留着，新加的也不冒充别的类型", () => {
  const stored = { data_type: 45, type: 45, name: "叶温", unit: "℃", min_range: -20, max_range: 60 };
  const interval = { set_min_range: 0, set_max_range: 30 };
  expect(entryOf({ ...stored, ...interval })).toEqual({ ...stored, ...interval });
  expect(entryOf({ data_type: 46 })).toMatchObject({ data_type: 46, type: 46 });
});

test("先查月份再查现象，只有空格的现象也算写了", () => {
  const form = startingForm(undefined);
  const backwards = [{ start_month: 11, end_month: 2 }];
  expect(complaintAbout({ ...form, time_setting_list: backwards })).toBe("结束月份必须大于开始月份");
  expect(complaintAbout(form)).toBe("现象描述不能为空");
  expect(complaintAbout({ ...form, symptom: " " })).toBeUndefined();
});
