import type { Locator, Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  card,
  expect,
  expectToast,
  fingersOn,
  openRoute,
  pull,
  shownRoute,
  signIn,
  switchAway,
  test,
  turnWheel,
} from "./support";

const NO_DATA = "图表暂时无数据显示";
const WEATHER = "/v1/farmweather/weather";
const COLLECTION = "/v1/data/collection";
const FAILURE = { code: 500, msg: "服务开小差了" };

type Chart = { type: number; config?: object };

const [NOW, HOURLY, DAILY] = [{ type: 1 }, { type: 2 }, { type: 3 }];
const deviceOf = (id: string) => ({ device_id: id, device_type: Number(id.slice(1, 3)), device_name: `设备${id}` });
const latest = (id: string) => ({ type: 4, config: deviceOf(id) });
const statistics = (id: string, period = 0) => ({ type: 5, config: { ...deviceOf(id), period } });

async function openBoard(page: Page, control: ControlClient, charts: Chart[]) {
  const chart_config = JSON.stringify(charts.map((chart, seq) => ({ config: {}, ...chart, seq })));
  const data = [{ id: "B1", name: "看板", owner: 1, chart_config }];
  await control.answer({ path: "/v1/farm/board/list/*", body: { code: 200, data }, times: null });
  await signIn(page);
}

const drawing = (within: Locator) => within.getByRole("img", { name: /个数据/ });

test("实时天气：十一个值，刷新失败时留着原来的", async ({ page, control }) => {
  const now = { cond_txt: "多云", cond_code: "none", tmp: "21", pres: "1012", collect_time: "2026-05-07 14:30" };
  await control.answer({ path: `${WEATHER}/now/*`, merge: { data: { now } } });
  await openBoard(page, control, [NOW]);
  const weather = card(page, "实时天气");
  await expect(weather.getByText("14:30 更新")).toHaveCount(11);
  for (const name of ["天气状况 多云", "空气温度 21℃", "大气压强 1012hPa"])
    await expect(weather.getByRole("group", { name })).toBeAttached();

  await control.answer({ path: `${WEATHER}/now/*`, body: FAILURE });
  await pull(page);
  await expectToast(page, FAILURE.msg);
  await expect(weather.getByRole("group", { name: "空气温度 21℃" })).toBeVisible();
});

test("用鼠标也拖得到最后一个天气值", async ({ page, control }) => {
  await openBoard(page, control, [NOW]);
  const tile = (name: RegExp) => card(page, "实时天气").getByRole("group", { name });
  const y = ((await tile(/^风力/).boundingBox())?.y ?? 0) + 40;
  for (let drag = 0; drag < 3; drag++) {
    await page.mouse.move(370, y);
    await page.mouse.down();
    await page.mouse.move(20, y, { steps: 4 });
    await page.mouse.up();
  }
  await expect(tile(/^能见度/)).toBeInViewport();
});

test("预报：换一种数据、换主题都不再请求，点一天看详情", async ({ page, control }) => {
  const daily_forecast = [
    { date: "2026-05-07", tmp_max: "24", wind_spd: "9" },
    { date: "2026-05-08", tmp_max: "28", wind_spd: "" },
    { date: "2026-05-09", tmp_max: "26", wind_spd: "13" },
  ];
  const basic = { location: "", parent_city: "潍坊" };
  await control.answer({ path: `${WEATHER}/daily/*`, merge: { data: { daily_forecast, basic } } });
  await openBoard(page, control, [DAILY]);
  const forecast = card(page, "未来3~10天天气预报");
  await expect(drawing(forecast)).toHaveAccessibleName(/最高气温 3个数据，最小24，最大28/);
  await expect(forecast.getByText("潍坊")).toBeVisible();

  await turnWheel(forecast.getByRole("button", { name: "切换数据" }), 3);
  await expect(drawing(forecast)).toHaveAccessibleName(/风速 2个数据，最小9，最大13/);
  await expect(forecast.getByText("km/h")).toBeVisible();

  await switchAway(page, true);
  await page.emulateMedia({ colorScheme: "dark" });
  await switchAway(page, false);
  await expect(forecast.getByText("5/8")).toHaveCSS("fill", "rgba(255, 255, 255, 0.6)");
  expect(await control.count(`${WEATHER}/daily/*`)).toBe(1);

  await forecast.getByRole("button", { name: "5/9，风速 13" }).click();
  const params = { dailyForecast: daily_forecast, selDate: "2026-05-09" };
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "DailyWeatherDetail", params });
});

test("预报没加载出来，重试或下拉都会再问；刷新失败就不留旧的预报", async ({ page, control }) => {
  const path = `${WEATHER}/hourly/*`;
  await control.answer({ path, body: FAILURE });
  await openBoard(page, control, [HOURLY]);
  const forecast = card(page, "逐小时预报");
  await expect(forecast).toContainText("加载失败");
  await expect(forecast.getByText(NO_DATA)).toBeHidden();
  await expect(forecast.getByRole("button", { name: "切换数据" })).toBeHidden();

  await control.answer({ path, body: { code: 200, data: { hourly: [] } } });
  await forecast.getByRole("button", { name: "重试" }).click();
  await expect.poll(() => control.count(path)).toBe(2);
  await expect(forecast.getByText(NO_DATA)).toBeVisible();
  await pull(page);
  await expect(drawing(forecast)).toHaveAccessibleName(/降水概率 8个数据/);

  await control.answer({ path, body: FAILURE });
  await expect(page.getByLabel("正在刷新")).toBeHidden();
  await pull(page);
  await expect(forecast).toContainText("加载失败");
});

test("节点的统计按功能的顺序分页；页数变少时停在最后一页", async ({ page, control }) => {
  const path = `${COLLECTION}/v2/day/chart/dynamic`;
  const functions = await control.api<{ sensor_version: number }[]>(
    1,
    "GET",
    "/v1/device/config/node/function/config/list/D060004",
  );
  const [air, roof, soil] = functions.data.map((row) => ({ sensor_version: `S${row.sensor_version}` }));
  await control.answer({ path, query: air, delay_ms: 400 });
  await openBoard(page, control, [statistics("D060004")]);
  const stat = card(page, "设备统计数据");
  await expect(drawing(stat)).toHaveAccessibleName(/空气温度\(℃\)：最高 8个数据.*；最低 8个数据/);
  await expect(stat.getByText("棚内温湿度")).toBeVisible();
  await expect(stat.getByText("在线", { exact: true })).toBeVisible();

  await stat.getByRole("tab").last().click();
  await expect(stat.getByText("根层墒情")).toBeVisible();

  for (const query of [roof, soil]) await control.answer({ path, query, body: FAILURE });
  await pull(page);
  await expect(stat.getByRole("tab")).toHaveCount(2);
  await expect(stat.getByRole("tab", { name: "第2页", selected: true })).toBeVisible();
  await expect(stat.getByText("空气湿度(%)")).toBeVisible();
  await expect(page.getByText(FAILURE.msg)).toBeHidden();
});

test("拖动统计图是翻页，点一下才是看详情", async ({ page, control }) => {
  await openBoard(page, control, [statistics("D010001")]);
  const stat = card(page, "设备统计数据");
  const y = ((await drawing(stat).boundingBox())?.y ?? 0) + 80;
  await page.mouse.move(320, y);
  await page.mouse.down();
  await page.mouse.move(100, y, { steps: 8 });
  await page.mouse.up();
  await expect(stat.getByRole("tab", { name: "第2页", selected: true })).toBeVisible();

  await button(page, /^查看空气湿度/).click();
  await expect(stat).toBeHidden();
});

test.describe("用手指", () => {
  test.use({ hasTouch: true });

  test("在统计图上横着划是翻页，竖着划是滚动看板", async ({ page, control }) => {
    await openBoard(page, control, [statistics("D010001"), NOW, HOURLY, DAILY]);
    const stat = card(page, "设备统计数据");
    const fingers = await fingersOn(drawing(stat));
    await fingers.move([{ x: 120, y: 0 }], [{ x: -100, y: 10 }]);
    await expect(stat.getByRole("tab", { name: "第2页", selected: true })).toBeVisible();

    await fingers.move([{ x: 0, y: 60 }], [{ x: -10, y: -190 }]);
    await expect(stat.getByRole("heading")).not.toBeInViewport();
    await expect(stat.getByRole("tab", { name: "第2页", selected: true })).toBeAttached();
  });
});

test("最新数据：几个功能合在一起，后面的算数", async ({ page, control }) => {
  const time = new Date(2024, 4, 7, 9, 5).getTime() / 1000;
  const data = [{ collect_data: { 0: time, 1: 18, 14: 1 } }, null, { collect_data: { 1: 23.5, 2: 60, "-1": "" } }];
  await control.answer({ path: `${COLLECTION}/v2/latest`, query: { node_id: "D060001" }, body: { code: 200, data } });
  await control.answer({ path: `${COLLECTION}/D060001/**`, body: FAILURE });
  await openBoard(page, control, [latest("D060001")]);
  const values = card(page, "设备最新数据");
  await expect(values.getByRole("button")).toHaveText([
    /设备D060001未知05-07 09:05 更新/,
    "23.5℃空气温度",
    "60%空气湿度",
    /^开/,
  ]);
  await expect(page.getByText(FAILURE.msg)).toBeHidden();
});

for (const { kind, id, detail, viewer, photo } of [
  { kind: "监测仪", id: "D010001", detail: "DeviceLatestChartDetail", viewer: "ImageViewerModal", photo: "img" },
  { kind: "PW1", id: "D100001", detail: "DeviceImageList", viewer: "ImageViewerModal", photo: "img" },
  { kind: "RX1", id: "D020001", detail: "DeviceLatestChartDetail", viewer: "PanoramaViewerModal", photo: "photo_url" },
])
  test(`${kind}的最新数据：点标题看详情，点照片看原图`, async ({ page, control }) => {
    await openBoard(page, control, [latest(id)]);
    await button(page, `查看设备${id}的最新数据`).click();
    const device = { [detail === "DeviceImageList" ? "deviceInfo" : "chartConfig"]: deviceOf(id) };
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: detail, params: device });
    await page.getByRole("button", { name: "返回" }).click();

    await expect(page.locator("img[src*='resize,w_700']")).toBeVisible();
    await page.getByRole("button", { name: "查看照片" }).click();
    const original = { [photo]: expect.stringMatching(/\.jpg$/) };
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: viewer, params: original });
  });

test("一台设备的两张卡片只问一次", async ({ page, control }) => {
  await openBoard(page, control, [latest("D140001"), statistics("D140001", 1)]);
  await expect(drawing(card(page, "设备统计数据"))).toHaveAccessibleName(/31个数据/);
  await expect(page.getByText("在线", { exact: true })).toHaveCount(2);
  expect(await control.count(`${COLLECTION}/D140001/**`)).toBe(1);
  expect(await control.count(`${COLLECTION}/v2/latest`)).toBe(1);
});

test("没有数据的和配置坏了的图表都说得明白", async ({ page, control }) => {
  await control.answer({ path: `${WEATHER}/now/*`, body: { code: 200, data: null } });
  await openBoard(page, control, [NOW, statistics("D060002"), { type: 4 }, { type: 99 }]);
  for (const title of ["实时天气", "设备统计数据", "设备最新数据"])
    await expect(card(page, title).getByText(NO_DATA)).toBeVisible();
  expect(await control.count(`${COLLECTION}/v2/**`)).toBe(0);
});

test("五十张图表的看板：滚到底再回来，卡片还在原来那一页，也没有多问", async ({ page, control }) => {
  const ids = Array.from({ length: 25 }, (_, index) => `D0100${String(index + 6).padStart(2, "0")}`);
  await openBoard(page, control, [...ids.map((id) => statistics(id)), ...ids.map(latest)]);
  const first = card(page, "设备统计数据").first();
  await first.getByRole("tab", { name: "第3页" }).click();

  const last = button(page, "查看设备D010030的最新数据");
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass();
  await expect(last).toContainText("在线");
  await page.mouse.wheel(0, -40_000);
  await expect(first.getByRole("tab", { name: "第3页", selected: true })).toBeInViewport();
  expect(await control.count(`${COLLECTION}/v2/day/chart`)).toBe(25);
});

test("隔了一夜回来，首页和设备页都是现在的数值", async ({ page, control }) => {
  const reports = (degrees: number) =>
    control.answer({ path: `${COLLECTION}/v2/latest`, merge: { data: { 1: degrees } }, times: null });
  await page.clock.install();
  await reports(8.3);
  await openBoard(page, control, [latest("D010001")]);
  const home = card(page, "设备最新数据");
  await expect(home).toContainText("8.3");
  await openRoute(page, "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
  await expect(card(page, "最新数据")).toContainText("8.3");

  await control.clearAnswers();
  await reports(-2.1);
  await page.clock.fastForward("09:00:00");
  await control.closeSockets();
  await expect(card(page, "最新数据")).toContainText("-2.1");
  await button(page, "返回").click();
  await expect(home).toContainText("-2.1");
});
