import type { Page, Route } from "@playwright/test";
import {
  button,
  expect,
  field,
  heading,
  holdBack,
  openDevice,
  openRoute,
  openSignIn,
  openWithStoredSession,
  passGuide,
  signIn,
  signInAtTools,
  switchAway,
  tab,
  test,
  whileSending,
} from "./support";
import { NO_APP } from "./support/storedSession";

const TESTER = { authorities: [{ authority: "ROLE_HARDWARE_" }] };

const selectedTab = (page: Page) => page.getByRole("tab", { name: /^(首页|地图|设备|工具|测试)$/, selected: true });

/** The ground of the tab bar, which lies around the list of tabs. */
const tabBar = (page: Page) =>
  page
    .getByRole("tablist")
    .filter({ has: tab(page, "工具") })
    .locator("..");

for (const { title, userInfo, initTabKey, first, testTabs } of [
  { title: "打开后停在记住的标签页", userInfo: {}, initTabKey: "Tools", first: "工具", testTabs: 0 },
  { title: "硬件测试员多一个标签页", userInfo: TESTER, initTabKey: "HardwareTest", first: "测试", testTabs: 1 },
  { title: "不再是测试员就从首页开始", userInfo: {}, initTabKey: "HardwareTest", first: "首页", testTabs: 0 },
]) {
  test(title, async ({ page }) => {
    await openWithStoredSession(page, { userInfo, common: { initTabKey } });
    await expect(selectedTab(page)).toHaveAccessibleName(first);
    await expect(tab(page, "测试")).toHaveCount(testTabs);
  });
}

test("在标签页上按 Escape 不会离开，按浏览器的后退才离开", async ({ page }) => {
  await openWithStoredSession(page, { common: { initTabKey: "TabDevice" } });
  await tab(page, "工具").click();
  await page.keyboard.press("Escape");
  await expect(selectedTab(page)).toHaveAccessibleName("工具");

  await page.goBack();
  await expect(page).toHaveURL(NO_APP);
});

test("跟随系统：在前台立即变深色，在后台等回来再变", async ({ page }) => {
  await openWithStoredSession(page, { common: { initTabKey: "Tools" } });
  await expect(tabBar(page)).toHaveCSS("background-color", "rgb(255, 255, 255)");
  await page.emulateMedia({ colorScheme: "dark" });
  await expect(tabBar(page)).toHaveCSS("background-color", "rgb(39, 47, 42)");
  await expect(selectedTab(page)).toHaveAccessibleName("工具");

  await switchAway(page, true);
  await page.emulateMedia({ colorScheme: "light" });
  await expect(tabBar(page)).toHaveCSS("background-color", "rgb(39, 47, 42)");
  await switchAway(page, false);
  await expect(tabBar(page)).toHaveCSS("background-color", "rgb(255, 255, 255)");
});

test("回到前台时更新字典，自己选的深色不变", async ({ page, control }) => {
  const dictionaryRequests = async () => (await control.requests({ path: "/v1/common/device/type/list" })).length;
  await openWithStoredSession(page, { theme: { mode: "dark", userConfig: 1 }, common: { initTabKey: "Tools" } });
  await expect.poll(dictionaryRequests).toBe(1);

  await switchAway(page, true);
  await switchAway(page, false);
  await expect.poll(dictionaryRequests).toBe(2);
  await expect(tabBar(page)).toHaveCSS("background-color", "rgb(39, 47, 42)");
});

test("宽窗口里是居中的手机宽度", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openWithStoredSession(page, { common: { initTabKey: "Tools" } });
  expect(await tabBar(page).boundingBox()).toMatchObject({ x: 445, width: 390 });
});

test.describe("手机", () => {
  test.use({ isMobile: true, hasTouch: true, viewport: { width: 640, height: 360 } });

  test("横着打开，竖起来或折窄以后还是满屏", async ({ page }) => {
    await openWithStoredSession(page, { common: { initTabKey: "Tools" } });
    await expect(tabBar(page)).toBeVisible();
    const roomAround = () =>
      tabBar(page).evaluate((bar) => {
        const { left, right, bottom } = bar.getBoundingClientRect();
        return [left, innerWidth - right, innerHeight - bottom];
      });
    for (const width of [360, 300]) {
      await page.setViewportSize({ width, height: 640 });
      await expect.poll(roomAround).toEqual([0, 0, 0]);
    }
  });
});

for (const [way, goBack] of Object.entries({
  返回箭头: (page: Page) => page.getByRole("button", { name: "返回" }).click(),
  浏览器的后退: (page: Page) => page.goBack(),
  Escape: (page: Page) => page.keyboard.press("Escape"),
})) {
  test(`用${way}回到上一页，填过的内容还在`, async ({ page }) => {
    const account = page.getByRole("textbox", { name: "账号", exact: true });
    const forgotten = page.getByRole("button", { name: "忘记密码?" });
    await openSignIn(page);
    await account.fill("138");
    await forgotten.click();
    await expect(page.getByRole("button", { name: "返回" })).toBeVisible();
    await expect(forgotten).toBeHidden();

    await goBack(page);
    await expect(forgotten).toBeFocused();
    await expect(account).toHaveValue("138");
  });
}

test("链接打开的设备，刷新页面后不再打开", async ({ page }) => {
  await openDevice(page, "D010001");
  await expect(heading(page, "示范棚监测仪")).toBeVisible();
  await page.reload();
  await expect(heading(page, "工具箱")).toBeVisible();
  await expect(heading(page, "示范棚监测仪")).toHaveCount(0);
});

test("没有信号时页面说明打不开，有了信号重试就好，不按也会自己打开", async ({ page }) => {
  for (const path of ["**/SignIn-*.js", "**/*.png"]) await page.route(path, (route) => route.abort());
  const pictures = page.locator("img").filter({ visible: true });
  await page.goto("/");
  await expect(page.getByRole("tab", { name: "第3页" })).toBeVisible();
  await expect(pictures).toHaveCount(0);
  await passGuide(page);
  await expect(page.getByText("页面没能打开")).toBeVisible();
  await expect(pictures).toHaveCount(0);

  await page.unroute("**/SignIn-*.js");
  await page.getByRole("button", { name: "重试" }).click();
  await expect(button(page, "登录")).toBeVisible();

  await page.route("**/SignUp-*.js", (route) => route.abort(), { times: 1 });
  await button(page, "注册").click();
  await expect(page.getByText("页面没能打开")).toBeVisible();
  await expect(page.getByText("请设置您的账号和密码")).toBeVisible();
});

test("信号弱时，页面来之前看得出在加载，也能返回", async ({ page }) => {
  await openSignIn(page);
  await holdBack(page, /SignUp-.*js/);
  await button(page, "注册").click();
  await expect(page.getByLabel("加载中")).toBeVisible();
  await button(page, "返回").click();
  await expect(button(page, "登录")).toBeVisible();
});

test("选单迟迟不来，也看得出在加载，能返回", async ({ page }) => {
  await signInAtTools(page);
  await holdBack(page, /ActionSheetModal-.*js/);
  await openRoute(page, "ActionSheetModal", { items: [], cancelItem: { title: "取消" } });
  await expect(page.getByLabel("加载中")).toBeVisible({ timeout: 10_000 });
  await button(page, "返回").click();
  await expect(tab(page, "工具")).toBeVisible();
});

test("按着返回时页面正好来了，这一下也算数", async ({ page }) => {
  await openSignIn(page);
  const letScriptThrough = await holdBack(page, /SignUp-.*js/);
  await button(page, "注册").click();
  await button(page, "返回").hover();
  await page.mouse.down();
  await letScriptThrough();
  await expect(page.getByLabel("加载中")).toHaveCount(0);
  await page.mouse.up();
  await expect(button(page, "登录")).toBeVisible();
});

test("问要不要重发的提示框没能打开，返回以后还能再保存", async ({ page }) => {
  await page.route(/AlertModal-.*js|landparcel/, (route) => route.abort());
  await signInAtTools(page);
  await openRoute(page, "LandInfoEdit", { mode: "add", landInfo: { farm_id: "F1" } });
  await field(page, "地块名称").fill("河边地");
  await field(page, "地块面积").fill("3");
  await button(page, "保存").click();
  await expect(page.getByText("页面没能打开")).toBeVisible();
  await button(page, "返回").last().click();
  await expect(button(page, "保存")).toBeEnabled();
});

test("省流量的手机没了信号，也还能问要不要重发", async ({ page, context }) => {
  await whileSending(
    page,
    /AlertModal-.*js/,
    () => signInAtTools(page),
    async () => {},
  );
  await context.setOffline(true);
  await openRoute(page, "AlertModal", { title: "发送失败" });
  await expect(page.getByRole("alertdialog", { name: "发送失败" })).toBeVisible();
});

test.describe("闲着的时候", () => {
  test.use({ prefetches: true });

  test("先把别的页面取来，没了信号也打得开", async ({ page, context }) => {
    // They are fetched one by one, and this one comes after the alert's.
    const nextIsAskedFor = page.waitForRequest(/WeekPicker-.*\.js$/, { timeout: 0 });
    await signInAtTools(page);
    await nextIsAskedFor;
    await context.setOffline(true);
    await openRoute(page, "AlertModal", { title: "没有信号" });
    await expect(page.getByRole("alertdialog", { name: "没有信号" })).toBeVisible();
  });

  for (const [what, lose] of [
    ["断了线", (route: Route) => route.abort()],
    ["网关报错", (route: Route) => route.fulfill({ status: 502 })],
  ] as const) {
    test(`取的时候${what}，等线好了再接着取，一个也不少`, async ({ page, context }) => {
      await page.clock.install();
      let looks = 0;
      await page.route(/WeekPicker-.*js/, (route) => (looks < 2 ? lose(route) : route.continue()));
      await page.route(/\/$/, (route) =>
        route.request().method() === "HEAD" && ++looks === 1 ? lose(route) : route.continue(),
      );
      const firstLook = page.waitForRequest((request) => request.method() === "HEAD");
      const nextIsAskedFor = page.waitForRequest(/DatePicker-.*\.js$/, { timeout: 0 });
      await signInAtTools(page);
      await (await firstLook).response();
      await page.clock.fastForward(10_000);
      await nextIsAskedFor;
      await context.setOffline(true);
      await openRoute(page, "WeekPicker");
      await expect(button(page, "确定")).toBeVisible();
    });
  }
});

test("没有信号时打开，还是上次的农场；信号回来后自己加载", async ({ page }) => {
  let hasSignal = false;
  await page.route("**/v1/**", (route) => (hasSignal ? route.continue() : route.abort()));
  await page.routeWebSocket("**/socket", (line) => (hasSignal ? line.connectToServer() : line.close()));
  await signIn(page);
  await expect(page.getByText("青禾示范农场")).toBeVisible();
  await expect(button(page, "重试")).toBeVisible();

  hasSignal = true;
  await expect(page.getByText("今日任务")).toBeVisible();
});

for (const [browser, prepare] of Object.entries({
  新浏览器: "",
  "不认识 content-visibility 的浏览器": "CSS.supports = () => false",
}))
  test(`一页被别的页面盖住时，它的长列表不多画一行，也不挪地方：${browser}`, async ({ page }) => {
    await page.addInitScript(prepare);
    const policies = page.getByRole("button").filter({ hasText: "阅读" });
    const list = page.locator("[tabindex='0']").filter({ has: policies.first() });
    await signInAtTools(page);
    await openRoute(page, "PolicyNews");
    await list.evaluate((element) => Object.assign(element, { scrollTop: 1500 }));
    await page.mouse.click(200, 400);
    await expect(page.getByTitle("政策").contentFrame().locator("#received")).toBeVisible();
    await button(page, "返回").click();
    await expect(policies.first()).toBeVisible();
    // 50 have loaded, and about 15 are near the window.
    expect(await policies.count()).toBeLessThan(25);
    expect(await list.evaluate((element) => element.scrollTop)).toBe(1500);
  });
