import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectSignedIn,
  expectToast,
  field,
  openSignIn,
  storedState,
  submitSignIn,
  test,
} from "./support";

const PHONE = "13912345678";

const consent = (page: Page) => page.getByRole("dialog", { name: "澄垄农场App用户注册协议和隐私政策" });

async function openSignUp(page: Page) {
  await openSignIn(page);
  await button(page, "注册").click();
  await button(page, "同意并继续").click();
  await expect(consent(page)).toBeHidden();
}

async function submitSignUp(page: Page, { phone = PHONE, code = "123456", password = "tian123" } = {}) {
  await field(page, "手机号").fill(phone);
  await field(page, "短信验证码").fill(code);
  await field(page, "设置密码，6到12位数字或字母").fill(password);
  await page.keyboard.press("Enter");
}

async function pickHeadPicture(page: Page) {
  await button(page, "头像").click();
  const chooser = page.waitForEvent("filechooser");
  await button(page, "相册").click();
  await (await chooser).setFiles("src/assets/app/icon.png");
  await expect(button(page, "头像").locator("img[src^='blob:']")).toBeVisible();
}

async function storedUser(page: Page) {
  await expect.poll(async () => (await storedState(page)).common?.hasSignedIn).toBe(true);
  return (await storedState(page)).userInfo;
}

test("读完协议回来还要回答，不同意的下次再问", async ({ page }) => {
  await openSignIn(page);
  await button(page, "注册").click();
  for (const [title, lastSection] of [
    ["服务协议", "12. 其他"],
    ["隐私政策", "7. 本政策的变更"],
  ] as const) {
    await button(page, title).click();
    await expect(page.getByTitle(title).contentFrame().getByText(lastSection)).toBeVisible();
    await button(page, "返回").click();
    await expect(consent(page)).toBeVisible();
  }
  await button(page, "不同意").click();
  await expect(page.getByRole("heading", { name: "欢迎回来！" })).toBeVisible();
  await button(page, "注册").click();
  await expect(consent(page)).toBeVisible();
});

test("注册表按顺序检查，短信发出才倒计时", async ({ page, control }) => {
  await openSignUp(page);
  for (const [form, complaint] of [
    [{ phone: "139", code: "1", password: "a" }, "请输入正确的手机号码"],
    [{ code: "1234567", password: "a" }, "请输入正确的验证码"],
    [{ phone: "13800000001", password: "a" }, "请输入6-12位的密码"],
  ] as const) {
    await submitSignUp(page, form);
    await expectToast(page, complaint);
  }
  expect(await control.requests({ path: "/v1/user/register" })).toEqual([]);

  await button(page, "获取验证码").click();
  await expectToast(page, "该手机号已注册");
  await field(page, "手机号").fill(PHONE);
  await button(page, "获取验证码").click();
  await expect(page.getByRole("button", { name: /秒后可重新获取/ })).toBeDisabled();
  expect(await control.outbox()).toMatchObject([{ kind: "sms", body: { phone: PHONE } }]);
});

test("新用户注册、完善信息后马上就存为已登录；保存失败不丢头像", async ({ page, control }) => {
  await openSignUp(page);
  await control.answer({ path: "/v1/user/register", delay_ms: 500 });
  await submitSignUp(page);
  await field(page, "设置密码，6到12位数字或字母").press("Enter");

  await field(page, "请输入您的姓名").fill("  ");
  await button(page, "下一步").click();
  await expectToast(page, "请输入姓名");
  expect(await control.requests({ path: "/v1/user/register" })).toHaveLength(1);

  await field(page, "请输入您的姓名").fill(" 田小满 ");
  await page.getByRole("radio", { name: "女" }).click();
  await pickHeadPicture(page);
  await control.answer({ path: "/v1/user/update/profile", body: { code: 500, msg: "请稍后再试" } });
  await button(page, "下一步").click();
  await expectToast(page, "请稍后再试");
  await button(page, "下一步").click();

  await expectSignedIn(page);
  expect(await storedUser(page)).toMatchObject({
    phone: PHONE,
    nick_name: "田小满",
    sex: 1,
    head_picture: expect.stringContaining("/oss/kolmira/61/"),
    is_subscribe_robot: 1,
  });
  await page.reload();
  await expectSignedIn(page);
});

test("头像传不上去、订阅失败都不耽误注册", async ({ page, control }) => {
  await openSignUp(page);
  await submitSignUp(page);
  await field(page, "请输入您的姓名").fill("田小满");
  await pickHeadPicture(page);
  await page.route("**/oss/kolmira/**", (route) => route.abort());
  await control.answer({ path: "/v1/user/robot/v1/bind", body: { code: 500 } });
  await button(page, "下一步").click();

  await expectToast(page, "头像上传失败");
  expect(await storedUser(page)).toMatchObject({
    nick_name: "田小满",
    sex: 0,
    head_picture: "",
    is_subscribe_robot: 0,
  });
});

test("注册成功而自动登录失败时，回到登录页自己登录", async ({ page, control }) => {
  await openSignUp(page);
  await control.answer({ path: "/v1/auth/oauth/token", body: { code: 500, msg: "登录服务繁忙" } });
  await submitSignUp(page);
  await expectToast(page, "登录服务繁忙");
  await submitSignIn(page, PHONE, "tian123");
  await expectSignedIn(page);
});

test("完善信息时登录失效了，回到登录页，而不是困在原地", async ({ page, control }) => {
  await openSignUp(page);
  await submitSignUp(page);
  await field(page, "请输入您的姓名").fill("田小满");
  await control.endTokens({ refresh: 1 });
  await button(page, "下一步").click();
  await submitSignIn(page, PHONE, "tian123");
  await expectSignedIn(page);
});

test("忘记密码：验证码自己发出，改完用新密码登录", async ({ page, control }) => {
  await openSignIn(page);
  await button(page, "忘记密码?").click();
  await field(page, "输入手机账号").fill("13800000003");
  await button(page, "下一步").click();
  await expect(page.getByRole("button", { name: /秒后可重新获取/ })).toBeVisible();
  expect(await control.outbox()).toMatchObject([{ kind: "sms", body: { phone: "13800000003" } }]);

  for (const [code, outcome] of [
    ["", "请输入验证码"],
    ["12", "验证码错误"],
    ["123456", "重新设置账号密码"],
  ] as const) {
    await field(page, "短信验证码").fill(code);
    await page.keyboard.press("Enter");
    await expect(page.getByText(outcome)).toBeVisible();
  }

  await field(page, "设置密码，6到12位数字或字母").fill("xin456");
  await field(page, "再次确认密码").fill("xin456 ");
  await button(page, "确定").click();
  await expectToast(page, "两次输入密码不一致");

  await control.answer({ path: "/v1/user/reset/password", delay_ms: 500 });
  await field(page, "再次确认密码").fill("xin456");
  await page.keyboard.press("Enter");
  await field(page, "再次确认密码").press("Enter");
  await expectToast(page, "修改成功!");
  await expect(page.getByText("找回密码")).toHaveCount(0);
  expect(await control.requests({ path: "/v1/user/reset/password" })).toHaveLength(1);

  await submitSignIn(page, "13800000003", "xin456");
  await expectSignedIn(page);
});
