import type { Page } from "@playwright/test";
import { button, type ControlClient, expect, expectToast, openWithStoredSession, test } from "./support";

const loggedInUsers = async (control: ControlClient) => (await control.sockets()).map((line) => line.user_id);

async function openConnected(page: Page, control: ControlClient) {
  await openWithStoredSession(page, { common: { initTabKey: "Tools" } });
  await expect.poll(() => loggedInUsers(control)).toEqual(["1"]);
}

test("只有一条连接，断了会自己接上，推送照常到", async ({ page, control }) => {
  await openConnected(page, control);
  await expect
    .poll(() => control.requests({ method: "FRAME" }))
    .toMatchObject([
      { path: "/socket/S10003", body: { userId: "1", token: "socket-1", fromType: 0 } },
      { path: "/socket/S10001", body: { id: "1", fromType: 0 } },
    ]);

  await control.closeSockets();
  await expect.poll(() => loggedInUsers(control)).toEqual(["1"]);
  await control.push({ user_id: "1", alert: "温度过高", payload: { code: 42 } });
  await expect(button(page, "温度过高")).toHaveCount(1);
});

test("点通知打开它说的页面，关掉通知什么也不打开", async ({ page, control }) => {
  const task = { code: "50", item_id: "T1", farm_plan_id: "J1", farm_id: "F1", target_user_id: "1" };
  await openConnected(page, control);
  await control.push({ user_id: "1", alert: "温度过高", payload: { code: 42 } });
  await button(page, "关闭通知").click();
  await expect(button(page, "温度过高")).toBeHidden();
  await expect(button(page, "返回")).toBeHidden();

  await control.push({ user_id: "1", alert: "您有一个新任务", payload: task });
  await button(page, "您有一个新任务").click();
  await expect(button(page, "返回")).toBeVisible();
  await expect(button(page, "您有一个新任务")).toBeHidden();
  expect(await control.requests({ path: "/v1/farm/farm/v2/base/info/F1" })).not.toEqual([]);
});

test("推送服务不让登录时说一声", async ({ page, control }) => {
  await control.setState({ sockets: "refuse_login" });
  await openWithStoredSession(page);
  await expectToast(page, "推送服务连接失败");
});

test("登录失效后连接关闭，通知也不留给下一个人", async ({ page, control }) => {
  const farm = "/v1/farm/farm/v2/base/info/F2";
  const task = { code: 50, item_id: "T1", farm_plan_id: "J1", farm_id: "F2", target_user_id: "1" };
  await openConnected(page, control);
  await control.answer({ path: farm, status: 401 });
  await control.push({ user_id: "1", alert: "云朵给您发了私信", payload: { code: 9, target_user_id: "8" } });
  await control.push({ user_id: "1", alert: "您有一个新任务", payload: task });
  await button(page, "您有一个新任务").click();

  await expect.poll(() => control.sockets()).toEqual([]);
  expect(await button(page, "云朵给您发了私信").count()).toBe(0);
});

test("设备链接打开设备，返回后是标签页", async ({ page, control }) => {
  await openConnected(page, control);
  await page.goto("/app/deviceDetail?deviceID=D010001&deviceType=1");
  await button(page, "返回").click();
  await expect(page.getByRole("tab", { name: "工具", selected: true })).toBeVisible();
});
