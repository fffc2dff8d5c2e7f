import type { Page, Route } from "@playwright/test";
import {
  button,
  expect,
  expectSignedIn,
  expectToast,
  field,
  openSignIn,
  passGuide,
  signIn,
  signInAtTools,
  signInByForm,
  storedState,
  submitSignIn,
  switchAway,
  test,
} from "./support";

const TOKEN = "/v1/auth/oauth/token";

const guide = (page: Page) => page.getByRole("heading", { name: "版本迭代，全方位升级" });
const phoneField = (page: Page) => field(page, "账号");

async function signOut(page: Page) {
  await button(page, "退出登录").click();
  await page.getByRole("dialog").getByRole("button", { name: "退出登录" }).click();
}

test("引导页滑到最后才能进入，进入后回不去", async ({ page }) => {
  await page.goto("/");
  await expect(guide(page)).toBeVisible();
  for (const title of ["便捷高效，操作更方便", "体验升级，人性化设计"]) {
    await expect(button(page, "立即体验")).toHaveCount(0);
    await page.mouse.move(320, 450);
    await page.mouse.down();
    await page.mouse.move(100, 450, { steps: 8 });
    await page.mouse.up();
    await expect(page.getByRole("heading", { name: title })).toBeInViewport({ ratio: 1 });
  }
  await button(page, "立即体验").click();
  await page.keyboard.press("Escape");
  await expect(page.getByText("欢迎回来！")).toBeVisible();
  await expect(page.getByText("版本迭代，全方位升级")).toHaveCount(0);
});

test("填错了先在手机上提醒，密码不对由服务器说明", async ({ page, control }) => {
  await openSignIn(page);
  const password = page.getByLabel("密码", { exact: true });
  for (const [phone, typed, complaint] of [
    ["12800000001", "abc123", "请输入正确的手机号码"],
    ["13800000001", "abc 123", "请输入6到12位的密码"],
    ["13800000001", " wrong1 ", "手机号或密码错误"],
  ] as const) {
    await phoneField(page).fill(phone);
    await password.fill(typed);
    await password.press("Enter");
    await expectToast(page, complaint);
  }
  const [grant, ...others] = await control.requests({ path: TOKEN });
  expect(others).toEqual([]);
  expect(Object.entries(grant?.body ?? {})).toEqual([
    ["jpush_id", "browser"],
    ["phone", "13800000001"],
    ["password", "wrong1"],
    ["phone_type", "android"],
    ["platform_type", "1"],
    ["login_from", "1"],
  ]);

  await expect(button(page, "通过 Apple 登录")).toHaveCount(0);
  await button(page, "微信登录").click();
  await expect(page.getByText("未检测到微信")).toBeVisible();
});

for (const { title, user, tab, farm } of [
  { title: "自己的农场优先于排在前面的授权农场", user: 1, tab: "首页", farm: "F1" },
  { title: "只有授权农场就用第一个", user: 2, tab: "首页", farm: "F5" },
  { title: "没有农场从地图开始", user: 3, tab: "地图", farm: undefined },
  { title: "硬件测试员从测试页开始", user: 4, tab: "测试", farm: undefined },
]) {
  test(`${title}，重启后仍然登录`, async ({ page }) => {
    const selected = page.getByRole("tab", { name: tab, exact: true, selected: true, includeHidden: true });
    await signInByForm(page, user);
    await expect(selected).toBeAttached();
    await expect.poll(async () => (await storedState(page)).common?.hasSignedIn).toBe(true);
    const stored = await storedState(page);
    expect(stored.defaultFarm?.id).toBe(farm);
    expect(JSON.stringify(stored)).not.toContain("abc123");

    await page.reload();
    await expect(selected).toBeAttached();
  });
}

test("农场列表取不到也能登录", async ({ page, control }) => {
  await control.answer({ path: "/v1/farm/farm/v2/list", body: { code: 500, msg: "农场服务繁忙" } });
  await signInByForm(page, 1);
  await expectToast(page, "农场服务繁忙");
  await expect(page.getByRole("tab", { name: "地图", selected: true, includeHidden: true })).toBeAttached();
});

test("取农场时令牌已失效，就不算登录", async ({ page, control }) => {
  await control.answer({ path: "/v1/farm/farm/v2/list", status: 401, body: { msg: "登录已失效" } });
  await openSignIn(page);
  await submitSignIn(page, "13800000001");
  await expectToast(page, "登录已失效");
  await expect(page.getByText("欢迎回来！")).toBeVisible();
});

test("记住的账号下次已填好，取消勾选就忘掉", async ({ page, control }) => {
  const remember = page.getByRole("checkbox", { name: "记住账号" });
  await openSignIn(page);
  await remember.click();
  await submitSignIn(page, "13800000003");
  await expectSignedIn(page);
  await expect.poll(async () => (await storedState(page)).common?.hasSignedIn).toBe(true);

  await control.endTokens({ refresh: 1 });
  await page.reload();
  await passGuide(page);
  await expect(phoneField(page)).toHaveValue("13800000003");

  await remember.click();
  await remember.click();
  await expect(phoneField(page)).toHaveValue("13800000003");
  await expect.poll(async () => (await storedState(page)).accountRemember?.account).toMatchObject({ remembered: true });
  expect(JSON.stringify(await storedState(page))).not.toContain("13800000003");
});

test("连点标志 66 次才切换服务器", async ({ page }) => {
  const note = page.getByText("(＾◡＾)");
  await openSignIn(page);
  await page.getByTestId("logo").click({ clickCount: 65 });
  await expect(note).toHaveCount(0);
  await page.getByTestId("logo").click();
  await expect(note).toBeVisible();
});

test("令牌快到期时自己续期，同时只续一次", async ({ page, control }) => {
  await control.answer({ path: TOKEN, merge: { data: { expires_in: 30 } } });
  await signInAtTools(page);
  await expect.poll(() => control.requests({ path: "/v1/common/device/type/list" })).toMatchObject([{ status: 200 }]);
  const [, ...refreshes] = await control.requests({ path: TOKEN });
  expect(refreshes).toMatchObject([{ body: { grant_type: "refresh_token" } }]);
});

for (const [cause, leave] of [
  ["刷新网页", (page: Page) => page.reload()],
  [
    "把应用放到后台",
    async (page: Page, renewal: Route) => {
      await switchAway(page, true);
      await Promise.all([page.waitForEvent("requestfailed"), renewal.abort()]);
      // The app hears of it a moment later, and what it asks before that would wait for the same renewal.
      await page.waitForTimeout(500);
      await switchAway(page, false);
    },
  ],
] as const)
  test(`续期时${cause}不算失败：仍在登录，接着再续`, async ({ page, control }) => {
    await control.answer({ path: TOKEN, merge: { data: { expires_in: 30 } } });
    const renewal = new Promise<Route>((begin) => page.route(new RegExp(TOKEN), begin, { times: 1 }));
    await signInAtTools(page);
    const cutOff = await renewal;
    await control.clearRequests();
    await leave(page, cutOff);
    const firstAsked = async () => (await control.requests({ path: "/v1/common/device/type/list" }))[0];
    await expect.poll(firstAsked).toMatchObject({ status: 200 });
    await expectSignedIn(page);
  });

test("服务器确认了才退出；退出后主题还在，令牌不在", async ({ page, control }) => {
  await signIn(page, 1, { theme: { mode: "dark", userConfig: 1 } });
  await button(page, "我的").click();
  await control.answer({ path: "/v1/user/exit", body: { code: 500, msg: "请稍后再试" } });
  await signOut(page);
  await expectToast(page, "请稍后再试");
  await expect(button(page, "小禾 账号信息")).toBeVisible();

  await page.reload();
  await button(page, "我的").click();
  await signOut(page);
  await expect(guide(page)).toBeVisible();
  await expect.poll(async () => (await storedState(page)).userInfo).toEqual({});
  expect(await page.evaluate(() => localStorage.getItem("NativeStorage.access_token"))).toBeNull();
  await expect.poll(() => control.sockets()).toEqual([]);

  await page.reload();
  await expect(guide(page)).toHaveCSS("color", "rgba(255, 255, 255, 0.87)");
});
