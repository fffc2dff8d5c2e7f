import { expect, test, vi } from "vitest";
import type { LngLat } from "@/records";
import { control, demo } from "../../../tests/support/service";
import { distanceBetween } from "./measure";
import { addressAt, findPlace, locate } from "./places";

const { alert } = vi.hoisted(() => ({ alert: vi.fn() }));
vi.mock("../overlays", () => ({ alert }));

test("按名字找到的位置就在农场上，也查得出地址", async () => {
  const farm = demo.world.farm("F1");
  const place = (await findPlace(farm.farm_name)).data as LngLat;
  expect(distanceBetween(place, [Number(farm.gpsx), Number(farm.gpsy)])).toBeLessThan(5);

  expect((await addressAt(place)).data).toContain("北京");
  const asked = (await control.requests({ path: "/geocoder/**" })).at(-1);
  expect(asked?.query).toMatchObject({ location: `${place[1]},${place[0]}`, coordtype: "wgs84ll" });
});

test.each([
  [{ status: 1 }, { code: 401, msg: "地址查询失败" }],
  [
    { status: "0", result: {} },
    { code: 401, msg: "地址查询失败" },
  ],
  [{ status: "0", result: { location: { lng: 116.4, lat: 39.9 } } }, { code: 200 }],
])("the geocoder's answer %j means %j", async (body, expected) => {
  await control.answer({ path: "/geocoder/**", body });
  expect(await findPlace("某地")).toMatchObject(expected);
});

test("网关的错误页用人话说出来", async () => {
  const gateway = vi.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response("<html>", { status: 502 }));
  expect(await findPlace("某地")).toEqual({ code: 400, msg: "服务暂时不可用，请稍后重试" });
  gateway.mockRestore();
});

test.each([
  [1, ["权限不足"]],
  [2, ["未找到服务"]],
  [3, []],
])("定位失败 (%i) 时提示 %j", async (code, titles) => {
  const error = { code, PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2 };
  const getCurrentPosition = (_found: unknown, failed: (error: unknown) => void) => failed(error);
  vi.stubGlobal("navigator", { geolocation: { getCurrentPosition } });
  alert.mockClear();
  expect(await locate()).toBeUndefined();
  expect(alert.mock.calls.map(([title]) => title)).toEqual(titles);
});
