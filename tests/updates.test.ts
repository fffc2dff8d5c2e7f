import type { Page } from "@playwright/test";
import type { AnswerRule } from "../demo/control/answers";
import { newPatch, newVersion } from "../demo/outside/updates";
import { button, type ControlClient, expect, expectToast, signIn, test } from "./support";
import { switchAway } from "./support/switchAway";

const VERSION_FILE = "/site/version.json";
const PACKAGE = "/site/kolmira.apk";
const ARCHIVES = "/patch/KOLMIRA/hotupdate/android/*/*";

const offer = (page: Page) => page.getByRole("alertdialog", { name: "更新提示" });
const dialog = (page: Page) => page.getByRole("dialog", { name: "应用更新" });
const count = async (control: ControlClient, path: string) => (await control.requests({ path })).length;
const installs = async (control: ControlClient) =>
  (await control.outbox()).filter(({ kind }) => kind === "install_package").map(({ body }) => body);

/** Lets these answers, and no others, stand from now on. */
async function publish(control: ControlClient, rules: AnswerRule[]) {
  await control.clearAnswers();
  for (const rule of rules) await control.answer({ ...rule, times: null });
}

async function comeBack(page: Page) {
  await switchAway(page, true);
  await switchAway(page, false);
}

/** Keeps the downloads of a file waiting until the returned function is called. */
async function hold(page: Page, file: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**/${file}`, (route) => released.then(() => route.continue()));
  return release;
}

test.describe("新版本", () => {
  test("没登录也提示，一次只有一个；确定后下载并交给安装程序", async ({ page, control }) => {
    await publish(control, [newVersion({ description: "看板更快;地图更清楚" })]);
    await page.goto("/");
    await expect(offer(page)).toContainText("发现新版本，前往更新？");

    const checked = page.waitForEvent("requestfinished", (request) => request.url().includes(VERSION_FILE));
    await comeBack(page);
    await checked;
    await button(page, "取消").click();
    await expect(offer(page)).toBeHidden();

    await comeBack(page);
    await button(page, "确定").click();
    await expect(page.getByRole("heading", { name: "版本升级" })).toBeVisible();
    await expect(page.getByText("看板更快 地图更清楚", { exact: true })).toBeVisible();
    await expect(page.getByText("100%")).toBeVisible();
    await expectToast(page, "浏览器中无法安装更新，请在手机上更新");

    await comeBack(page);
    await button(page, "马上安装").click();
    await expect.poll(() => installs(control)).toEqual([{ path: "upgrade.apk" }, { path: "upgrade.apk" }]);
    expect(await count(control, VERSION_FILE), "升级页上不再检查").toBe(3);
    expect(await count(control, "/patch/**")).toBe(0);
  });

  test("离开升级页下载照样完成，再进来不会下第二遍", async ({ page, control }) => {
    await publish(control, [newVersion()]);
    const release = await hold(page, "kolmira.apk");
    await signIn(page);
    for (const _visit of [1, 2]) {
      await comeBack(page);
      await button(page, "确定").click();
      await expect(page.getByText("0%", { exact: true })).toBeVisible();
      await expect(button(page, "马上安装")).toBeHidden();
      await button(page, "返回").click();
      await expect(page.getByText("更新日志:")).toBeHidden();
    }

    release();
    await expect.poll(() => installs(control)).toHaveLength(1);
    expect(await count(control, PACKAGE)).toBe(1);
  });

  test("下载失败可以重新下载，也可以去应用市场", async ({ page, context, control }) => {
    await publish(control, [newVersion()]);
    await control.answer({ path: PACKAGE, status: 503, times: 2 });
    await page.goto("/");
    await button(page, "确定").click();
    await button(page, "重新下载").click();
    await expect.poll(() => count(control, PACKAGE)).toBe(2);

    const market = context.waitForEvent("page");
    await button(page, "市场下载").click();
    await expect(await market).toHaveURL(/\/o\/simple\.jsp\?pkgname=com\.tavro\.kolmira$/);
    expect(await installs(control)).toEqual([]);
  });

  test.describe("荣耀手机", () => {
    test.use({ userAgent: "Mozilla/5.0 (Linux; Android 14; honor X50) Chrome/120 Mobile" });

    test("去自己的应用市场，打不开就指向官网", async ({ page, control, baseURL }) => {
      await publish(control, [newVersion(), { path: PACKAGE, status: 404 }]);
      await control.answer({ path: "/__demo/outbox/open_url", body: { code: 500 } });
      await page.goto("/");
      await button(page, "确定").click();
      await button(page, "市场下载").click();

      await expect(page.getByText(`抱歉，跳转失败,请到应用商店或官网${baseURL}下载`)).toBeVisible();
      expect(await control.outbox()).toMatchObject([{ body: { url: "appmarket://details?id=com.tavro.kolmira" } }]);
    });
  });
});

test.describe("脚本补丁", () => {
  test("强制的补丁关不掉，下载时可以收起，下完自己回来", async ({ page, control, demo }) => {
    await publish(control, newPatch(demo.origin, 3, { mandatory: true }));
    const release = await hold(page, "patch3.zip");
    await signIn(page);
    await expect(dialog(page)).toContainText("设备列表刷新更快; 修复了图表的显示问题;");
    await expect(button(page, "关闭")).toBeHidden();
    await page.keyboard.press("Escape");

    await button(page, "立即体验").click();
    await button(page, "关闭").click();
    await expect(dialog(page)).toBeHidden();
    await comeBack(page);
    await expect(dialog(page)).toContainText("正在更新");
    await page.keyboard.press("Escape");
    await expect(dialog(page)).toBeHidden();

    release();
    await button(page, "立刻重启").click();
    await expect.poll(() => installs(control)).toEqual([{ path: "patch3.zip", mode: 0 }]);
    expect(await count(control, ARCHIVES)).toBe(1);
    expect(await count(control, "/patch/KOLMIRA/hotupdate/android/updateMap.json"), "下载时不再查补丁").toBe(1);
  });

  test("校验不过的补丁不安装，以后再说之后从头问起", async ({ page, control, demo }) => {
    await publish(control, newPatch(demo.origin, 1, { packageHash: "0".repeat(64) }));
    await signIn(page);
    await button(page, "立即体验").click();
    await expect(dialog(page)).toContainText("更新包下载失败！");
    await button(page, "重新下载").click();
    await expect.poll(() => count(control, ARCHIVES)).toBe(2);
    await button(page, "以后再说").click();

    await comeBack(page);
    await expect(dialog(page)).toContainText("发现新版本！");
    expect(await installs(control)).toEqual([]);
  });

  test("稍后重启之后又来一个补丁，要先下载它的差异包", async ({ page, control, demo }) => {
    await publish(control, newPatch(demo.origin, 5));
    await signIn(page);
    await button(page, "立即体验").click();
    await button(page, "稍后重启").click();
    await expectToast(page, "浏览器中无法安装更新，请在手机上更新");

    await publish(control, newPatch(demo.origin, 7));
    await comeBack(page);
    await button(page, "立即体验").click();
    await button(page, "稍后重启").click();
    await expect
      .poll(() => installs(control))
      .toEqual([
        { path: "patch5.zip", mode: 2 },
        { path: "patch5-patch7.zip", mode: 2 },
      ]);
  });
});
