import type { Page } from "@playwright/test";
import decodeQR from "qr/decode.js";
import sharp from "sharp";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  heading,
  holdBack,
  openRoute,
  openWithStoredSession,
  type Slices,
  shownRoute,
  signInAtTools,
  storedState,
  test,
  toggle,
} from "./support";

const PROFILE = "/v1/user/update/profile";
const DARK = { theme: { mode: "dark", userConfig: 1 } };
const REFUSAL = { code: 500, msg: "服务器开小差了" };

const stored = (page: Page, slice: string) => expect.poll(async () => (await storedState(page))[slice]);
const sent = (control: ControlClient, path: string) => expect.poll(() => control.requests({ path }));

async function open(page: Page, route: string, slices: Slices = {}, user = 1) {
  await signInAtTools(page, user, slices);
  await openRoute(page, route);
}

async function choose(page: Page, row: string, item: string) {
  await button(page, row).click();
  await page.getByRole("dialog").getByRole("button", { name: item, exact: true }).click();
}

async function pickHeader(page: Page) {
  const chooser = page.waitForEvent("filechooser");
  await choose(page, "头像", "相册");
  await (await chooser).setFiles("src/assets/app/icon.png");
}

test("性别、姓名、头像各发各的，服务器同意了才改，改了就存下", async ({ page, control }) => {
  await open(page, "UserInfo", {}, 5);
  await control.answer({ path: PROFILE, body: REFUSAL });
  await choose(page, "性别 未设置", "男");
  await expectToast(page, REFUSAL.msg);
  await choose(page, "性别 未设置", "女");
  await expect(button(page, "性别 女")).toBeVisible();

  await button(page, "姓名 13800000005").click();
  await expect(field(page, "设置名字")).toHaveValue("13800000005");
  await field(page, "设置名字").fill(" 老田 ");
  await button(page, "完成").click();
  await expect(button(page, "姓名 老田")).toBeVisible();

  await pickHeader(page);
  const header = await button(page, "头像").locator("img[src*='/oss/']").getAttribute("src");

  expect((await control.requests({ path: PROFILE })).map(({ body }) => body)).toEqual([
    { sex: 0, user_id: "5" },
    { sex: 1, user_id: "5" },
    { nick_name: "老田", user_id: "5" },
    { header, user_id: "5" },
  ]);
  await stored(page, "userInfo").toMatchObject({ sex: 1, nick_name: "老田", head_picture: header });
});

test("头像没传上去，就不去改资料", async ({ page, control }) => {
  await open(page, "UserInfo");
  await control.answer({ path: "/v1/common/oss/sts", body: REFUSAL });
  await pickHeader(page);
  await expect(page.getByRole("status")).not.toBeEmpty();
  await expect(page.getByRole("progressbar")).toBeHidden();
  expect(await control.requests({ path: PROFILE })).toEqual([]);
});

test("改密码按顺序检查，原密码不对时填的都还在", async ({ page, control }) => {
  const fields = ["原密码", "新密码(6至12位数字或字母组成)", "确认新密码"];
  await open(page, "UserInfo");
  await button(page, "密码管理").click();

  await field(page, "原密码").fill("写错了");
  await button(page, "清空").click();
  await expect(field(page, "原密码")).toBeEmpty();
  await expect(field(page, "原密码")).toBeFocused();
  await page.mouse.click(200, 700);
  await expect(button(page, "清空")).toBeHidden();

  for (const [texts, answer] of [
    [["  ", "", ""], "必须输入原密码"],
    [["1", "", "2"], "请输入新密码"],
    [["1", "2", ""], "请输入确认密码"],
    [["1", "2", "3"], "确认密码与新密码不一致"],
    [["1", "2", "2"], "旧密码格式有误，请检查确认"],
    [["abc123", "tian_12", "tian_12"], "新密码必须由6~12位数字或字母组成"],
    [["abc124", "tian12 ", " tian12"], "原密码错误"],
  ] as const) {
    for (const [index, name] of fields.entries()) await field(page, name).fill(texts[index] ?? "");
    await button(page, "保存修改").click();
    await expectToast(page, answer);
  }
  await field(page, "原密码").fill("abc123");
  await button(page, "保存修改").click();
  await expectToast(page, "修改成功");
  await expect(heading(page, "账号信息")).toBeVisible();
  await sent(control, "/v1/user/update/password").toMatchObject([{}, { body: { oldPwd: "abc123", newPwd: "tian12" } }]);
});

async function proveOldPhone(page: Page) {
  await button(page, "绑定手机号 138******01").click();
  await field(page, "输入验证码").fill("123456");
  await button(page, "确定").click();
  await expect(heading(page, "绑定手机号码")).toBeVisible();
}

async function bindPhone(page: Page) {
  await button(page, "获取验证码").click();
  await expectToast(page, "请输入正确的手机号码");
  await field(page, "输入新手机号码").fill("13912345678");
  await button(page, "获取验证码").click();
  await expect(page.getByRole("button", { name: /秒后可重新获取/ })).toBeVisible();
  for (const [code, complaint] of [
    ["12345", "请输入正确的验证码"],
    ["654321", "验证码错误"],
  ] as const) {
    await field(page, "输入验证码").fill(code);
    await button(page, "确定").click();
    await expectToast(page, complaint);
  }
  await field(page, "输入验证码").fill("123456");
  await button(page, "确定").click();
  await expect(button(page, "绑定手机号 139******78")).toBeVisible();
  await stored(page, "userInfo").toMatchObject({ phone: "13912345678" });
}

test("换手机号先验旧号；从第二步返回，回到的是账号信息", async ({ page, control }) => {
  await open(page, "UserInfo");
  await proveOldPhone(page);
  await button(page, "返回").click();
  await expect(heading(page, "账号信息")).toBeVisible();
  expect(await control.outbox(), "no code is sent unasked").toEqual([]);

  await proveOldPhone(page);
  await bindPhone(page);
  await sent(control, "/v1/user/reset/newPhone/confirm").toMatchObject([
    {},
    { method: "PUT", query: { phone: "13912345678", code: "123456" } },
  ]);
});

test("微信来的账号直接绑手机号，以后再换就要验证", async ({ page, control }) => {
  const tokens = { access_token: "demo-6", refresh_token: "unused", expires_in: 86_400, user_id: "6" };
  await openWithStoredSession(page, { common: { initTabKey: "Tools" } }, tokens);
  await openRoute(page, "UserInfo");
  await button(page, "绑定手机号").click();
  await bindPhone(page);
  await sent(control, "/v1/user/wechat/open/phone/bind/123456/13912345678").toHaveLength(1);

  await button(page, "绑定手机号 139******78").click();
  await button(page, "获取验证码").click();
  await sent(control, "/v1/user/reset/oldPhone/verifyCode").toMatchObject([{ status: 200 }]);
});

test("深色模式下名片照样是白底，扫出来一字不差", async ({ page }) => {
  await open(page, "MyQRCode", DARK, 42);
  const card = page.getByRole("img", { name: "我的二维码" });
  await expect(card.locator("..")).toHaveCSS("background-color", "rgb(255, 255, 255)");
  await expect(card).toBeInViewport({ ratio: 1 });
  const { data, info } = await sharp(await page.screenshot())
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  expect(decodeQR({ ...info, data })).toBe('kolmira://owner_info {"nick_name":"小农户","user_id":"42"}');
});

test("选了主题马上生效并存下，跟随系统就看系统的", async ({ page }) => {
  await open(page, "Settings", { theme: { mode: "light", userConfig: 2 } });
  await page.emulateMedia({ colorScheme: "dark" });
  await choose(page, "主题 浅色模式", "取消");
  await choose(page, "主题 浅色模式", "跟随系统");
  await stored(page, "theme").toEqual({ mode: "dark", userConfig: 0 });
  await choose(page, "主题 跟随系统", "深色模式");
  await stored(page, "theme").toEqual({ mode: "dark", userConfig: 1 });
  await choose(page, "主题 深色模式", "浅色模式");
  await stored(page, "theme").toEqual({ mode: "light", userConfig: 2 });
});

test("设置里能看连接、清缓存、同步小组件、去开权限", async ({ page, control }) => {
  await signInAtTools(page);
  await sent(control, "/socket/S10001").not.toEqual([]);
  await openRoute(page, "Settings");
  await expect(page.getByRole("img", { name: "已连接" })).toBeVisible();
  await expect(page.getByText(/^\d{4}\/\d\d\/\d\d \d\d:\d\d:\d\d$/)).toBeVisible();

  await button(page, "清除缓存").click();
  await expectToast(page, "清除成功!");

  await button(page, "同步数据到Widget").click();
  await expectToast(page, "请在手机应用中使用Widget");
  expect(await control.queries("/v1/device/common/list/condition")).toEqual([]);

  await button(page, "权限").click();
  await expect.poll(() => control.outbox()).toMatchObject([{ kind: "settings_page" }]);
});

test("订阅开关失败后停在拨到的位置，再进来才是存下的样子", async ({ page, control }) => {
  await open(page, "Settings");
  await button(page, "订阅设置").click();
  await toggle(page, "订阅我们").click();
  await expectToast(page, "订阅成功");

  await control.answer({ path: "/v1/user/receipt/notification/0", body: REFUSAL });
  await toggle(page, "消息推送").click();
  await expectToast(page, REFUSAL.msg);
  await expect(toggle(page, "消息推送")).not.toBeChecked();

  await button(page, "返回").click();
  await button(page, "订阅设置").click();
  await expect(toggle(page, "订阅我们")).toBeChecked();
  await expect(toggle(page, "消息推送")).toBeChecked();

  await toggle(page, "消息推送").click();
  await expectToast(page, "已关闭通知功能");
  await toggle(page, "订阅我们").click();
  await expectToast(page, "已取消订阅");
});

test("关于我们：查得到有没有新版本，两份协议都打得开", async ({ page, control }) => {
  const dialog = (name: string) => page.getByRole("alertdialog", { name, exact: true });
  await open(page, "AboutUs");
  await expect(page.getByText(/^澄垄农场 v\d+\.\d+\.\d+_0$/)).toBeVisible();
  await button(page, "检查更新").click();
  await expect(dialog("提示")).toContainText("已是最新版本");
  await button(page, "确定").click();

  // Whoever has gone on before the answer came is not told there.
  const answerCheck = await holdBack(page, /version\.json/);
  await button(page, "检查更新").click();
  await openRoute(page, "Settings");
  await expect(heading(page, "设置")).toBeVisible();
  await answerCheck();
  await expect(dialog("提示")).toHaveCount(0);
  await button(page, "返回").click();

  for (const [link, title] of [
    ["服务协议", "服务协议"],
    ["隐私协议", "隐私政策"],
  ] as const) {
    await button(page, link).click();
    await expect(heading(page, title)).toBeVisible();
    await button(page, "返回").click();
  }

  await control.answer({ path: "/site/version.json", merge: { version: "1.0.10" } });
  await button(page, "检查更新").click();
  await expect(dialog("更新提示")).toContainText("发现新版本，前往更新？");
  await button(page, "取消").click();
  await expect(heading(page, "关于我们")).toBeVisible();
});

test("扫码登录电脑：过期了留在原处，确认或取消都连扫码页一起关掉", async ({ page, control }) => {
  const scan = async (token: string) => {
    // Any page will do in the place of the scanner, which would want a camera.
    await openRoute(page, "SubscribeSetting");
    await openRoute(page, "QRLogin", { token });
  };
  await open(page, "Mine");

  await scan("tavro_old&phone=1");
  await button(page, "登录").click();
  await expectToast(page, "二维码已过期，请刷新后重试");
  await button(page, "取消登录").click();
  await expect(heading(page, "我的")).toBeVisible();

  await scan("TAVRO_ok");
  await button(page, "登录").click();
  await expect(heading(page, "我的")).toBeVisible();
  expect((await control.requests({ path: "/v1/user/scanning/code/login/info" })).map(({ query }) => query)).toEqual([
    { secret: "tavro_old&phone=1", phone: "13800000001" },
    { secret: "TAVRO_ok", phone: "13800000001" },
  ]);
});

test("年度报告知道我是谁，报告里链接到的别家网页不知道", async ({ page, control, demo }) => {
  await open(page, "AnnualReport");
  const report = page.getByTitle("年度报告").contentFrame();
  await expect(report.locator("#received")).toContainText('/year/#/\n{"type":"auth","user_id":"1"}');
  await expect(report.getByText(/[1-9]\d* 台设备/)).toBeVisible();
  await sent(control, "/v1/user/pop/notification").toMatchObject([{ method: "PUT" }]);

  // The test's own message is posted after the app's, so once it shows, the app's would have too.
  const elsewhere = `${demo.origin.replace("127.0.0.1", "localhost")}/policy/Q1.html`;
  await page.getByTitle("年度报告").evaluate((frame: HTMLIFrameElement) => {
    frame.addEventListener("load", () => setTimeout(() => frame.contentWindow?.postMessage("最后一条", "*")));
  });
  await report.locator("body").evaluate((_, address) => location.assign(address), elsewhere);
  await expect(report.locator("#received")).toHaveText("/policy/Q1.html 最后一条");
});

test("已读没记上，年度报告照样能分享到朋友圈", async ({ page, control }) => {
  await control.answer({ path: "/v1/user/pop/notification", body: REFUSAL });
  await open(page, "AnnualReport");
  await expectToast(page, REFUSAL.msg);
  await button(page, "分享").click();
  await button(page, "分享到朋友圈").click();
  await expect
    .poll(() => control.outbox())
    .toMatchObject([
      { kind: "wechat_share", body: { scene: 1, webpageUrl: expect.stringMatching(/#\/\?user_id=1$/) } },
    ]);
});

test("连点两下一行，只打开一个输入页", async ({ page }) => {
  await open(page, "UserInfo");
  // Both presses come before the next page covers the row, as on a slow phone.
  await button(page, /^姓名/).evaluate((row: HTMLElement) => {
    row.click();
    row.click();
  });
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "SingleInputPage" });
  await page.keyboard.press("Escape");
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "UserInfo" });
});
