import type { Page, Request } from "@playwright/test";
import { distance, gcjToWgs } from "../demo/world/geo";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  gate,
  mapView,
  middleOf,
  openDigitalFarm,
  shownRoute,
  signIn,
  signInAtTools,
  test,
  turnWheel,
} from "./support";

const PHONE = { longitude: 116.6, latitude: 39.9 };
const MIDDLE = { x: 195, y: 422 };
const GEOCODER = "/geocoder/v2/";

test.use({ geolocation: PHONE, permissions: ["geolocation"] });

/** By key, because features may cover each other. */
const pick = (page: Page, name: string | RegExp) => button(page, name).press("Enter");
const tap = (page: Page, position: { x: number; y: number }) => mapView(page).click({ position });

const bodiesOf = async (control: ControlClient, method: string, path: string) =>
  (await control.requests({ method, path })).map(({ body }) => body as Record<string, string>);
const metresFrom = (place: typeof PHONE, lon: unknown, lat: unknown) =>
  distance({ lon: place.longitude, lat: place.latitude }, { lon: Number(lon), lat: Number(lat) });

/** Presses a button, checks where it has led, and comes back. */
async function follow(page: Page, target: string | RegExp, name: string, params: object) {
  await pick(page, target);
  await expect.poll(() => shownRoute(page)).toMatchObject({ name, params });
  await expect(page.getByRole("heading", { name: "数字农场" })).toBeHidden();
  await button(page, "返回").click();
}

async function passHint(page: Page, text: string) {
  await expect(page.getByText(text)).toBeVisible();
  await button(page, "确认").click();
  await expect(page.getByText(text)).toBeHidden();
}

/** A close-up tile at the phone's longitude: the sign that the camera has arrived there. */
function isTileAtPhone(request: Request) {
  const [zoom = 0, column] = /tiles\/(\d+)\/(\d+)/.exec(request.url())?.slice(1).map(Number) ?? [];
  return zoom >= 16 && column === Math.floor(((PHONE.longitude + 180) / 360) * 2 ** zoom);
}

async function startNewFarm(page: Page) {
  const arrived = page.waitForRequest(isTileAtPhone);
  await button(page, "创建农场").click();
  await passHint(page, "点击地图标记新增农场的位置");
  await arrived;
}

async function nameFarm(page: Page, name: string) {
  await button(page, "确定位置").click();
  await field(page, "请输入农场名称").fill(name);
  await button(page, "确认").click();
}

test("第一个农场建在手机所在的位置，并成为当前农场", async ({ page, control }) => {
  await signInAtTools(page, 3);
  await page.getByRole("tab", { name: "首页" }).click();
  await startNewFarm(page);
  await tap(page, MIDDLE);

  await control.answer({ method: "POST", path: "/v1/farm/farm", body: { code: 500, msg: "服务繁忙" } });
  await nameFarm(page, " 青团农场 ");
  await expectToast(page, "服务繁忙");
  await button(page, "确定位置").click();
  await expect(field(page, "请输入农场名称")).toBeVisible();
  await expect(field(page, "请输入农场名称")).toHaveValue("青团农场");
  await button(page, "确认").click();

  await expectToast(page, "农场创建完成");
  await expect(button(page, "划地块")).toBeVisible();
  const [, farm] = await bodiesOf(control, "POST", "/v1/farm/farm");
  expect(farm).toMatchObject({ farm_name: "青团农场", address: expect.stringContaining("丰收路") });
  expect(metresFrom(PHONE, farm?.gpsx, farm?.gpsy)).toBeLessThan(5);

  await page.reload();
  await expect(page.getByRole("tab", { name: "首页" })).toHaveAttribute("aria-selected", "true");
  await expect(button(page, /^青团农场.*切换农场$/)).toBeVisible();
});

test("新农场只认最后一次点击的位置，建好后出现在农场列表里", async ({ page, control }) => {
  await signIn(page, 1);
  await button(page, /切换农场$/).click();
  await startNewFarm(page);
  await tap(page, { x: 60, y: 250 });
  await expect(button(page, "确定位置")).toBeVisible();

  // The second tap's answer is held back until the third has been answered.
  const held = gate();
  await page.route(
    `**${GEOCODER}**`,
    async (route) => {
      await held.opened;
      await route.fulfill({ json: { status: 0, result: { formatted_address: "迟到的地址" } } });
    },
    { times: 1 },
  );
  await tap(page, { x: 330, y: 250 });
  await expect(button(page, "确定位置")).toBeHidden();
  await tap(page, MIDDLE);
  await expect(button(page, "确定位置")).toBeVisible();
  const late = page.waitForResponse(`**${GEOCODER}**`);
  held.open();
  await late;

  await nameFarm(page, "第五农场");
  await expectToast(page, "农场创建完成");
  const [farm] = await bodiesOf(control, "POST", "/v1/farm/farm");
  expect(farm?.address).toContain("丰收路");
  expect(metresFrom(PHONE, farm?.gpsx, farm?.gpsy)).toBeLessThan(5);

  await button(page, "返回").click();
  await expect(button(page, "第五农场")).toBeVisible();
  await button(page, "返回").click();
  await expect(button(page, /^青禾示范农场.*切换农场$/)).toBeVisible();
});

test("搜索地址把地图移到那里；查不到地址的位置不能确定", async ({ page, control }) => {
  await signIn(page, 3, { common: { initTabKey: "TabHome" } });
  await startNewFarm(page);
  await field(page, "输入地址进行搜索").fill("云岭示范农场");
  const found = page.waitForResponse(`**${GEOCODER}**`);
  await page.keyboard.press("Enter");
  await found;

  await expect(async () => {
    await tap(page, MIDDLE);
    await expect(page.getByText(/云南省.*丰收路/)).toBeVisible({ timeout: 2000 });
  }).toPass();
  const [lat, lon] = (await control.requests({ path: GEOCODER })).at(-1)?.query.location?.split(",") ?? [];
  expect(metresFrom({ longitude: 102.8, latitude: 24.9 }, lon, lat)).toBeLessThan(10);

  await control.answer({ path: GEOCODER, body: { status: 1 } });
  await tap(page, { x: 60, y: 250 });
  await expectToast(page, "坐标转换地址失败");
  await expect(button(page, "确定位置")).toBeHidden();
});

test("划地块至少要三个点；不保存离开表单，画好的形状还在", async ({ page, control }) => {
  await openDigitalFarm(page, "F2");
  await pick(page, "农场 河湾新农场");
  await button(page, "划地块").click();
  await passHint(page, "点击地图绘制地块形状");

  await tap(page, MIDDLE);
  await tap(page, { x: 300, y: 422 });
  await tap(page, { x: 60, y: 200 });
  await button(page, "撤销").click();
  await expect(button(page, "确定")).toBeDisabled();
  await tap(page, { x: 300, y: 320 });
  await button(page, "确定").click();

  await button(page, "保存").click();
  await expectToast(page, "地块名称不能空");
  await expect(button(page, "编辑地块形状")).toBeHidden();
  await button(page, "取消").click();
  await tap(page, { x: 195, y: 320 });
  await button(page, "确定").click();
  await expect(field(page, "地块名称")).toBeVisible();

  await field(page, "地块名称").fill("河边地");
  await expect(button(page, "面积单位 亩")).toBeVisible();
  await button(page, "保存").click();
  await expect(button(page, "划地块")).toBeVisible();
  await expect(button(page, "地块 河边地")).toBeAttached();

  const [land = {}] = await bodiesOf(control, "POST", "/v1/farm/landparcel/");
  expect(land).toMatchObject({ id: "", farm_id: "F2", color: "#92C41D", area_unit_id: "U1" });
  expect(land).not.toHaveProperty("open_status");
  // 105 by 102 points of 0.92 metres.
  expect(Number(land.area)).toBeCloseTo(13.5, 0);
  const outline: [number, number][] = JSON.parse(land.coordinates ?? "");
  expect(outline).toHaveLength(4);
  const [first] = outline.map(([lat, lon]) => gcjToWgs({ lat, lon }));
  expect(metresFrom({ longitude: 116.58, latitude: 39.77 }, first?.lon, first?.lat)).toBeLessThan(5);

  // The next drawing starts empty, and "取消" brings the farm back.
  await button(page, "划地块").click();
  await passHint(page, "点击地图绘制地块形状");
  await expect(button(page, "确定")).toBeDisabled();
  await expect(button(page, "地块 河边地")).not.toBeAttached();
  await button(page, "取消").click();
  await pick(page, "地块 河边地");
  await button(page, "删除").click();
  await button(page, "确认").click();
  await expectToast(page, "删除成功");
});

/** From the farm's card to the filled form. */
async function drawLand(page: Page) {
  await button(page, "划地块").click();
  await passHint(page, "点击地图绘制地块形状");
  for (const corner of [MIDDLE, { x: 300, y: 422 }, { x: 300, y: 320 }]) await tap(page, corner);
  await button(page, "确定").click();
  await field(page, "地块名称").fill("河边地");
  await expect(button(page, "面积单位 亩")).toBeVisible();
}

test("刚建的农场，第一块地没存成：农场和画好的形状都还在", async ({ page, control }) => {
  await signIn(page, 3, { common: { initTabKey: "TabHome" } });
  await startNewFarm(page);
  await tap(page, MIDDLE);
  await nameFarm(page, "青团农场");
  await drawLand(page);
  await control.answer({ method: "POST", path: "/v1/farm/landparcel/", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "保存").click();
  await expectToast(page, "服务繁忙");
  await button(page, "取消").click();
  await button(page, "确定").click();
  await field(page, "地块名称").fill("河边地");
  await button(page, "保存").click();
  await expect(button(page, "地块 河边地")).toBeAttached();
  await expect(button(page, "农场 青团农场")).toBeAttached();
});

test("新地块存上了、答复却丢了：再发一次，还是一块", async ({ page, control }) => {
  await openDigitalFarm(page, "F2");
  await pick(page, "农场 河湾新农场");
  await drawLand(page);
  await page.route(/farm\/landparcel\/$/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, "保存").click();
  await button(page, "确认").click();
  await expect(button(page, "地块 河边地")).toHaveCount(1);
  const { data } = await control.api<{ land_parcel: unknown[] }>(1, "GET", "/v1/farm/farm/detail/F2");
  expect(data.land_parcel).toMatchObject([{ land_parcel_name: "河边地" }]);
});

test.describe("用手指", () => {
  test.use({ hasTouch: true });

  test("点在设备标记的正中，打开的是这台设备，不是旁边的预警，也不是刚选中的标记", async ({ page }) => {
    await openDigitalFarm(page, "F1");
    for (const name of ["电池节点6", "供电节点4", "供电节点28"]) {
      const { x, y } = await middleOf(button(page, `设备 ${name}`).first());
      await page.touchscreen.tap(x, y);
      await expect(button(page, new RegExp(`^查看设备 ${name}`))).toBeVisible();
    }
  });
});

test("地块改了，预警还跟着它；地块删了，预警一起消失", async ({ page, control }) => {
  await openDigitalFarm(page, "F1");
  await pick(page, "地块 4号甜椒地");
  await expect(page.getByText("未开放")).toBeVisible();
  await button(page, "编辑").click();

  await expect(field(page, "地块名称")).toHaveValue("4号甜椒地");
  await expect.poll(() => control.requests({ path: "/v1/farm/landparcel/L104" })).toHaveLength(1);
  await expect(page.getByRole("progressbar")).toBeHidden();
  await field(page, "地块名称").fill("东甜椒地");
  await field(page, "地块面积").fill("30");
  await turnWheel(button(page, "面积单位 亩"), 2);
  await expect(field(page, "地块面积")).toHaveValue("2");
  await button(page, "选择地块颜色").click();
  await page.getByRole("radio", { name: "天蓝色" }).click();
  await button(page, "确定").click();
  await button(page, "不开放").click();
  await button(page, "开放").click();
  await button(page, "编辑地块形状").click();
  await expect(page.getByRole("heading", { name: "画地块" })).toBeVisible();
  await tap(page, { x: 60, y: 120 });
  await button(page, "保存").click();
  await expect(field(page, "地块面积")).toHaveValue("2");

  await control.answer({ path: "/v1/farm/landparcel/edit", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "保存").click();
  await expectToast(page, "服务繁忙");
  await button(page, "保存").click();
  await expect(page.getByText("地块面积：2公顷")).toBeVisible();
  await expect(page.getByText("已开放")).toBeVisible();
  const saved = (await bodiesOf(control, "PUT", "/v1/farm/landparcel/edit")).at(-1);
  expect(saved).toMatchObject({ id: "L104", farm_id: "F1", color: "#2AAEE6" });
  expect(JSON.parse(saved?.coordinates ?? "")).toHaveLength(5);
  await expect(button(page, "3 条预警 东甜椒地")).toBeAttached();

  await button(page, "删除").click();
  await expect(page.getByText("是否删除地块“东甜椒地”?")).toBeVisible();
  await button(page, "确认").click();
  await expectToast(page, "删除成功");
  await expect(button(page, /东甜椒地/)).toHaveCount(0);
  await expect(button(page, "1 条预警 5号生菜地")).toBeAttached();
});

test("设备卡片只显示最后点的设备，加载失败也能进入设备", async ({ page, control }) => {
  const device = (device_id: string, device_type: number, gpsx: number) => ({
    device_id,
    device_type,
    gpsx,
    gpsy: "39.841",
  });
  const devices = [device("D010001", 1, 116.468), device("D130002", 13, 116.472), device("D150001", 15, 116.474)];
  await control.answer({ path: "/v1/farm/farm/detail/F1", merge: { data: { device: devices } } });
  const held = gate();
  await page.route("**/D010001/1/latest/image/location", (route) => held.opened.then(() => route.continue()));
  await openDigitalFarm(page, "F1");

  await pick(page, "设备 D010001");
  await pick(page, "设备 D130002");
  await expect(button(page, "查看设备 虫情灯2")).toContainText("离线");
  const late = page.waitForResponse("**/D010001/1/latest/image/location");
  held.open();
  await late;
  await expect(button(page, "查看设备 虫情灯2")).toBeVisible();

  await control.answer({ path: "/v1/data/collection/D130002/13/latest/image/location", status: 500 });
  await pick(page, "设备 D130002");
  await expect(button(page, "查看设备")).toContainText("加载失败");
  await follow(page, "查看设备", "DeviceMonitor", { device: { device_id: "D130002", device_type: 13 } });
  await pick(page, "设备 D150001");
  await follow(page, /^查看设备 .*控制器/, "ControllerDetail", { deviceID: "D150001" });
});

test("设备再多，农场、地块和预警也都点得到，并通向各自的页面", async ({ page }) => {
  await openDigitalFarm(page, "F1");
  await pick(page, "农场 青禾示范农场");
  await follow(page, "查看农场 青禾示范农场", "FarmDetail", { farmID: "F1" });
  await pick(page, "地块 4号甜椒地");
  const land = { is_owner: 1, farm_id: "F1", farm_name: "青禾示范农场", landInfo: { land_parcel_id: "L104" } };
  await follow(page, "查看地块 4号甜椒地", "LandDetail", land);

  // A finger's press: devices stand all around this badge.
  await button(page, "3 条预警 4号甜椒地").click();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "ForewarningPushList", params: { mode: 1, land_id: "L104" } });
  await expect(page.getByText("测量空气温度: 0℃，低于最低安全空气温度0℃")).toBeVisible();
});

test("审核通过的农场可以共享，被拒绝时按钮不变", async ({ page, control }) => {
  await openDigitalFarm(page, "F1");
  await pick(page, "农场 青禾示范农场");
  await button(page, "共享").click();
  await expect(button(page, "取消共享")).toBeVisible();
  expect(await control.requests({ path: "/v1/farm/farm/share/F1" })).toMatchObject([{ query: { share: "1" } }]);

  await control.answer({ path: "/v1/farm/farm/share/F1", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "取消共享").click();
  await expectToast(page, "服务繁忙");
  await expect(button(page, "取消共享")).toBeVisible();
});

for (const [farmId, text, action] of [
  ["F2", "因您的农场尚未审核，需要系统审核通过，才可以共享农场哦", "去审核"],
  ["F3", "您的农场资料正在审核，请耐心等候", "修改资料"],
  ["F4", "您的农场资料未通过审核", "重新审核"],
] as const)
  test(`没有通过审核的农场不能共享，只能“${action}”`, async ({ page, control }) => {
    await openDigitalFarm(page, farmId);
    await pick(page, /^农场 /);
    await button(page, "共享").click();
    await expect(page.getByText(text)).toBeVisible();
    await button(page, action).click();
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "FarmReview", params: { farmID: farmId } });
    expect(await control.requests({ path: "/v1/farm/farm/share/*" })).toEqual([]);
  });

test("加载失败可以重试；不是农场主只能看", async ({ page, control }) => {
  await control.answer({ path: "/v1/farm/farm/detail/F5", body: { code: 200, data: null } });
  await openDigitalFarm(page, "F5");
  await expect(page.getByText("农场加载失败")).toBeVisible();
  await button(page, "重试").click();

  await pick(page, "农场 溪口农场");
  await expect(button(page, "查看农场 溪口农场")).toBeVisible();
  await expect(button(page, /共享|划地块/)).toHaveCount(0);
  await pick(page, "地块 1号番茄地");
  await expect(button(page, "查看地块 1号番茄地")).toBeVisible();
  await expect(button(page, /编辑|删除/)).toHaveCount(0);
  await expect(field(page, "输入地址进行搜索")).toHaveCount(0);

  await tap(page, { x: 20, y: 120 });
  await expect(button(page, "查看地块 1号番茄地")).toBeHidden();
});
