import { expect, test, vi } from "vitest";
import type { LngLat } from "@/records";
import { control } from "../../../tests/support/service";
import { openMapNavigation } from "./openMapNavigation";

const overlays = vi.hoisted(() => ({ alert: vi.fn(), showActionSheet: vi.fn() }));
vi.mock("../overlays", () => overlays);

/** Picks the first app of the sheet and gives the alerts that follow. */
async function navigateTo(position: LngLat | undefined) {
  overlays.alert.mockClear();
  openMapNavigation("虫情灯", position);
  const [apps, , choose] = overlays.showActionSheet.mock.lastCall ?? [];
  await choose(0, apps[0]);
  return overlays.alert.mock.calls;
}

test("没有位置或没装地图应用时，告诉用户跳转失败", async () => {
  const failure = [["提示", "抱歉，跳转失败"]];
  expect(await navigateTo(undefined)).toEqual(failure);
  expect(await control.outbox()).toEqual([]);

  expect(await navigateTo([116.404, 39.915])).toEqual([]);
  expect(JSON.stringify(await control.outbox())).toContain("baidumap://map/navi?location=39.9164");

  await control.answer({ path: "/__demo/outbox/open_url", body: { code: 404 } });
  expect(await navigateTo([116.404, 39.915])).toEqual(failure);
});
