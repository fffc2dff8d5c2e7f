import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  fingersOn,
  holdBack,
  openRoute,
  scan,
  shownRoute,
  signInAtTools,
  slide,
  test,
} from "./support";

test.use({ hasTouch: true });

const ROOM = "/v1/farm/drying/room";
const LATEST = "/v1/data/tobacco/bake/latest/*";
const CHART = "/v1/data/tobacco/bake/chart/**";
const SCAN = "/v1/device/tobacco/device/scan/**";
const BUSY = { code: 500, msg: "服务繁忙" };

const answerQuestion = (page: Page, answer: string) =>
  page.getByRole("alertdialog").getByRole("button", { name: answer }).tap();
const timeSheet = (page: Page) => page.getByRole("dialog", { name: /^请选择.*烘烤时间$/ });
const tick = (page: Page, name: string) => page.getByRole("checkbox").and(page.getByTestId(name)).tap();
const barnNames = (page: Page) => page.getByText(/^.号烤房$/).filter({ visible: true });

async function chooseInMenu(page: Page, entry: string) {
  await button(page, "菜单").click();
  await expect(button(page, entry)).toBeVisible();
  await button(page, entry).tap();
}

const openMonitor = (page: Page, room_id: string, status: number) =>
  openRoute(page, "BarnMonitor", { baseInfo: { room_id, room_name: "烤房", farm_id: "F1", status } });

async function lastBody<Body>(control: ControlClient, path: string) {
  await expect.poll(() => control.count(path)).toBeGreaterThan(0);
  return (await control.requests({ path })).at(-1)?.body as Body;
}

test("新建烤房，逐层选设备、扫设备；用户名片不算设备", async ({ page, control }) => {
  await signInAtTools(page);
  await button(page, "烤房").tap();
  await button(page, "新建").tap();
  await button(page, "确定").tap();
  await expectToast(page, "请设置烤房名称");
  await field(page, "烤房名称").fill("六号烤房");

  await button(page, "请添加烤房上层设备").tap();
  await button(page, "选择设备").tap();
  await tick(page, "电池节点3");
  await field(page, "请输入设备名称查找").fill("示范");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("checkbox")).toHaveCount(1);
  await tick(page, "示范棚节点");
  await button(page, "确定").tap();

  await button(page, "请添加烤房中层设备").tap();
  await button(page, "扫码二维码").tap();
  await scan(page, "user");
  await expect(page.getByText("未知二维码")).toBeVisible();
  expect(await control.count(SCAN)).toBe(0);

  // The answer for the lower layer comes only after the middle one was pressed again.
  const allow = await holdBack(page, /tobacco\/device\/scan/);
  await button(page, "请添加烤房下层设备").tap();
  await button(page, "扫码二维码").tap();
  await scan(page, "node");
  await button(page, "下一步").tap();
  await button(page, "请添加烤房中层设备").tap();
  await button(page, "取消").tap();
  await allow();
  await expect(button(page, "添加下层设备")).toBeVisible();

  await button(page, "确定").tap();
  await expect(button(page, "六号烤房")).toBeAttached();
  expect(await lastBody(control, `${ROOM}/saveOrUpdate`)).toMatchObject({
    farm_id: "F1",
    room_id: "",
    layer_list: [
      { order_value: 0, device_list: [{ device_id: "D050003" }, { device_id: "D050001", device_name: "示范棚节点" }] },
      { order_value: 1, device_list: [] },
      { order_value: 2, device_list: [{ device_id: "D059001", device_type: 5 }] },
    ],
  });
});

test("列表按时长排序；从卡片开烤后卡片留在原处；管理时可以删除", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "BarnList");
  const order = (numbers: string) => expect(barnNames(page)).toHaveText([...numbers].map((n) => `${n}号烤房`));
  await order("一二三四五");

  await button(page, "开始烘烤").first().click();
  await expect(timeSheet(page)).toBeVisible();
  await button(page, "确定").tap();
  await expect(button(page, "四号烤房")).toContainText("变黄阶段");
  await order("一二三四五");
  await button(page, /^烘烤时长/).tap();
  await order("三二一四五");
  await button(page, /^烘烤时长/).tap();
  await order("四一二三五");

  await chooseInMenu(page, "管理烤房");
  await button(page, "删除五号烤房").tap();
  await answerQuestion(page, "确认");
  await expect(button(page, "删除五号烤房")).toHaveCount(0);
  await button(page, "退出管理").tap();
  await expect(barnNames(page)).toHaveCount(4);
  expect(await control.count(`${ROOM}/list`)).toBe(1);
});

test("在烤房里结束烘烤，回到列表卡片已是空闲，搜索还在", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "BarnList");
  await field(page, "设备名称").fill("二号");
  await page.keyboard.press("Enter");
  await expect(barnNames(page)).toHaveCount(1);
  await button(page, "二号烤房").tap();
  await button(page, "结束烘烤").tap();
  await answerQuestion(page, "确认");
  await expect(button(page, "烘烤操作指南")).toBeVisible();
  await button(page, "返回").tap();
  await expect(button(page, "二号烤房")).not.toContainText("已持续烘烤");
  await expect(barnNames(page)).toHaveCount(1);
});

test("空烤房绑定设备、开烤、结束；结束的时刻是按下的时刻，记录里有当时的数据", async ({ page, control }) => {
  await signInAtTools(page);
  await openMonitor(page, "H5", 0);
  await expect(button(page, "开始烘烤")).toBeDisabled();
  await button(page, "绑定").first().tap();
  await button(page, "选择设备").tap();
  await tick(page, "示范棚节点");
  await button(page, "确定").tap();
  await button(page, "开始烘烤").tap();
  await button(page, "确定").tap();
  await expect(button(page, "上层")).toContainText("干球温度");

  await button(page, "结束烘烤").tap();
  await expect(page.getByText("是否现在结束烘烤？")).toBeVisible();
  const asked = Date.now();
  await answerQuestion(page, "确认");
  const { stop_drying_time } = await lastBody<{ stop_drying_time: number }>(control, `${ROOM}/stop`);
  expect(stop_drying_time).toBeLessThanOrEqual(asked);

  // A change of the barn leaves its layers what the log knows them by.
  await chooseInMenu(page, "修改烤房");
  await field(page, "烤房名称").fill("西头烤房");
  await button(page, "确定").tap();
  await expect(page.getByRole("heading", { name: "西头烤房" })).toBeVisible();
  await chooseInMenu(page, "烘烤记录");
  await expect(page.getByText("烘烤时长：0h")).toBeVisible();
  await expect(button(page, "上层")).toContainText(/干球温度：[\d.]+℃/);
});

test("什么都没加载出来：结束前补取一次数据，记录也找得到这间烤房", async ({ page, control }) => {
  await signInAtTools(page);
  await control.answer({ path: LATEST, body: BUSY });
  await control.answer({ path: `${ROOM}/detail`, body: BUSY, times: 2 });
  await openMonitor(page, "H2", 1);
  await button(page, "结束烘烤").tap();
  await answerQuestion(page, "确认");
  const { history_data } = await lastBody<{ history_data: string }>(control, `${ROOM}/stop`);
  expect(Object.keys(JSON.parse(history_data))).toHaveLength(3);

  await expect(button(page, "开始烘烤")).toBeDisabled();
  await chooseInMenu(page, "烘烤记录");
  await expect(page.getByText("烘烤时长：100h")).toBeVisible();
  await expect(button(page, "下层")).toContainText("失水率");
});

test("详情没来就没有可保存的表单；关掉重试的询问就是取消", async ({ page, control }) => {
  await signInAtTools(page);
  await control.answer({ path: `${ROOM}/detail`, body: BUSY, times: 2 });
  await openRoute(page, "BarnEditor", { id: "H1" });
  await answerQuestion(page, "确认");
  await expect.poll(() => control.count(`${ROOM}/detail`)).toBe(2);
  await expect(page.getByText("原因：服务繁忙; 是否重新请求？")).toBeVisible();
  await expect(page.getByLabel("确定", { exact: true })).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect.poll(async () => (await shownRoute(page)).name).toBe("Tools");
});

test("这一炉的曲线不带上一炉的结束时间；188 小时的记录可以缩放，读数时范围不变", async ({ page, control }) => {
  await control.api(1, "PUT", `${ROOM}/start?room_id=H4&start_drying_time=${Date.now() - 3_600_000}`);
  await signInAtTools(page);
  await openMonitor(page, "H4", 1);
  await button(page, "上层").tap();
  await expect(page.getByRole("heading", { name: "上层设备数据统计" })).toBeVisible();
  await expect.poll(async () => (await control.queries(CHART)).map(Object.keys)).toEqual([["start_drying_time"]]);
  await button(page, "返回").tap();

  await chooseInMenu(page, "烘烤记录");
  await button(page, "中层").first().tap();
  await expect(page.getByRole("img", { name: /^温度与重量：干球温度 11281个数据/ })).toBeVisible();
  expect((await control.queries(CHART)).at(-1)?.end_dryingTime).toMatch(/ 04:00:00$/);

  const plot = page.getByRole("slider", { name: "逐点查看温度与重量" });
  const inView = async () =>
    Number(await plot.getAttribute("aria-valuemax")) - Number(await plot.getAttribute("aria-valuemin"));
  expect(await inView()).toBe(1128);
  const twoAt = (x: number) => [-x, x].map((place) => ({ x: place, y: 0 }));
  await (await fingersOn(plot, 0.3)).move(twoAt(100), twoAt(25));
  await expect.poll(inView).toBeGreaterThan(2500);

  const zoomed = await inView();
  await slide(plot, [60, 0]);
  await expect(page.getByRole("tooltip")).toContainText(/干球温度.*湿球温度.*重量/);
  expect(await inView()).toBe(zoomed);
});
