import type { Page } from "@playwright/test";
import { deviceRef } from "./screens/samples";
import {
  button,
  type ControlClient,
  chart,
  expect,
  expectToast,
  farmTitle,
  field,
  holdBack,
  openRoute,
  pull,
  signIn,
  signInAtTools,
  switchAway,
  tab,
  test,
  turnWheel,
} from "./support";

const FARM_LIST = "/v1/farm/farm/v2/list";
const FAILURE = { code: 500, msg: "服务开小差了" };

const failure = (page: Page) => page.getByText("加载失败", { exact: true });

test.describe("没加载出来不当作没有", () => {
  test("今日任务不报 0", async ({ page, control }) => {
    await control.answer({ path: "/v1/farm/v2/first/page/app/today/item/total/*", body: FAILURE });
    await signIn(page);
    const tasks = page.getByRole("group", { name: "今日任务" });
    await expect(tasks).toContainText("加载失败");
    await expect(button(page, /待办/)).toHaveCount(0);
    await tasks.getByRole("button", { name: "重试" }).click();
    await expect(button(page, "指派给我 35 待办")).toBeVisible();
  });

  test("选单位和选地区都直说，重试后能选", async ({ page, control }) => {
    await signInAtTools(page);
    for (const [route, params, path, choice] of [
      ["UnitPicker", { opts: { unit_type: 3 } }, "/v1/common/unit", "公顷"],
      ["RegionFilterModal", {}, "/v1/common/region/hot/1", "河北省"],
    ] as const) {
      await control.answer({ path, body: FAILURE });
      await openRoute(page, route, params);
      await expect(failure(page)).toBeVisible();
      await button(page, "重试").click();
      await expect(page.getByText(choice)).toBeVisible();
      await page.keyboard.press("Escape");
      await expect(page.getByText(choice)).toBeHidden();
    }
  });

  test("设备页加载时没有空着的“设备ID：”", async ({ page }) => {
    await signInAtTools(page);
    const letThrough = await holdBack(page, /status\/version\/info/);
    await openRoute(page, "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
    await expect(page.getByRole("heading", { name: "设备评论" })).toBeAttached();
    await expect(page.getByText("设备ID：")).toHaveCount(0);
    await letThrough();
    await expect(page.getByText("设备ID：D010001")).toBeVisible();
  });

  test("首页没有当前农场就自己再找：打开时、回来时和下拉时", async ({ page, control }) => {
    await signIn(page);
    await farmTitle(page).click();
    await button(page, "删除青禾示范农场").press("Enter");
    await control.answer({ path: FARM_LIST, body: FAILURE, times: null });
    await button(page, "确认").click();
    await expectToast(page, FAILURE.msg);
    await button(page, "返回").click();
    await expect(failure(page)).toBeVisible();
    await expect(page.getByText("无农场数据")).toBeHidden();

    await control.clearAnswers();
    await control.answer({ path: FARM_LIST, body: { code: 200, data: [] } });
    await tab(page, "工具").click();
    await tab(page, "首页").click();
    await expect(page.getByText("无农场数据")).toBeVisible();

    await pull(page);
    await expect(farmTitle(page)).toContainText("河湾新农场");
  });
});

test("一块内容迟迟不来，只把下面的几块挡住一会儿", async ({ page }) => {
  await signInAtTools(page);
  const letCommentsCome = await holdBack(page, /interaction\/message/);
  await openRoute(page, "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
  // The comments are given up only after 20 seconds.
  await expect(button(page, "历史数据")).toBeVisible({ timeout: 15_000 });
  await letCommentsCome();
  await expect(page.getByText(/这两天早晚温差大/)).toBeVisible();
});

test("连着没有网的 Wi-Fi，网页和图片不会一直转，重试后能看", async ({ page, baseURL }) => {
  await page.clock.install();
  await signInAtTools(page);
  for (const [route, params, address] of [
    ["WebView", { title: "商店", href: `${baseURL}/site/store` }, "**/site/store*"],
    ["ImageViewerModal", { img: `${baseURL}/oss/demo/a.jpg` }, "**/a.jpg*"],
  ] as const) {
    let silent = true;
    await page.route(address, (route) => silent || route.continue());
    await openRoute(page, route, params);
    await expect(async () => {
      await page.clock.fastForward(30_000);
      await expect(failure(page).last()).toBeVisible({ timeout: 1000 });
    }).toPass();

    silent = false;
    await button(page, "重试").click();
    await expect(failure(page)).toBeHidden();
    await expect(page.getByRole("progressbar")).toHaveCount(0);
  }
});

test("一直没有回答的请求，超时以后不再挡着别的", async ({ page, control }) => {
  await page.clock.install();
  await signInAtTools(page);
  await control.clearRequests();
  await control.answer({ path: "/v1/**", delay_ms: 600_000, times: null });
  await openRoute(page, "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
  // As many as a browser sends at once.
  await expect.poll(() => control.count("/v1/**")).toBeGreaterThanOrEqual(6);
  await control.clearAnswers();
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText("设备ID：D010001")).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test("一个月的数据在弱网上要半分钟，也等得到", async ({ page }) => {
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "DeviceLatestChartDetail", { chartConfig: deviceRef("D010030") });
  await expect(chart(page, /^空气温度：/)).toBeVisible();
  await page.route(/v2\/history/, async (route) => {
    await page.evaluate(() => new Promise((arrive) => setTimeout(arrive, 30_000)));
    await route.continue();
  });
  await turnWheel(button(page, "24小时"), "一月");
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(chart(page, /^空气温度：空气温度 4320[01]个数据/)).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test("断线几秒时没来的照片，不用重新打开也会来", async ({ page }) => {
  const photo = page.locator("img[alt='最新照片'][src*='/oss/']");
  let hasSignal = false;
  await signInAtTools(page);
  await page.route("**/oss/**", (route) => (hasSignal ? route.continue() : route.abort()));
  const lost = page.waitForEvent("requestfailed");
  await openRoute(page, "DeviceMonitor", { device: { device_id: "D010001", device_type: 1 } });
  await lost;
  await expect(photo).toHaveCount(0);
  hasSignal = true;
  await expect(photo).toBeVisible();
});

test.describe("信号回来以后", () => {
  /** The socket's next login is what tells the app. */
  async function signalReturns(page: Page, control: ControlClient) {
    await page.unrouteAll();
    await expect.poll(async () => (await control.sockets()).map((line) => line.user_id)).toEqual(["1"]);
    await control.closeSockets();
  }

  for (const [what, lost] of [
    ["底图", /style\.json|distribution/],
    ["图块", /tiles\/\d|distribution/],
  ] as const) {
    test(`地图补上${what}和设备`, async ({ page, control }) => {
      const missed: string[] = [];
      await page.route(lost, (route) => route.abort().then(() => missed.push(route.request().url())));
      await signIn(page, 1, { common: { initTabKey: "Discovery" } });
      await expect.poll(() => missed.join()).toMatch(/tiles.*distribution|distribution.*tiles/);

      const asked = [/tiles\/\d/, /distribution/].map((address) => page.waitForResponse(address));
      await signalReturns(page, control);
      await Promise.all(asked);
    });
  }

  test("早上在没有信号的地里打开手机，还登录着，信号一来就有新数据", async ({ page, context, control }) => {
    await page.clock.install();
    // By the morning the service takes only a newer one.
    await signInAtTools(page, 1, { userInfo: { token: "yesterday's" } });
    await expect.poll(control.sockets).toHaveLength(1);
    await switchAway(page, true);
    await context.setOffline(true);
    await control.closeSockets();
    await page.clock.fastForward("25:00:00");
    await switchAway(page, false);
    await page.clock.runFor(5000);
    await expect(tab(page, "工具")).toBeVisible();

    await control.clearRequests();
    await context.setOffline(false);
    await page.clock.runFor(3000);
    await expect.poll(() => control.count("/v1/common/device/type/list")).toBe(1);
  });

  test("服务器照办了、答复却丢了的开关，回到服务器的位置", async ({ page, control }) => {
    await signInAtTools(page);
    await openRoute(page, "DeviceForewarningList", { device_id: "D010001", device_type: 1 });
    const rule = page.getByRole("switch", { name: "启用棚内高温" });
    await expect(rule).toBeChecked();
    await page.route(/\/v1\//, (route) => route.abort());
    await page.route(/disable\/W1/, (route) => route.fetch().then(() => route.abort()));
    await rule.click();
    await expect(page.getByText("服务未相应")).toBeVisible();
    await signalReturns(page, control);
    await expect(rule).not.toBeChecked();
  });

  test("提示框里填的名字没发出去，不用重填就能再发", async ({ page, control }) => {
    await signInAtTools(page);
    await openRoute(page, "ChannelList");
    const gateway = { status: 504, json: { msg: "网关超时" } };
    await page.route(/channel\/create/, (route) => route.abort());
    await page.route(/channel\/create/, (route) => route.fulfill(gateway), { times: 1 });
    await button(page, "创建频道").click();
    await page.getByRole("alertdialog").getByRole("textbox").fill("抗旱小组");
    await button(page, "确认").click();
    const question = page.getByRole("alertdialog", { name: "发送失败" });
    await expect(question).toContainText("网关超时 刚才的内容可能已经送达 是否重新发送？");
    await question.getByRole("button", { name: "确认" }).click();
    await expect(question).toContainText("服务未相应 刚才的内容可能已经送达 是否重新发送？");
    await signalReturns(page, control);
    await question.getByRole("button", { name: "确认" }).click();
    await expect(button(page, "抗旱小组")).toBeVisible();
  });

  test("新地块补上单位，填好的面积不动", async ({ page, control }) => {
    await signInAtTools(page);
    await page.route(/common\/unit/, (route) => route.abort());
    await openRoute(page, "LandInfoEdit", { mode: "add", landInfo: { farm_id: "F1" } });
    await field(page, "地块面积").fill("12");
    await signalReturns(page, control);
    await expect(button(page, /^面积单位 亩/)).toBeVisible();
    await expect(field(page, "地块面积")).toHaveValue("12");
  });

  test("旧地块补上记录，改过的名字不动", async ({ page, control }) => {
    await signInAtTools(page);
    await page.route(/landparcel\/L104/, (route) => route.abort());
    await openRoute(page, "LandInfoEdit", { mode: "edit", landInfo: { farm_id: "F1", land_parcel_id: "L104" } });
    await field(page, "地块名称").click();
    await field(page, "地块名称").fill("东甜椒地");
    await signalReturns(page, control);
    await expect(button(page, /^面积单位 亩/)).toBeVisible();
    await expect(field(page, "地块名称")).toHaveValue("东甜椒地");
  });
});
