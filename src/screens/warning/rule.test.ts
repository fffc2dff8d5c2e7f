import { expect, test } from "vitest";
import { hoursOf, missingTypeNames, withHours } from "./rule";

test("没有时段的规则是 6 到 18 点，0 点也是时段，改时段不动日期", () => {
  const effect_day_setting = { effect_start_day: 5, effect_end_day: 9 };
  expect(hoursOf(null)).toEqual([6, 18]);
  const changed = withHours({ effect_day_setting }, [0, 0]);
  expect(hoursOf(changed)).toEqual([0, 0]);
  expect(changed.effect_day_setting).toEqual(effect_day_setting);
});

test("模板缺的数据类型按出现的先后各说一次", () => {
  const NAMES: Record<number, string> = { 1: "温度", 16: "酸碱度", 17: "溶解氧" };
  const watching = (...types: number[]) => ({
    symptom: "",
    data_type_defined_list: types.map((data_type) => ({
      data_type,
      name: NAMES[data_type],
      set_min_range: 0,
      set_max_range: 1,
    })),
  });
  const template = { id: "T", name: "", value_setting: [watching(17, 1), { symptom: "" }, watching(16, 17)] };
  expect(missingTypeNames(template, [1])).toBe("溶解氧、酸碱度");
  expect(missingTypeNames(template, [1, 16, 17])).toBe("");
});
