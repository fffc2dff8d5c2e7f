import { expect, test } from "vitest";
import type { LngLat } from "@/records";
import { mapAppsOn } from "./mapApps";
import { areaOf, distanceBetween, radiusOf } from "./measure";
import { parseOutline, writeOutline } from "./outlines";
import { toPoint } from "./points";

test.each([
  ["113.25", "23.1", [113.25, 23.1]],
  [0, 10, [0, 10]],
  [0, "0", undefined],
  ["", 23, undefined],
  [null, 23, undefined],
  ["东经", 23, undefined],
  [23.1, 113.25, undefined],
])("the position %j, %j is %j", (longitude, latitude, expected) => {
  expect(toPoint(longitude, latitude)).toEqual(expected);
});

test.each([
  null,
  "",
  "[",
  "{}",
  "[[30,120],[31,120]]",
  "[[30,120],[31,120],[31,121],null]",
  '[[30,120],[31,120],[31,"x"]]',
])("%j is no outline", (text) => expect(parseOutline(text)).toEqual([]));

test("地块反复保存不漂移，新加的顶点落在点击处", () => {
  const stored = "[[39.915,116.404],[39.916,116.404],[39.916,116.405]]";
  const vertices = parseOutline(stored);
  expect(vertices[0]).toEqual([expect.closeTo(116.3977555, 7), expect.closeTo(39.9135957, 7)]);
  expect(writeOutline(vertices, stored)).toBe(stored);

  const redrawn = writeOutline([...vertices.slice(1), [116.404, 39.915]], stored);
  expect(JSON.parse(redrawn)).toEqual([
    [39.916, 116.404],
    [39.916, 116.405],
    [expect.closeTo(39.9164043, 7), expect.closeTo(116.4102445, 7)],
  ]);
});

test("一百米见方的地是一万平方米，顺画逆画都一样", () => {
  const north = 100 / 111194.93;
  const east = north / Math.cos((40 * Math.PI) / 180);
  const [southWest, northEast]: [LngLat, LngLat] = [
    [116, 40],
    [116 + east, 40 + north],
  ];
  const field: LngLat[] = [southWest, [116 + east, 40], northEast, [116, 40 + north]];
  expect(areaOf(field)).toBeCloseTo(10_000, 0);
  expect(areaOf([...field].reverse())).toBeCloseTo(10_000, 0);
  expect(distanceBetween(southWest, northEast)).toBeCloseTo(141.42, 1);
  expect(distanceBetween(northEast, northEast)).toBe(0);
  expect(radiusOf({ sw: southWest, ne: northEast })).toBe(1);
  expect(radiusOf({ sw: southWest, ne: [116, 40 + 58 * north] })).toBe(2);
});

test("each map app gets its own frame, and a device's name cannot add parameters", () => {
  const addressesOn = (system: "android" | "ios") =>
    mapAppsOn(system).map((app) => app.address("东&lat=0#", [116.404, 39.915], 7).replace(/(\.\d{4})\d+/g, "$1"));
  const amap = `amap://navi?sourceApplication=${encodeURI("澄垄农场")}&poiname=%E4%B8%9C%26lat%3D0%23&lat=39.915&lon=116.404&dev=1&date=7`;
  const baidu = "baidumap://map/navi?location=39.9164,116.4102&coord_type=gcj02&src=com.tavro.kolmira&date=7";
  const apple = "https://maps.apple.com/?daddr=39.9164,116.4102&dirflg=w&date=7";
  expect(addressesOn("android")).toEqual([baidu, `android${amap}`]);
  expect(addressesOn("ios")).toEqual([baidu, `ios${amap}`, apple]);
});
