import type { Locator, Page, Route } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  holdBack,
  mapView,
  openRoute,
  openTab,
  radio,
  type Slices,
  sheet,
  shownRoute,
  signIn,
  signInAtTools,
  signInByForm,
  storedState,
  test,
} from "./support";

const DEVICES = "/v1/device/distribution/";
const FARMS = "/v1/farm/farm/near/list";

/** The user stands at the farm 河湾新农场, far from the crowd of devices. */
const HERE = { longitude: 116.58, latitude: 39.77 };
test.use({ geolocation: HERE, permissions: ["geolocation"] });

const near = (step: number) => ({ gps_x: HERE.longitude + 0.0005, gps_y: HERE.latitude + step * 0.0004 });
const MONITOR = { device_id: "D010001", device_type: 1, name: "示范棚监测仪", owner: 1, ...near(1) };
const LAMP = { device_id: "D130001", device_type: 13, name: "示范棚虫情灯", owner: 2, ...near(-1) };
const CONTROLLER = { device_id: "D151101", device_type: 15, name: "邻居的控制器", owner: 0, ...near(-2) };

const cards = (page: Page) => button(page, /^查看(农场|设备|地块)/);
const strip = (page: Page) => page.getByRole("group", { name: "附近的设备" });

async function expectMarkers(page: Page, ...names: string[]) {
  const labels = () => button(page, /^(农场|设备) /).evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel).sort());
  await expect.poll(labels).toEqual(names.sort());
}
const ALL_MARKERS = ["农场 河湾新农场", ...[MONITOR, LAMP, CONTROLLER].map(({ name }) => `设备 ${name}`)];

/** The map at zoom 16 on the user, with one farm and three devices in view. */
async function openMap(page: Page, control: ControlClient, common: Slices[string] = {}) {
  await control.answer({ path: DEVICES, body: { code: 200, data: [MONITOR, LAMP, CONTROLLER] }, times: null });
  await signIn(page, 1, { common: { initTabKey: "Discovery", ...common } });
  await expectMarkers(page, ...ALL_MARKERS);
}

/** Where the camera came to rest last, as the request for the farms around it tells. */
async function cameraPlace(control: ControlClient) {
  const query = (await control.requests({ path: FARMS })).at(-1)?.query;
  return [query?.gpsX, query?.gpsY].map((degrees) => Number(degrees).toFixed(2)).join();
}

const pressKey = (page: Page, key: string) => mapView(page).press(key);

async function search(page: Page, text: string) {
  const field = page.getByPlaceholder("搜索农场或设备名称");
  // The search page stays open after a search that found nothing.
  if (!(await field.isVisible())) await openWith(page, "搜索", field);
  await field.fill(text);
  await field.press("Enter");
}

async function openWith(page: Page, name: string, opened: Locator) {
  await button(page, name).click();
  await expect(opened).toBeVisible();
}

const press = (page: Page, dialog: string, name: string | RegExp) =>
  sheet(page, dialog).getByRole("button", { name }).click();

async function filter(page: Page, choose: () => Promise<unknown>) {
  await openWith(page, "筛选", sheet(page, "筛选"));
  await choose();
  await press(page, "筛选", "确定");
  await expect(sheet(page, "筛选")).toBeHidden();
}

async function chooseRegion(page: Page, province?: string) {
  await sheet(page, "筛选").getByRole("group", { name: "选择城市定位" }).getByRole("button").click();
  if (province) await radio(page, province).click();
  await press(page, "选择区域", "确定");
  await expect(sheet(page, "选择区域")).toBeHidden();
}

test("地图上的点在断网和重启后还在，换了用户就没有了", async ({ page, control }) => {
  await openMap(page, control);
  await control.clearAnswers();
  for (const path of [DEVICES, FARMS]) await control.answer({ path, status: 503, times: null });
  await page.reload();
  await expect.poll(() => cameraPlace(control)).toBe("116.58,39.77");
  await expectMarkers(page, ...ALL_MARKERS);

  await control.clearAnswers();
  await control.answer({ path: DEVICES, status: 503, times: null });
  await control.answer({ path: FARMS, body: { code: 200, data: [{ farm_id: "F6", ...near(2) }] }, times: null });
  await signIn(page, 8, { common: { initTabKey: "Discovery" } });
  await expectMarkers(page, "农场 F6");
});

test("还没画好的地图说正在加载，画好就不说了", async ({ page, control }) => {
  const letThrough = await holdBack(page, /maplibre-gl-csp-(?!worker)/);
  const waiting = page.getByRole("progressbar", { name: "地图加载中" });
  const opened = openMap(page, control);
  await expect(waiting).toBeVisible();
  await letThrough();
  await opened;
  await expect(waiting).toHaveCount(0);
});

for (const [what, address] of [
  ["地图", /maplibre-gl-csp-(?!worker)/],
  ["地图后台", /maplibre-gl-csp-worker/],
  ["底图", /style\.json/],
  ["标记", /farm-[^/]+\.png/],
] as const) {
  test(`断线几秒时没来的${what}，不用重新打开也会来`, async ({ page, control }) => {
    let asked = 0;
    await page.route(address, (route) => (asked++ ? route.continue() : route.abort()));
    await openMap(page, control);
    await expect.poll(() => asked).toBeGreaterThan(1);
  });
}

test("底图缺了永远不会来的一块，别的图块不跟着重来", async ({ page, control }) => {
  const asked: string[] = [];
  await page.clock.install();
  await page.route(/tiles\/\d/, (route) => {
    const isFirst = asked.push(route.request().url()) === 1;
    return isFirst ? route.fulfill({ status: 403 }) : route.continue();
  });
  await openMap(page, control);
  await page.clock.fastForward(30_000);
  const soFar = asked.length;
  await pressKey(page, "+");
  await expect.poll(() => asked.length).toBeGreaterThan(soFar);
  expect(asked.filter((address, at) => asked.indexOf(address) < at)).toEqual([]);
});

test("在别的页面时换了地方的设备，回到地图就在新的地方", async ({ page, control }) => {
  const bottomTab = (name: string) => page.getByRole("tab", { name, exact: true });
  await openMap(page, control);
  await bottomTab("工具").click();
  await control.clearAnswers();
  const moved = { ...MONITOR, name: "新棚监测仪" };
  await control.answer({ path: DEVICES, body: { code: 200, data: [moved] }, times: null });
  await bottomTab("地图").click();
  await expectMarkers(page, "农场 河湾新农场", "设备 新棚监测仪");
});

test("清除缓存后，地图上的点也没有了", async ({ page, control }) => {
  await openMap(page, control);
  // The map asks again when the user comes back, and would soon have its points once more.
  await control.clearAnswers();
  for (const path of [DEVICES, FARMS]) await control.answer({ path, status: 503, times: null });
  await openRoute(page, "Settings");
  await button(page, "清除缓存").click();
  await button(page, "返回").click();
  await expect(button(page, "定位")).toBeVisible();
  await expectMarkers(page);
});

test("别的页面送来的农场胜过自己的位置，而且只去一次", async ({ page, control }) => {
  const tab = (name: string) => page.getByRole("tab", { name, exact: true });
  await signInAtTools(page);
  await openTab(page, "Discovery", { moveToFarm: { farm_id: "F6", lat: "24.9", lng: "102.8" } });
  await expect(cards(page)).toHaveText([/云岭示范农场/]);
  await expect(button(page, "农场 云岭示范农场")).toBeAttached();
  expect(await cameraPlace(control)).toBe("102.80,24.90");

  await button(page, "关闭").click();
  await button(page, "定位").click();
  await tab("工具").click();
  await tab("地图").click();
  await expect(button(page, "农场 河湾新农场")).toBeAttached();
  await expect(cards(page)).toHaveCount(0);

  await openTab(page, "Discovery", { moveToDevice: { device_id: "D010001", device_type: 1, lat: 0, lng: 0 } });
  await expect(cards(page)).toHaveText([/示范棚监测仪/]);
  expect(await cameraPlace(control)).toBe("116.58,39.77");
});

test("没有农场的新用户从地图开始，引导只有一层", async ({ page }) => {
  const gotIt = page.getByRole("button", { name: /知道了/, includeHidden: true });
  await signInByForm(page, 3);
  await gotIt.click();
  await gotIt.filter({ hasText: "在地图上发现农场和设备" }).click();
  await expect(button(page, "搜索")).toBeVisible();
  await button(page, "搜索").click();
  await expect(page.getByPlaceholder("搜索农场或设备名称")).toBeFocused();
  await page.goBack();
  await expect(button(page, "定位")).toBeVisible();
});

test.describe("远在上海", () => {
  test.use({ geolocation: { longitude: 121.47, latitude: 31.23 } });

  test("演示的农场都在北京，地图从第一个农场开始", async ({ page, control }) => {
    await signIn(page, 1, { common: { initTabKey: "Discovery" } });
    await expect(button(page, "农场 青禾示范农场")).toBeAttached();
    expect(await cameraPlace(control)).toBe("116.47,39.84");
  });
});

test.describe("定位被拒绝", () => {
  test.use({ permissions: [] });

  test("新用户先看完引导，再得知权限不足", async ({ page }) => {
    await page.addInitScript(() => {
      const refusal = { code: 1, PERMISSION_DENIED: 1 } as GeolocationPositionError;
      navigator.geolocation.getCurrentPosition = (_, refuse) => {
        refuse?.(refusal);
        Reflect.set(window, "refused", true);
      };
    });
    await signInByForm(page, 3);
    await page.waitForFunction(() => Reflect.has(window, "refused"));
    await button(page, /知道了/).click();
    await button(page, /在地图上发现农场和设备.*知道了/).click();
    await expect(page.getByText("请前往授权本应用定位所需权限")).toBeVisible();
  });
});

test("搜到农场：地图移过去，画出地块，地块有自己的卡片", async ({ page, control }) => {
  await openMap(page, control);
  await search(page, " 示范 ");
  await expect(button(page, /^(农场|设备) .*示范/)).toHaveText([/青禾/, /云岭/, /监测仪/, /节点/, /虫情灯/]);
  await button(page, "农场 青禾示范农场").click();

  await expect(cards(page)).toHaveText([/青禾示范农场.*农场主: 何小禾32/]);
  await expect.poll(() => cameraPlace(control)).toBe("116.47,39.84");
  await button(page, /^地块 24号/).press("Enter");
  await expect(cards(page)).toHaveText([/24号.*地块面积：[\d.]+亩未知/]);
  await button(page, "关闭").click();
  await expect(cards(page)).toHaveCount(0);
  await expect(button(page, /^地块 24号/)).toBeAttached();
});

test("搜索失败保留原结果；没有位置的设备只开卡片，地图不动", async ({ page, control }) => {
  await openMap(page, control);
  await search(page, "没有这个名字");
  await expect(page.getByText("无搜索结果")).toBeVisible();

  const nowhere = { device_id: "D010006", device_type: 1, name: "没定位的设备" };
  await control.answer({ path: "/v1/farm/farm", status: 500 });
  await control.answer({ path: "/v1/device/common/search/**", body: { code: 200, data: [nowhere] } });
  await search(page, "设备");
  await expect(button(page, "设备 没定位的设备")).toBeVisible();
  await control.answer({ path: "/v1/device/common/search/**", status: 500 });
  await search(page, "没有这个名字");
  await expectToast(page, "搜索失败");

  await button(page, "设备 没定位的设备").click();
  await expect(cards(page)).toHaveText([/北京市/]);
  await expectMarkers(page, ...ALL_MARKERS);
  expect(await cameraPlace(control)).toBe("116.58,39.77");
});

test.describe("with movement", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("接连点几个标记，只留下最后一张卡片", async ({ page, control }) => {
    await openMap(page, control);
    await control.answer({ path: "/v1/data/collection/D010001/**", delay_ms: 800 });
    for (const name of ["农场 河湾新农场", "设备 示范棚监测仪", "农场 河湾新农场", "设备 示范棚虫情灯"]) {
      await button(page, name).press("Enter");
      expect(await cards(page).count()).toBeLessThan(2);
    }
    await expect(cards(page)).toHaveText([/示范棚虫情灯/]);
    await expect(button(page, /^已选中/)).toHaveAccessibleName("已选中 示范棚虫情灯");

    await page.mouse.click(60, 120);
    await expect(cards(page)).toHaveCount(0);
  });
});

test("卡片加载失败可以再点；别人的控制器打不开，搜到的自己的能打开", async ({ page, control }) => {
  await openMap(page, control);
  await control.answer({ path: "/v1/farm/farm/F2", body: { code: 200, data: {} } });
  await button(page, "农场 河湾新农场").press("Enter");
  await expect(cards(page)).toHaveText(["加载失败"]);
  await button(page, "已选中 河湾新农场").press("Enter");
  await expect(cards(page)).toHaveText([/河湾村/]);

  await button(page, "设备 邻居的控制器").press("Enter");
  await button(page, /^查看设备 ./).click();
  await expectToast(page, "您暂无权限查看哦");

  await search(page, "控制器1");
  await button(page, /^设备 .*控制器1$/).click();
  await button(page, /^查看设备 .*控制器1$/).click();
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "ControllerDetail" });
});

test("卡片和设备条通向各自的页面", async ({ page, control }) => {
  const follow = async (card: string | RegExp, name: string, params: object, there?: () => Promise<void>) => {
    await button(page, card).click();
    await expect.poll(() => shownRoute(page)).toMatchObject({ name, params });
    await there?.();
    await button(page, "返回").click();
  };
  await openMap(page, control);
  await button(page, "设备 示范棚监测仪").press("Enter");
  await follow("查看设备 示范棚监测仪", "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
  await pressKey(page, "+");
  await follow("查看设备 示范棚虫情灯", "DeviceMonitor", { device: { device_id: "D130001", device_type: 13 } });

  await openTab(page, "Discovery", { moveToFarm: { farm_id: "F1", lat: 39.84, lng: 116.47 } });
  await expect(button(page, /^已选中/)).toHaveAccessibleName("已选中 青禾示范农场");
  await follow("查看农场 青禾示范农场", "FarmDetail", { farmID: "F1" }, async () => {
    await button(page, "点赞 32").click();
    await expect(button(page, "已点赞 33")).toBeVisible();
  });
  await expect(button(page, "查看农场 青禾示范农场")).toHaveText(/33$/);
  await button(page, /^地块 24号/).press("Enter");
  const land = { is_owner: 0, farm_id: "F1", farm_name: "青禾示范农场", landInfo: { land_parcel_id: "L124" } };
  await follow(/^查看地块 24号/, "LandDetail", land);
});

test("一种标记的图片没能下载，别的标记照样画出来", async ({ page, control }) => {
  await page.route("**/snare4*.png", (route) => route.abort());
  await control.answer({ path: DEVICES, body: { code: 200, data: [MONITOR, LAMP] }, times: null });
  await signIn(page, 1, { common: { initTabKey: "Discovery" } });
  await expectMarkers(page, "农场 河湾新农场", "设备 示范棚监测仪");
});

test("放大到16级以上，设备条代替卡片，标记跟着滑动走", async ({ page, control }) => {
  await openMap(page, control);
  await button(page, "农场 河湾新农场").click();
  await expect(cards(page)).toHaveText([/河湾新农场/]);
  await expect(strip(page)).toBeHidden();

  await pressKey(page, "+");
  await expect(strip(page).getByRole("button")).toHaveText([/在线/, /在线/, /在线/]);
  await expect(button(page, /^查看农场/)).toBeHidden();

  const row = strip(page).getByRole("button", { name: "示范棚虫情灯" });
  await strip(page).evaluate((list) => list.scrollTo({ left: 10 }));
  await row.evaluate((card) => card.scrollIntoView({ inline: "center" }));
  await expect(button(page, /^已选中/)).toHaveAccessibleName("已选中 示范棚虫情灯");

  await pressKey(page, "-");
  await expect(strip(page)).toBeHidden();
});

test("按种类和权限筛选；设备面板的勾选到确定才算数", async ({ page, control }) => {
  await openMap(page, control);
  await filter(page, () => radio(page, "我的").click());
  await expectMarkers(page, "农场 河湾新农场", "设备 示范棚监测仪");

  await filter(page, async () => {
    await press(page, "筛选", "设备");
    await radio(page, "全部设备").click();
    await press(page, "设备类型", "返回");
    await expect(radio(page, "全部")).toBeChecked();
    await radio(page, "授权的").click();
    await press(page, "筛选", "设备");
    await expect(radio(page, "全部设备")).toBeChecked();
    await press(page, "设备类型", "确定");
  });
  await expectMarkers(page, "设备 示范棚虫情灯");

  await filter(page, () =>
    radio(page, "农场")
      .click()
      .then(() => radio(page, "全部权限").click()),
  );
  await expectMarkers(page, "农场 河湾新农场");

  // With no kind marked at all, the map goes on showing what it showed.
  await filter(page, () => press(page, "筛选", "设备").then(() => press(page, "设备类型", "确定")));
  await expectMarkers(page, "农场 河湾新农场");

  await filter(page, () => press(page, "筛选", "重置"));
  await expectMarkers(page, ...ALL_MARKERS);
});

test("换了区域，上一个区域迟到的回答不算；不选区域就回到原来的点", async ({ page, control }) => {
  await openMap(page, control);
  // Without the geocoder the camera stays, and with it the view on every point of this test.
  await control.answer({ path: "/geocoder/**", status: 503, times: null });
  const regionDevice = (name: string) => ({ code: 200, data: [{ ...MONITOR, device_id: name, name }] });
  const held: Route[] = [];
  await page.route("**/distribution/region/11", (route) => void held.push(route));
  await control.answer({ path: `${DEVICES}region/12`, body: regionDevice("天津的") });

  await filter(page, () => chooseRegion(page, "北京市"));
  await expectMarkers(page, "农场 河湾新农场");
  await filter(page, () => chooseRegion(page, "天津市"));
  await Promise.all([page.waitForResponse("**/region/11"), held[0]?.fulfill({ json: regionDevice("北京的") })]);
  await expectMarkers(page, "设备 天津的");

  await filter(page, () => chooseRegion(page));
  await expectMarkers(page, ...ALL_MARKERS);

  await control.clearAnswers();
  await filter(page, () => chooseRegion(page, "云南省"));
  await expect.poll(() => cameraPlace(control)).toBe("102.80,24.90");
});

test("第三次移动地图时出现筛选提示，关掉后不再出现", async ({ page, control }) => {
  const tip = page.getByText("筛选条件功能包含城市、设备、农场的筛选");
  const move = async (key: string) => {
    const before = await control.requests({ path: FARMS });
    await pressKey(page, key);
    await expect.poll(() => control.requests({ path: FARMS })).not.toEqual(before);
  };
  await openMap(page, control, { mapFilterTipShowed: false });
  await move("-");
  await expect(tip).toBeHidden();
  await move("-");
  await button(page, "关闭提示").click();
  await expect(tip).toBeHidden();

  await expect.poll(async () => (await storedState(page)).common?.mapFilterTipShowed).toBe(true);
  await page.reload();
  await expectMarkers(page, ...ALL_MARKERS);
  for (const key of "---") await move(key);
  await expect(tip).toBeHidden();
});
