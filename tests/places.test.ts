import type { Page } from "@playwright/test";
import { wgsToGcj } from "../demo/world/geo";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  holdBack,
  mapView,
  middleOf,
  openRoute,
  RECORDED,
  signInAtTools,
  tab,
  test,
  turnWheel,
} from "./support";

const GEOCODER = "/geocoder/v2/";
const SAVE_DEVICE = "/v1/device/config/location/v2/D050001/5";
const START = { lng: 116.47, lat: 39.84 };
const START_ADDRESS = "北京市朝阳区小红门乡丰收路1号";
const PHONE = { longitude: 116.58, latitude: 39.77 };
const PHONE_ADDRESS = "北京市通州区马驹桥镇丰收路1号";
/** A county that the geocoder knows, and where it lies. */
const SEARCHED = { text: "昌平", lng: 116.41, lat: 40.22 };
/** Degrees of longitude in one point of the screen, at the zoom at which a place is shown. */
const DEGREES_A_POINT = 360 / (512 * 2 ** 18);

test.use({ geolocation: PHONE, permissions: ["geolocation", "clipboard-read", "clipboard-write"] });

const near = (degrees: number, digits = 5) => expect.closeTo(degrees, digits);
const pointsEast = (points: number, of = START.lng) => near(of + points * DEGREES_A_POINT);
const pin = (page: Page) => page.getByRole("img", { name: "定位图钉" });
const toolsTab = (page: Page) => tab(page, "工具");
const address = (page: Page) => field(page, "地址");

async function open(page: Page, name: string, params?: object) {
  await signInAtTools(page);
  const calls = await openRoute(page, name, params);
  // A click beside the map is lost while the card still slides in.
  await expect.poll(async () => (await page.locator("canvas").boundingBox())?.x).toBe(0);
  return calls;
}

/** Taps the map so many points right of and below its middle. */
async function tap(page: Page, right: number, down = 0) {
  await mapView(page).hover();
  const { x, y } = await middleOf(mapView(page));
  await page.mouse.click(x + right, y + down);
}

/** Drags the map to the left, and lets it come to rest before letting go. */
async function panEast(page: Page, points: number) {
  const { y } = await middleOf(mapView(page));
  await page.mouse.move(300, y + 80);
  await page.mouse.down();
  await page.mouse.move(300 - points, y + 80, { steps: 4 });
  await page.mouse.up();
}

const expectPinAt = (page: Page, right: number, down = 0) =>
  expect
    .poll(async () => {
      const [tip, middle] = [await middleOf(pin(page)), await middleOf(mapView(page))];
      return Math.hypot(tip.x - middle.x - right, tip.y - middle.y - down);
    })
    .toBeLessThan(2);

const pressFor = async (page: Page, name: string, text: string) => {
  await button(page, name).click();
  await expect(page.getByText(text)).toBeVisible();
};

const lookUps = async (control: ControlClient) =>
  (await control.requests({ path: GEOCODER })).filter(({ query }) => query.location);
const refuseNextLookUp = (control: ControlClient) => control.answer({ path: GEOCODER, body: { status: 1 } });

test.describe("设备位置", () => {
  const openDevice = (page: Page, params: object = {}) =>
    open(page, "MapLocation", {
      title: "东田 & 1#节点",
      editable: true,
      latlng: { lng: String(START.lng), lat: String(START.lat) },
      info: { device_id: "D050001", device_type: 5 },
      callback: RECORDED,
      ...params,
    });
  const edit = async (page: Page) => {
    await button(page, "修改").click();
    await expect(pin(page)).toBeVisible();
  };
  const save = (page: Page) => pressFor(page, "保存", "保存成功");

  test("only a tap while editing moves the device, and a refused save can be repeated", async ({ page, control }) => {
    const saved = await openDevice(page);
    await expect(address(page)).toHaveValue(START_ADDRESS);
    await expect(address(page)).not.toBeEditable();
    await tap(page, -100);
    await edit(page);
    await expectPinAt(page, 0);
    expect(await lookUps(control)).toHaveLength(1);

    await tap(page, 150);
    await expectPinAt(page, 150);
    await expect(address(page)).not.toHaveValue(START_ADDRESS);
    await control.answer({ path: SAVE_DEVICE, body: { code: 403, msg: "权限不足" } });
    await pressFor(page, "保存", "权限不足");
    expect(saved).toEqual([]);

    await save(page);
    await expect(pin(page)).toBeHidden();
    await expect.poll(() => saved).toEqual([[pointsEast(150), near(START.lat)]]);
    const stored = await control.api(1, "GET", "/v1/device/common/name/location/status/version/info/D050001/5");
    expect(stored.data).toMatchObject({ location_longitude: saved[0]?.[0], location_latitude: saved[0]?.[1] });
  });

  test("a typed address brings the pin to what is saved, and stays as typed", async ({ page, control }) => {
    const saved = await openDevice(page);
    await edit(page);
    await tap(page, 120, 90);
    await expectPinAt(page, 120, 90);
    // The keyboard takes room from the map, which keeps its centre; the pin must stay on its ground.
    await page.setViewportSize({ width: 390, height: 540 });
    await expectPinAt(page, 120, 90);
    await address(page).clear();
    await address(page).pressSequentially(SEARCHED.text);

    await expectPinAt(page, 0);
    await save(page);
    await expect.poll(() => saved).toEqual([[near(SEARCHED.lng, 4), near(SEARCHED.lat, 4)]]);
    await expect(address(page)).toHaveValue(SEARCHED.text);
    const searches = (await control.requests({ path: GEOCODER })).flatMap(({ query }) => query.address ?? []);
    expect(searches).toEqual([SEARCHED.text]);
  });

  test("a save finds the typed address first, and saves nothing when there is none", async ({ page, control }) => {
    const saved = await openDevice(page);
    await expect(address(page)).toHaveValue(START_ADDRESS);
    await edit(page);
    await refuseNextLookUp(control);
    await address(page).fill("没有这个地方");
    await pressFor(page, "保存", "没有找到您要的位置，请在地图上确认");
    expect(await control.requests({ method: "PUT", path: SAVE_DEVICE })).toEqual([]);

    await address(page).fill(SEARCHED.text);
    await save(page);
    await expect.poll(() => saved).toEqual([[near(SEARCHED.lng, 4), near(SEARCHED.lat, 4)]]);
  });

  test("the map stays where the user has moved it, and shows the devices there", async ({ page, control }) => {
    const path = "/v1/device/distribution";
    const views = async () => (await control.requests({ path })).map(({ query }) => Number(query.gps_x));
    await openDevice(page);
    const answer = await page.evaluateHandle(() => {
      const waiting: PositionCallback[] = [];
      navigator.geolocation.getCurrentPosition = (tell) => void waiting.push(tell);
      return waiting;
    });
    await button(page, "定位").click();
    await control.answer({ path, delay_ms: 1500 });
    await button(page, "显示附近设备").click();
    await panEast(page, 100);
    await answer.evaluate((waiting, coords) => {
      for (const tell of waiting) tell({ coords } as GeolocationPosition);
    }, PHONE);
    await expect.poll(views).toEqual([START.lng, pointsEast(100)]);
  });

  test("the pin is in sight for editing after the map went to the phone, and the device has not moved", async ({
    page,
    control,
  }) => {
    const saved = await openDevice(page);
    const circles = async () => (await control.requests({ path: "/v1/device/distribution" })).map(({ query }) => query);
    await button(page, "显示附近设备").click();
    await expect(button(page, "隐藏附近设备")).toBeVisible();
    await expect.poll(circles).toEqual([{ gps_x: "116.47", gps_y: "39.84", radius: "1" }]);
    await button(page, "定位").click();
    await expect.poll(async () => Number((await circles()).at(-1)?.gps_x)).toBeCloseTo(PHONE.longitude);

    await edit(page);
    await expectPinAt(page, 0);
    await save(page);
    await expect.poll(() => saved).toEqual([[START.lng, START.lat]]);
  });

  test("a visitor cannot move the device, but is led to it under its exact name", async ({ page, control }) => {
    await refuseNextLookUp(control);
    const answerLookUp = await holdBack(page, /geocoder/);
    await openDevice(page, { editable: false });
    // The toast is gone again before a slow map has come, so its cause waits for the map.
    await answerLookUp();
    await expectToast(page, "坐标转换地址失败");
    await expect(button(page, "修改")).toBeHidden();

    await button(page, "导航").click();
    await button(page, "高德地图").click();
    await expect.poll(async () => (await control.outbox()).length).toBe(1);
    const [url = ""] = (await control.outbox()).map(({ body }) => (body as { url: string }).url);
    expect(Object.fromEntries(new URL(url).searchParams)).toMatchObject({ poiname: "东田 & 1#节点", lon: "116.47" });
  });

  test.describe("when locating is refused", () => {
    test.use({ permissions: [] });

    test("a searched address is still shown from close by", async ({ page }) => {
      const saved = await openDevice(page, { latlng: undefined });
      await button(page, "取消").click();
      await edit(page);
      const answerSearch = await holdBack(page, /geocoder.*address=/);
      await address(page).fill(SEARCHED.text);
      await answerSearch();
      await tap(page, 100);
      await save(page);
      await expect.poll(() => saved[0]?.[0]).toEqual(near(SEARCHED.lng + 100 * DEGREES_A_POINT, 4));
    });
  });

  test("a visitor is not asked where they are, though the device has no position", async ({ page }) => {
    await page.addInitScript(() => {
      navigator.geolocation.getCurrentPosition = () => void Reflect.set(window, "located", true);
    });
    await openDevice(page, { editable: false, latlng: undefined });
    await button(page, "显示附近设备").click();
    await expect(button(page, "隐藏附近设备")).toBeVisible();
    expect(await page.evaluate(() => "located" in window)).toBe(false);
    await button(page, "定位").click();
    await page.waitForFunction(() => "located" in window);
  });

  test("a device without a position starts at the phone, and saves nothing before a place is chosen", async ({
    page,
    control,
  }) => {
    const saved = await openDevice(page, { latlng: undefined });
    await button(page, "导航").click();
    await button(page, "百度地图").click();
    await expect(page.getByText("抱歉，跳转失败")).toBeVisible();
    await button(page, "确定").click();

    await edit(page);
    await expectPinAt(page, 0);
    await pressFor(page, "保存", "请先在地图上选择位置");
    expect(await control.requests({ method: "PUT", path: SAVE_DEVICE })).toEqual([]);
    expect(await lookUps(control)).toEqual([]);

    await tap(page, 50);
    await save(page);
    await expect.poll(() => saved).toEqual([[pointsEast(50, PHONE.longitude), near(PHONE.latitude)]]);
  });
});

test.describe("农场位置", () => {
  const openFarm = (page: Page, farm: object = { address: "村东头", gpsx: START.lng, gpsy: START.lat }) =>
    open(page, "FarmLocationEdit", { farmInfo: { farm_name: "河湾农场", ...farm }, callback: RECORDED });

  async function search(page: Page, text: string) {
    await address(page).fill(text);
    await address(page).press("Enter");
  }

  test("the stored address survives a failed look-up of the unchanged point", async ({ page, control }) => {
    await refuseNextLookUp(control);
    const saved = await openFarm(page);
    await expect.poll(async () => (await lookUps(control))[0]?.status).toBe(200);
    await button(page, "保存").click();
    await expect.poll(() => saved).toEqual([[{ address: "村东头", gpsx: START.lng, gpsy: START.lat }]]);
    await expect(pin(page)).toBeHidden();
  });

  test("a moved point never leaves with the old address", async ({ page, control }) => {
    const saved = await openFarm(page);
    await expect(address(page)).toHaveValue(START_ADDRESS);
    await control.answer({ path: GEOCODER, body: { status: 1 }, delay_ms: 1000 });
    await tap(page, 80);
    await button(page, "保存").click();
    await expect.poll(() => saved).toEqual([[{ address: null, gpsx: pointsEast(80), gpsy: near(START.lat) }]]);
  });

  test("a late address loses against a newer position", async ({ page, control }) => {
    await openFarm(page);
    await expect(address(page)).toHaveValue(START_ADDRESS);
    await control.answer({ path: GEOCODER, merge: { result: { formatted_address: "迟到的地址" } }, delay_ms: 1500 });
    const late = page.waitForResponse(async (answer) => (await answer.text().catch(() => "")).includes("迟到的地址"));
    await tap(page, 80);
    await button(page, "定位").click();
    await expect(address(page)).toHaveValue(PHONE_ADDRESS);
    await late;
    await expectPinAt(page, 0);
    await expect(address(page)).toHaveValue(PHONE_ADDRESS);
  });

  test("a search keeps its text, and the very next pan is reported again", async ({ page, control }) => {
    const saved = await openFarm(page);
    await expect(address(page)).toHaveValue(START_ADDRESS);
    // The second search ends where the camera stands, so no end of a move follows it.
    for (const text of [SEARCHED.text, `${SEARCHED.text}区`]) {
      await Promise.all([page.waitForResponse(/address=/), search(page, text)]);
    }
    await panEast(page, 100);
    await expect(address(page)).toHaveValue(/昌平区兴寿镇/);
    expect(await lookUps(control)).toHaveLength(2);
    await expectPinAt(page, 0);
    await button(page, "保存").click();
    await expect.poll(() => saved).toMatchObject([[{ gpsx: near(SEARCHED.lng + 100 * DEGREES_A_POINT, 4) }]]);
  });

  test("saving straight after a search hands back the text with the found point", async ({ page, control }) => {
    const saved = await openFarm(page, {});
    await pressFor(page, "保存", "请先在地图上选择位置");
    await control.answer({ path: GEOCODER, delay_ms: 1500 });
    await search(page, SEARCHED.text);
    await button(page, "保存").click();
    await expect(page.getByText("请稍作等待").or(toolsTab(page)).first()).toBeVisible();
    await expect
      .poll(() => saved)
      .toEqual([[{ address: SEARCHED.text, gpsx: near(SEARCHED.lng, 4), gpsy: near(SEARCHED.lat, 4) }]]);
  });
});

test.describe("画地块", () => {
  const STORED = [
    [39.8412345, 116.4761],
    [39.8412345, 116.4785],
    [39.8431, 116.4785],
    [39.8431, 116.4761],
  ];
  const openOutline = (page: Page, coords: string) =>
    open(page, "LandPolygonEdit", { coords, color: "#E8A33D", callback: RECORDED });
  const outlineIn = (saved: unknown[][]) => JSON.parse(String(saved[0]?.[0] ?? null));

  test("corners that nobody moved are written back exactly", async ({ page }) => {
    const saved = await openOutline(page, JSON.stringify(STORED));
    await button(page, "清空").click();
    await page.getByRole("alertdialog").getByRole("button", { name: "取消" }).click();
    await button(page, "撤销").click();
    await tap(page, 0);
    await button(page, "保存").click();
    await expect.poll(() => outlineIn(saved)).toEqual([...STORED.slice(0, 3), [near(39.84217, 4), near(116.4773, 4)]]);
  });

  test("a broken outline opens empty, and a new one needs three corners", async ({ page }) => {
    const saved = await openOutline(page, "[[39.84,116.47],[39.85,");
    await tap(page, -100, 100);
    await button(page, "清空").click();
    await button(page, "确认").click();
    await tap(page, 0);
    await tap(page, 100);
    await pressFor(page, "保存", "请绘制完整的图像");
    expect(saved).toEqual([]);

    await tap(page, 100, 100);
    await button(page, "保存").click();
    await expect(toolsTab(page)).toBeVisible();
    const middle = wgsToGcj({ lon: 116.472675539, lat: 39.8395224503 });
    await expect
      .poll(() => outlineIn(saved))
      .toEqual([[near(middle.lat, 4), near(middle.lon, 4)], expect.anything(), expect.anything()]);
  });
});

test.describe("面积测量", () => {
  test("a refused position is explained after the hint, not over it", async ({ page, context }) => {
    await signInAtTools(page);
    await context.clearPermissions();
    const drawn = page.waitForResponse(/tiles/);
    await openRoute(page, "AreaMeasure");
    await drawn;
    await button(page, "确认").click();
    await expect(page.getByText("点击地图进行地块绘制")).toBeHidden();
    await expect(page.getByText("请前往授权本应用定位所需权限")).toBeVisible();
  });

  test("a field is measured, converted from its square metres each time, and copied", async ({ page }) => {
    test.slow();
    await open(page, "AreaMeasure");
    await expect(page.getByText("点击地图进行地块绘制")).toBeVisible();
    await button(page, "确认").click();
    await field(page, "输入地址查找位置").fill("查无此地");
    await page.keyboard.press("Enter");
    await expectToast(page, "解析失败");
    await field(page, "输入地址查找位置").fill("朝阳");
    await Promise.all([page.waitForResponse(/address=/), page.keyboard.press("Enter")]);

    await tap(page, 0);
    await tap(page, 100);
    await button(page, "测算").click();
    await expect(page.getByText("请绘制完整的多边形，至少需要3个顶点")).toBeVisible();
    await button(page, "确认").click();
    await tap(page, 100, 100);
    await tap(page, 0, 100);
    await pressFor(page, "测算", "计算结果：");

    // At this zoom and latitude 100 points are 91.6 m.
    const result = page.getByRole("dialog", { name: "计算结果" });
    await expect(result).toContainText(/8[34]\d\d(\.\d\d?)? 平方米/);
    const [measured] = (await result.innerText()).match(/[\d.]+/) ?? [];
    const changeUnit = async (steps: number, text: string) => {
      await turnWheel(button(page, "切换单位"), steps);
      await expect(result).toContainText(text);
    };
    await changeUnit(1, "0.01 平方千米");
    await changeUnit(-1, `${measured} 平方米`);
    await button(page, "复制结果").click();
    await expectToast(page, "已复制结果");
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(`${measured}平方米`);

    await changeUnit(1, "平方千米");
    await page.goBack();
    await expect(result).toBeHidden();
    await button(page, "撤销").click();
    await button(page, "测算").click();
    await expect(result).toBeVisible();
    await expect(result).toContainText(/4[12]\d\d(\.\d\d?)? 平方米/);
  });
});
