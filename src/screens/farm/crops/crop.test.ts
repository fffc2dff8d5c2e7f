import { expect, test } from "vitest";
import type { BrandRecord } from "@/records";
import { complaintAbout, picturesOf } from "./crop";

const TOMATO = { brand_name: "番茄", crop_main_classify_id: "CM1", crop_sub_classify_id: "CS1" };

test.each<[Partial<BrandRecord>, string]>([
  [{ brand_name: "", crop_sub_classify_id: undefined }, "请输入作物名"],
  [{ crop_main_classify_id: undefined, price: "3" }, "请选择作物类型"],
  [{ price: "abc" }, "请设置价格单位"],
  [{ price: 0 }, "请设置价格单位"],
  [{ price: "", price_unit: "斤" }, "请设置作物价格"],
  [{ price: "12.", price_unit: "斤" }, "请输入正确的价格"],
  [{ price: "-3", price_unit: "斤" }, "请输入正确的价格"],
  [{ price: 0, price_unit: "斤" }, "图片尚未上传完毕"],
  [{ price: null, price_unit: null }, "图片尚未上传完毕"],
])("图片还在上传时保存 %j：%s", (fields, complaint) => {
  expect(complaintAbout({ ...TOMATO, ...fields }, false)).toBe(complaint);
});

test.each([
  ["a,b", ["a", "b"]],
  [["a"], ["a"]],
  ["", []],
  [null, []],
])("图片 %j 是 %j", (brand_pictures, pictures) => {
  expect(picturesOf({ brand_pictures })).toEqual(pictures);
});
