import { expect, test } from "vitest";
import { areaIn, complaintAbout, type LandForm, withMeasuredArea } from "./landForm";

const land = (fields: Partial<LandForm>): LandForm => ({ farm_id: "F1", ...fields });
const unit = (name: string) => ({ id: `id of ${name}`, name });

test.each([
  [1234.5, "平方米", "亩", 1.85175],
  [10000, "平方米", "公顷", 1],
  ["2", "公顷", "亩", 30],
  [2, "亩", "平方米", 1333.3333334],
  [1333.3333334, "平方米", "亩", 2],
  [12, "亩", "平方米", 8000],
  [30, "亩", "公顷", 2],
  [7, "平方千米", "亩", 7],
  ["", "亩", "公顷", 0],
  ["1.2.3", "亩", "公顷", "1.2.3"],
])("%s %s 换成%s是 %s", (area, from, to, expected) => {
  expect(areaIn(land({ area, area_unit_name: from }), unit(to))).toMatchObject({
    area: expected,
    area_unit_id: `id of ${to}`,
    area_unit_name: to,
  });
});

test("新地块的面积按形状算出", () => {
  // About 111 by 85 metres.
  const coordinates = "[[39.84,116.47],[39.841,116.47],[39.841,116.471],[39.84,116.471]]";
  expect(withMeasuredArea(land({ coordinates }), unit("亩")).area).toBeCloseTo(14.3, 0);
  expect(withMeasuredArea(land({ coordinates: "[[39.84," }), unit("亩")).area).toBe(0);
});

test.each<[Partial<LandForm>, string | undefined]>([
  [{ land_parcel_name: " ", area_unit_name: undefined }, "地块名称不能空"],
  [{ area_unit_name: undefined, area: "" }, "请选择面积单位"],
  [{ area: 0 }, "请设置地块面积"],
  [{ area: "1.2.3" }, "请输入正确的面积"],
  [{ area: "-3" }, "请输入正确的面积"],
  [{}, undefined],
])("保存 %j：%s", (fields, complaint) => {
  expect(complaintAbout(land({ land_parcel_name: "东地", area: "3.5", area_unit_name: "亩", ...fields }))).toBe(
    complaint,
  );
});
