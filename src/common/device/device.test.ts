import { expect, test } from "vitest";
import { setUserInfo, store } from "@/store";
import { BATTERY_NODE, CONTROLLER, GATEWAY, KV1, POWERED_NODE, SNARE4, SOILD } from "../constants/devices";
import { hasAuth } from "../rights";
import { getBakePhase } from "./bakePhase";
import { getDeviceGradientColor, getDeviceIcon, getDeviceIcon2, getDeviceTheme } from "./looks";
import { calcBattery, calcSignal } from "./readings";
import { deviceAddress } from "./texts";

test.each([
  [6.2, BATTERY_NODE, 58, 6],
  [6.1, BATTERY_NODE, 49, 5],
  [7, BATTERY_NODE, 100, 10],
  [null, BATTERY_NODE, 0, 0],
  ["3.85", POWERED_NODE, 50, 5],
  [0.5, CONTROLLER, 50, 5],
  [73, KV1, 73, 8],
  [40, SNARE4, 40, 4],
  [undefined, KV1, undefined, null],
  ["低", GATEWAY, undefined, null],
])("the reading %j of type %i is %j percent and level %j", (reading, type, percent, level) => {
  expect(calcBattery(reading, type)).toEqual({ percent, level });
});

test.each([
  ["normal", [-70, "-70.9", -71, -100, -101, null], [4, 4, 3, 1, 0, 0]],
  ["lora", [-30, -80, -100, null], [4, 2, 1, 1]],
  ["gateway", [31, 30, 1, 0], [4, 3, 2, 1]],
  ["wifi", [-70], [null]],
])("%s signals %j have the levels %j", (kind, readings, levels) => {
  expect(readings.map((reading) => calcSignal(reading, kind).level)).toEqual(levels);
});

test("the newer gateway has its own looks; unknown versions and types fall back", () => {
  expect([2, 3, 0, null].map((version) => getDeviceTheme(GATEWAY, version))).toEqual([
    "#FFCD60",
    "#92C41D",
    "#92C41D",
    "#92C41D",
  ]);
  expect(getDeviceGradientColor(GATEWAY, 2)).toEqual({ color1: "#FFCD60", color2: "#F18C1F" });
  expect([getDeviceIcon2(GATEWAY, 2), getDeviceIcon2(GATEWAY, 2, false)]).toEqual(["Gateway2", "GatewayOffline"]);
  expect([getDeviceIcon(SOILD), getDeviceIcon2(99), getDeviceTheme(99)]).toEqual([null, "Snare", "#8F82BC"]);
});

test("a barn changes its phase at the full hour and stays in the last", () => {
  const phaseAfter = (hours: number) => getBakePhase(Date.now() - hours * 3_600_000);
  expect([-5, 65.9, 66, 148, 200].map(phaseAfter)).toEqual([1, 1, 2, 3, 3]);
  expect(getBakePhase(0)).toBeNull();
});

test("a doubled authority does not count for two", () => {
  expect(hasAuth([])).toBe(false);
  store.dispatch(setUserInfo({ authorities: [{ authority: "A" }, { authority: "A" }] }));
  expect([hasAuth(["A"]), hasAuth(["A", "B"])]).toEqual([true, false]);
});

test.each([
  [{ province_name: "北京市", city_name: "北京市", county_name: "朝阳区" }, "北京市朝阳区"],
  [{ province_name: "吉林省", city_name: "吉林市", county_name: null, town_name: "乌拉街镇" }, "吉林省吉林市乌拉街镇"],
])("%j lies in %s", (parts, address) => {
  expect(deviceAddress(parts)).toBe(address);
});
