import type { Page } from "@playwright/test";
import { deviceRef } from "./screens/samples";
import {
  button,
  type ControlClient,
  chart,
  expect,
  expectToast,
  hold,
  holdBack,
  openDevice,
  openRoute,
  scrollTo,
  shownRoute,
  signInAtTools,
  tab,
  test,
  turnWheel,
} from "./support";

const COLLECTION = "/v1/data/collection/v2";
const REFUSED = { code: 500, msg: "服务器忙" };
const DAY = 86_400_000;

test.use({ hasTouch: true });

const lastMonth = (day: number) => new Date(new Date().getFullYear(), new Date().getMonth() - 1, day);
const daysAgo = (days: number) => new Date(Date.now() - days * DAY);
const written = (date: Date, separator: string) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => `${part}`.padStart(2, "0")).join(separator);
const span = (first: Date, last: Date, separator: string) => ({
  start_time: `${written(first, separator)} 00:00:00`,
  end_time: `${written(last, separator)} 23:59:59`,
});

const dayCell = (page: Page, date: Date) =>
  button(page, `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`);
const lastQuery = async (control: ControlClient, path: string) => (await control.queries(path)).at(-1);

/** In the open date picker, which shows this month. */
async function pickInLastMonth(page: Page, ...days: number[]) {
  await button(page, "上个月").tap();
  for (const day of days) await dayCell(page, lastMonth(day)).tap();
  await button(page, "确定").tap();
}

async function open(page: Page, route: string, params: object) {
  await signInAtTools(page);
  await openRoute(page, route, params);
}

test("统计分析：一天的光照和风向，一周的雨量；换时段时留在同一项，失败后不留旧图", async ({ page, control }) => {
  const choosePeriod = async (now: string | RegExp, wanted: string) => {
    await button(page, now).click();
    await expect(button(page, "近一年")).toBeVisible();
    await page.getByRole("dialog").getByRole("button", { name: wanted }).tap();
  };
  await openDevice(page, "D010001");
  await button(page, "统计分析").click();
  await choosePeriod(/^\d+月\d+日$/, "选择日期");
  await pickInLastMonth(page, 15);
  await tab(page, "光照").tap();
  await expect(chart(page, /^光照：光照 144个数据/)).toContainText(/偏低.*适宜|适宜.*偏低/);
  await expect(page.getByRole("tab")).toHaveText(["空气温度", "空气湿度", "光照", "降雨量", "风向", "开关状态"]);
  expect(await lastQuery(control, `${COLLECTION}/history`)).toMatchObject({
    page_size: "86400",
    ...span(lastMonth(15), lastMonth(15), "/"),
  });
  await hold(page.getByRole("slider"), () => expect(page.getByRole("tooltip")).toHaveText(/^\d\d:\d0光照\d+$/));

  await tab(page, "风向").tap();
  await expect(chart(page, /^风向：\d+° \d+%；/)).toBeVisible();
  await expect(page.getByText("平均风向")).toHaveCount(0);

  await tab(page, "降雨量").tap();
  await choosePeriod(/月15日$/, "近一周");
  await expect(chart(page, /^降雨量：总 7个数据/)).toBeVisible();
  await expect(tab(page, "降雨量")).toHaveAttribute("aria-selected", "true");
  expect(await lastQuery(control, `${COLLECTION}/day/chart`)).toMatchObject(span(daysAgo(6), new Date(), "/"));

  await control.answer({ path: `${COLLECTION}/day/chart`, body: REFUSED });
  await choosePeriod("近一周", "近一月");
  await expectToast(page, REFUSED.msg);
  await expect(chart(page, /个数据/)).toHaveCount(0);
  await expect(page.getByRole("tab")).toHaveCount(0);
  await button(page, /重试/).tap();
  await expect(chart(page, /31个数据/)).toBeVisible();
});

test("网关下的传感器按它的节点来统计", async ({ page, control }) => {
  await openDevice(page, "D040001");
  await button(page, "统计分析").first().click();
  await expect(chart(page, /^空气温度：/)).toBeVisible();
  expect(await control.queries(`${COLLECTION}/history/dynamic`)).toMatchObject([
    { device_type: "5", node_id: "D050001", sensor_version: "S100001" },
  ]);
});

test("最新数据详情：换时段时传感器不变，迟到的回答不算；传感器没了就回到第一个", async ({ page, control }) => {
  const history = `${COLLECTION}/history/dynamic`;
  await open(page, "DeviceLatestChartDetail", { chartConfig: deviceRef("D060001") });
  await expect(chart(page, /^空气湿度：/)).toBeVisible();
  await expect(button(page, "图片")).toHaveCount(0);

  const lateAnswer = await holdBack(page, /history\/dynamic/);
  await turnWheel(button(page, "棚内温湿度"), "温光二氧化碳传感器");
  await expect(chart(page, /个数据/)).toHaveCount(0);
  await turnWheel(button(page, "24小时"), "一周");
  await expect(chart(page, /^光照：光照 100[89]个数据/)).toBeVisible();
  await lateAnswer();
  await expect(button(page, "棚顶环境")).toBeVisible();
  await hold(page.getByRole("slider", { name: "逐点查看光照" }), () =>
    expect(page.getByRole("tooltip")).toHaveText(/^\d\d-\d\d \d\d:\d0光照/),
  );
  await expect(chart(page, /^光照：光照 100[89]个数据/)).toBeVisible();

  const data = [{ sensor_version: 100001, sensor_name: "空气温湿度传感器", config_name: "仅剩的" }];
  await control.answer({ path: "/v1/device/config/node/function/config/list/D060001", body: { code: 200, data } });
  await control.clearRequests();
  await turnWheel(button(page, "一周"), "一月");
  await expect(chart(page, /^空气湿度：空气湿度 432[01]个数据/)).toBeVisible();
  await expect(button(page, "仅剩的")).toBeVisible();
  expect(await control.queries(history)).toMatchObject([
    { node_id: "D060001", sensor_version: "S100001", page_size: "3000000", start_time: expect.stringMatching(/^\d+-/) },
  ]);
});

test("一个月的分钟数据每张卡片都能滚到；图片沿用所选的时段", async ({ page, control }) => {
  await open(page, "DeviceLatestChartDetail", { chartConfig: deviceRef("D010030") });
  await turnWheel(button(page, "24小时"), "一月");
  await expect(chart(page, /^空气温度：空气温度 4320[01]个数据/)).toBeVisible();
  await scrollTo(page.getByRole("heading", { name: "开关状态" }));
  await expect(page.getByRole("heading", { name: /^风向/ })).toHaveCount(0);

  await button(page, "图片").tap();
  await expect(button(page, /^\d\d\/\d\d \d\d:\d\d 无照片$/).first()).toBeVisible();
  const { page_size, start_time = "" } = (await lastQuery(control, `${COLLECTION}/history`)) ?? {};
  expect([page_size, start_time.slice(0, 10)]).toEqual(["50", written(daysAgo(30), "-")]);
  await scrollTo(button(page, /^照片 /).first(), 300);
  await button(page, /^照片 /)
    .first()
    .tap();
  await expect(page.getByRole("img", { name: "图片1" })).toHaveAttribute("src", /photo-D010030-\d+\.jpg$/);
});

test("设备历史数据：近一周是八天，没有数据时不留旧图；从这里按月看全天时景", async ({ page, control }) => {
  await open(page, "DeviceStatChartDetail", { chartConfig: { ...deviceRef("D020001"), device_name: "一号棚" } });
  await expect(chart(page, /^空气温度：最大 8个数据.*最小 8个数据/)).toBeVisible();
  await expect(page.getByText("在线").first()).toBeVisible();
  expect(await lastQuery(control, `${COLLECTION}/day/chart`)).toMatchObject(span(daysAgo(7), new Date(), "-"));

  await control.answer({ path: `${COLLECTION}/day/chart`, body: { code: 200, data: {} } });
  await turnWheel(button(page, "近一周"), "近一年");
  await expect(page.getByText("无详细数据", { exact: true })).toBeVisible();
  await expect(chart(page, /个数据/)).toHaveCount(0);

  await page.clock.setFixedTime(new Date(2025, 1, 10));
  await button(page, "图片视频").tap();
  await expect(tab(page, "全天时景")).toBeVisible();
  expect(await control.count(`${COLLECTION}/video`)).toBe(0);
  await tab(page, "全天时景").tap();
  await expect(button(page, "2025年2月")).toHaveAttribute("aria-pressed", "true");

  const film = { 0: new Date(2024, 1, 29).getTime() / 1000, 12: `${new URL(page.url()).origin}/oss/demo/leap.mp4` };
  const query = span(new Date(2024, 1, 1), new Date(2024, 1, 29), "/");
  const data = { data_list: [film], total_page: 1, current_index: 0 };
  await control.answer({ path: `${COLLECTION}/video`, query, body: { code: 200, data } });
  await button(page, "上一年").tap();
  const poster = button(page, "播放 2024/02/29 的全天时景");
  await expect(poster.locator("img").first()).toHaveAttribute("src", /leap\.mp4\?x-oss-process=video\/snapshot/);

  await tab(page, "历史数据").tap();
  await tab(page, "全天时景").tap();
  await hold(poster, () => button(page, "下载").click({ trial: true }));
  await button(page, "下载").tap();
  await expectToast(page, "下载成功!");
  await poster.tap();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "VideoPage", params: { data: { videoPath: film[12], device_type: 2 } } });
});

test("积温：先查日期再问服务器；查不到时上一个结果还在", async ({ page, control }) => {
  const path = `${COLLECTION}/accumulated/temperature`;
  const query = async (answer: string | RegExp) => {
    await button(page, "查询").click();
    await expect(page.getByText(answer)).toBeVisible();
  };
  await openDevice(page, "D010001");
  await button(page, "积温").click();
  await query("请选择开始时间");
  await button(page, /^开始时间/).tap();
  await pickInLastMonth(page, 1);
  await query("请选择结束时间");
  await button(page, /^结束时间/).tap();
  await pickInLastMonth(page, 1);
  await query("结束时间必须大于开始时间");

  await button(page, /^结束时间/).tap();
  await dayCell(page, lastMonth(10)).tap();
  await button(page, "确定").tap();
  await query(/^\d{3}\.\d°C$/);
  expect(await control.queries(path)).toEqual([
    { device_id: "D010001", device_type: "1", ...span(lastMonth(1), lastMonth(10), "-") },
  ]);

  await control.answer({ path, body: { code: 200, data: null } });
  await query("未能查询到结果");
  await expect(page.getByText(/^\d{3}\.\d°C$/)).toBeVisible();
});

test("电量：按分钟取一页，百分比不写成伏；没有记录的日子不留旧图", async ({ page, control }) => {
  const params = { device: deviceRef("D010001"), dataType: "battery_level", title: "电量", unit: "v" };
  await open(page, "DeviceBatteryAndSignalAnalyse", params);
  await expect(chart(page, /^电量：电量 \d+个数据/)).toBeVisible();
  await expect(page.getByText("%", { exact: true })).toBeVisible();

  await button(page, written(new Date(), "-")).tap();
  // Takes today off; else the range would stretch from it.
  await dayCell(page, new Date()).tap();
  await pickInLastMonth(page, 1, 2);
  await expect(button(page, `${written(lastMonth(1), "-")} 至 ${written(lastMonth(2), "-")}`)).toBeVisible();
  await expect(page.getByText("暂无数据")).toBeVisible();
  await expect(chart(page, /个数据/)).toHaveCount(0);
  expect(await control.queries("/v1/device/back/admin/device/battery/log/D010001/1")).toEqual([
    { ...span(new Date(), new Date(), "-"), page_no: "0", page_size: "1440" },
    { ...span(lastMonth(1), lastMonth(2), "-"), page_no: "0", page_size: "2880" },
  ]);
});

test("日周月年：月和年跟着所选的日子；失败后图、数字和标签都清空", async ({ page, control }) => {
  await open(page, "Statistics", { deviceInfo: deviceRef("D010001") });
  await button(page, /^\d+月\d+日$/).tap();
  const day = lastMonth(15);
  await dayCell(page, day).tap();
  await button(page, "确定").tap();
  await expect(chart(page, /^空气温度：空气温度 144个数据/)).toBeVisible();

  await tab(page, "降雨量").tap();
  await expect(page.getByText("最大雨强")).toBeVisible();
  await tab(page, "年").tap();
  await expect(page.getByRole("heading", { name: `今年${day.getFullYear()}` })).toBeVisible();
  await expect(chart(page, /^降雨量：总 \d+个数据/)).toBeVisible();

  await control.answer({ path: `${COLLECTION}/day/chart`, body: REFUSED });
  await tab(page, "月").tap();
  await expectToast(page, REFUSED.msg);
  await expect(page.getByText("月情况")).toBeVisible();
  await expect(page.getByRole("tab")).toHaveText(["日", "周", "月", "年"]);
  await expect(chart(page, /个数据/)).toHaveCount(0);
  const lastDay = new Date(day.getFullYear(), day.getMonth() + 1, 0);
  expect(await lastQuery(control, `${COLLECTION}/day/chart`)).toMatchObject(span(lastMonth(1), lastDay, "/"));
});
