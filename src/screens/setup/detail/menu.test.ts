import { expect, test } from "vitest";
import { menuOf, photosOf } from "./menu";

const FOR_ALL = ["重析地址", "二维码", "安装相片", "设备授权", "设备位置", "设备日志"];

test.each([
  ["a first gateway", 4, 1, ["设备检测"]],
  ["a second gateway", 4, 2, ["设备检测", "WIFI配置"]],
  ["a second powered node", 6, 2, ["设备预警", "设备检测"]],
  ["a camera unit", 11, 1, ["设备预警", "设备检测", "WIFI配置"]],
  ["a controller", 15, 1, ["WIFI配置"]],
  ["a crop camera", 10, 1, []],
  ["a weather station", 14, 1, ["设备预警"]],
])("the menu of %s", (_, device_type, version, special) => {
  const titles = menuOf({ device_type, version }, false).map(({ title }) => title);
  expect(titles.filter((title) => FOR_ALL.includes(title))).toEqual(FOR_ALL);
  expect(titles.filter((title) => !FOR_ALL.includes(title))).toEqual(special);
});

test.each([
  ['["http://a/1.jpg",null,"http://a/2.jpg"]', ["http://a/1.jpg", "http://a/2.jpg"]],
  ["no JSON", []],
  ['"http://a/1.jpg"', []],
  [null, []],
])("the stored photos %s", (stored, photos) => expect(photosOf(stored)).toEqual(photos));
