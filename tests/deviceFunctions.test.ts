import type { Page } from "@playwright/test";
import type { SensorConfigRecord } from "@/records";
import { deviceRef } from "./screens/samples";
import {
  button,
  type ControlClient,
  expect,
  expectToast,
  field,
  holdBack,
  openRoute,
  radio,
  shown,
  signInAtTools,
  test,
} from "./support";

const REFUSED = { code: 500, msg: "服务器忙" };
const LIST = "/v1/device/config/node/all/config/list/**";
const SAVE = "/v1/device/config/sensor/config";
const SAVE_Z1 = "/v1/device/camera/config/sensor/config";

test.use({ hasTouch: true });

const entry = (page: Page, title: string) => button(page, new RegExp(`^${title} `));
const sheet = (page: Page) => page.getByRole("dialog");

async function openDetail(page: Page, deviceID: string) {
  await signInAtTools(page);
  await openRoute(page, "DeviceDetail", { deviceID, deviceType: deviceRef(deviceID).device_type });
}

async function savedLists(control: ControlClient, path = SAVE) {
  const saves = await control.requests({ path });
  return saves.map(({ body }) => (body as { sensor_config_dto: SensorConfigRecord[] }).sensor_config_dto);
}

/** Taps a row or a card, and then one of the actions that it offers. */
async function pick(page: Page, opener: string, action: string) {
  await button(page, opener).or(entry(page, opener)).first().tap();
  await sheet(page).getByRole("button", { name: action, exact: true }).tap();
  await expect(sheet(page)).toHaveCount(0);
}

/** Opens the wheels of a row and turns each so many items on. */
async function turn(page: Page, title: string, ...steps: [hours: number, minutes: number]) {
  await entry(page, title).last().tap();
  for (const [column, count] of steps.entries())
    for (let step = 0; step < count; step++) await page.getByRole("slider").nth(column).press("ArrowDown");
  await sheet(page).getByRole("button", { name: "确定" }).tap();
  await expect(sheet(page)).toHaveCount(0);
}

async function startAdding(page: Page, kind: string) {
  await button(page, "添加功能").click();
  await radio(page, kind).tap();
  await button(page, "下一步").tap();
}

const expectComplaint = async (page: Page, text: string, key = "确定") => {
  await button(page, key).click();
  await expectToast(page, text);
};

async function giveName(page: Page, name?: string) {
  const input = page.getByRole("alertdialog").getByRole("textbox");
  if (name !== undefined) await input.fill(name);
  await button(page, "确认").tap();
  await expect(input).toHaveCount(0);
}

async function submit(page: Page, name?: string, key = "确定") {
  await button(page, key).click();
  await expect(page.getByRole("alertdialog")).toBeVisible();
  await giveName(page, name);
}

test("给电池节点加一个采集功能：只能选放得下的，原有的功能原样保留", async ({ page, control }) => {
  await openDetail(page, "D050003");
  await expect(page.getByRole("switch", { name: "通风机开关" })).toBeDisabled();
  await button(page, "添加功能").tap();
  await expect(page.getByRole("radio")).toHaveText([/温光/, /土壤/, /空气/, "电磁阀", "继电器"]);
  await expect(radio(page, "电磁阀")).toBeDisabled();
  await expect(button(page, "下一步")).toBeDisabled();
  await radio(page, "温光二氧化碳传感器").tap();
  await button(page, "下一步").tap();

  await expectComplaint(page, "采集间隔不能为空!");
  await turn(page, "采集间隔时间", 1, 2);
  await expectComplaint(page, "请设置通讯地址");
  await field(page, "通讯地址").fill("12");
  await submit(page, "  ");
  await expectToast(page, "名字不能为空!");
  await submit(page, "棚顶");

  await expect(button(page, "棚顶")).toContainText(/采集间隔62分钟\s通讯地址12/);
  expect(await savedLists(control)).toMatchObject([
    [
      { id: "D050003-1", time_config: [{ start_hour: 12 }] },
      { config_name: "棚顶", sensor_id: "C3", sensor_version: 100003, on_time_control: 0 },
    ],
  ]);
});

test("给供电节点加带阈值的周期控制：换控制方式不丢已填的值", async ({ page, control }) => {
  await openDetail(page, "D060006");
  await startAdding(page, "电磁阀");
  await pick(page, "传感器", "棚内温湿度");
  await expect(entry(page, "数据类型").getByRole("progressbar")).toHaveCount(0);
  await entry(page, "数据类型").tap();
  await sheet(page).getByRole("button", { name: /湿度/ }).tap();
  await pick(page, "比较关系", "小于");
  await field(page, "阈值大小").fill("45.5");
  await expectComplaint(page, "阈值需跟自动控制配合使用");

  await pick(page, "控制方式", "周期控制");
  await turn(page, "开始时间", 1, 0);
  await turn(page, "结束时间", 3, 0);
  await pick(page, "控制方式", "定时控制");
  await expectComplaint(page, "请设置定时1开始时间");
  await pick(page, "控制方式", "周期控制");
  await turn(page, "间隔时间", 1, 0);
  await turn(page, "持续时间", 0, 2);
  await submit(page);

  await expect(button(page, "电磁阀")).toContainText("湿度小于45.5%");
  expect((await savedLists(control))[0]?.[1]).toMatchObject({
    type: 1,
    time_config: [{ start_hour: 1, start_minute: 0, end_hour: 3, end_minute: 0, interval_time: 60, last_time: 2 }],
    threshold_config: { control: 1, represent_key: 2, protocol_location: 1, sensor_version: 100001 },
  });
});

test("二代节点改成休眠模式：两个定时，删掉第一个后第二个顶上", async ({ page, control }) => {
  await openDetail(page, "D060053");
  await pick(page, "滴灌阀", "修改");
  await expect(button(page, "间隔时间 2小时0分钟")).toBeVisible();
  await pick(page, "开关工作模式", "休眠模式");
  await expect(entry(page, "控制方式")).toHaveCount(0);
  await button(page, "增加").tap();
  await turn(page, "开始时间", 2, 1);
  await turn(page, "持续时间", 0, 3);
  await button(page, "删除定时1").tap();
  await expect(button(page, "增加")).toBeVisible();
  // A save that fails leaves the form as it was filled in.
  await page.route(`**${SAVE}`, (route) => route.abort(), { times: 1 });
  await submit(page, "夜间滴灌");
  await expect(shown(page, "服务未相应")).toBeVisible();
  await submit(page);

  await expect(page.getByRole("switch", { name: "夜间滴灌开关" })).toBeDisabled();
  const timer = { start_hour: 2, start_minute: 1, last_time: 3 };
  expect(await savedLists(control)).toMatchObject([
    [{ id: "D060053-1", type: 2, on_time_control: 0, time_config: [timer], threshold_config: null }],
  ]);
});

test("查不到传感器时阈值和身份都不丢；换传感器后只认最后一次的回答", async ({ page, control }) => {
  await openDetail(page, "D050001");
  await control.answer({ path: "/v1/device/back/admin/sensor/detail/**", body: REFUSED, times: 2 });
  await pick(page, "通风机", "修改");
  await expectToast(page, "获取传感器信息失败，请稍后重试");
  await submit(page, "排风");
  await expect(button(page, "排风")).toContainText("温度大于30℃");
  expect((await savedLists(control))[0]?.[1]).toMatchObject({
    sensor_id: "K2",
    sensor_version: 110007,
    threshold_config: { sensor_version: 100003, represent_key: 1, protocol_location: 0 },
  });

  const answerForOldSensor = await holdBack(page, /sensor\/detail\/S100003/);
  await control.answer({
    path: "/v1/device/back/admin/sensor/detail/S100001/1",
    merge: { data: { collection_file_type: [2, 1] } },
  });
  await pick(page, "排风", "修改");
  await pick(page, "传感器", "棚内温湿度");
  await expect(entry(page, "数据类型").getByRole("progressbar")).toHaveCount(0);
  await answerForOldSensor();
  await submit(page, "换了传感器");
  await expect(button(page, "换了传感器")).toBeVisible();
  expect((await savedLists(control))[1]?.[1]).toMatchObject({
    threshold_config: { sensor_name: "棚内温湿度", sensor_version: 100001, represent_key: 1, protocol_location: 1 },
  });
});

test("列表没加载出来就不保存；修改落在最新的列表上", async ({ page, control }) => {
  const reported = () => control.push({ user_id: "1", payload: { code: 1, node_id: "D060004", status: 1 } });
  await control.answer({ path: LIST, body: REFUSED, times: 2 });
  await openDetail(page, "D060004");
  await expect(button(page, /重试/)).toBeVisible();
  await button(page, "添加功能").tap();
  await expect.poll(() => control.count(LIST)).toBe(2);
  await button(page, /重试/).tap();
  await pick(page, "根层墒情", "修改");

  // Somebody else deletes the first function meanwhile, and the reload that would tell of it fails.
  const { data } = await control.api<object[]>(1, "GET", "/v1/device/config/node/function/config/list/D060004");
  await control.api(1, "POST", SAVE, { gate_id: "D040005", node_id: "D060004", sensor_config_dto: data.slice(1) });
  await control.answer({ path: LIST, body: { ...REFUSED, msg: "网关忙" } });
  await expect.poll(async () => (await reported()).sent).toBe(1);
  await expectToast(page, "网关忙");
  await submit(page, "深层墒情");
  await expect(button(page, "深层墒情")).toBeVisible();
  expect((await savedLists(control))[1]).toMatchObject([{ id: "D060004-2" }, { config_name: "深层墒情" }]);

  await control.answer({ path: SAVE, body: REFUSED });
  await pick(page, "棚顶环境", "删除");
  await expect(shown(page, '是否删除功能"棚顶环境"')).toBeVisible();
  await button(page, "确认").tap();
  await expectToast(page, "服务器忙");
  await expect(button(page, "棚顶环境")).toBeVisible();
  expect((await savedLists(control))[2]).toMatchObject([{ id: "D060004-3" }]);
});

test("开关：被拒绝就退回，发出后等节点的回报", async ({ page, control }) => {
  const output = page.getByRole("switch", { name: "滴灌阀开关" });
  await openDetail(page, "D060051");
  await control.answer({ path: "/v1/device/config/sensor/control/**", body: REFUSED });
  await output.tap();
  await expectToast(page, "服务器忙");
  await expect(output).not.toBeChecked();
  await expect(output).toHaveAttribute("aria-busy", "false");

  await control.answer({ path: LIST, body: REFUSED });
  await output.tap();
  const orders = async () => {
    const sent = await control.requests({ path: "/v1/device/config/sensor/control/list/6/1" });
    return sent.map(({ body }) => body);
  };
  await expect.poll(orders).toEqual([["D060051"], ["D060051"]]);
  await expect(output).toHaveAttribute("aria-busy", "false");
  await expect(output).toBeChecked();
});

test("开关命令还在路上时删除别的功能：等到最新的列表才保存，不把开关改回去", async ({ page, control }) => {
  await openDetail(page, "D060052");
  const output = page.getByRole("switch", { name: "滴灌阀开关" });
  await expect(output).toBeChecked();
  const answerOrder = await holdBack(page, /sensor\/control\/list/);
  await output.tap();
  await expect(output).toHaveAttribute("aria-busy", "true");
  await pick(page, "棚内温湿度", "删除");
  await expect(shown(page, "请稍作等待")).toBeVisible();

  await answerOrder();
  await button(page, "确认").tap();
  await expect.poll(() => control.count(SAVE)).toBe(1);
  const [CLOSED, CLOSING] = [0, 3];
  const [[valve] = []] = await savedLists(control);
  expect([CLOSED, CLOSING]).toContain(valve?.control_status);
});

test("超过一天的时长：转轮停在23小时59分，不点确定就不变", async ({ page, control }) => {
  const { data } = await control.api<object[]>(1, "GET", "/v1/device/config/node/function/config/list/D060006");
  const slow = { ...data[0], time_config: [{ interval_time: 1530 }] };
  const { data: device } = await control.api<{ gateway_id: string }>(1, "GET", "/v1/device/config/pro/out/D060006/6");
  const body = { gate_id: device.gateway_id, node_id: "D060006", sensor_config_dto: [slow, ...data.slice(1)] };
  expect((await control.api(1, "POST", SAVE, body)).code).toBe(200);
  await control.clearRequests();
  await openDetail(page, "D060006");
  await pick(page, "棚内温湿度", "修改");
  await button(page, "采集间隔时间 25小时30分").tap();
  await expect(page.getByRole("slider").first()).toHaveAttribute("aria-valuetext", "23小时");
  await expect(page.getByRole("slider").last()).toHaveAttribute("aria-valuetext", "59分");
  await sheet(page).getByRole("button", { name: "取消" }).tap();
  await expect(sheet(page)).toHaveCount(0);
  await submit(page, "隔天一次");

  await pick(page, "隔天一次", "修改");
  await turn(page, "采集间隔时间", 0, 0);
  await submit(page, "每天一次");
  await expect(button(page, "每天一次")).toBeVisible();
  expect(await savedLists(control)).toMatchObject([
    [{ time_config: [{ interval_time: 1530 }] }],
    [{ time_config: [{ interval_time: 1439 }] }],
  ]);
});

test("多功能相机：添加、更换、修改、删除它唯一的功能", async ({ page, control }) => {
  await openDetail(page, "D110002");
  await startAdding(page, "水位计");
  await giveName(page, "");
  await expect(button(page, "水位计")).toContainText("采集间隔15分钟");
  await expect(button(page, "添加功能")).toHaveCount(0);

  await button(page, "水位计").tap();
  await expect(sheet(page).getByRole("button")).toHaveText(["更换", "删除", "取消"]);
  await button(page, "更换").tap();
  await radio(page, "长势相机").tap();
  await button(page, "下一步").tap();
  await expectComplaint(page, "请设置安装高度", "保存");
  await field(page, "安装高度").fill("150");
  await submit(page, "番茄", "保存");

  await pick(page, "番茄", "修改");
  await field(page, "安装高度").fill("160");
  await submit(page, undefined, "保存");
  await expect(button(page, "番茄")).toContainText(/采集间隔30分钟\s安装高度160cm/);

  await pick(page, "番茄", "删除");
  await button(page, "确认").tap();
  await expect(shown(page, "暂无功能")).toBeVisible();
  expect(await savedLists(control, SAVE_Z1)).toMatchObject([
    [{ sensor_id: "Z2" }],
    [{ sensor_id: "Z1" }],
    [{ sensor_id: "Z1", id: expect.any(String) }],
    [],
  ]);
});
