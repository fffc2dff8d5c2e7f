import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  holdBack,
  openDeviceTab,
  openRoute,
  pull,
  scan,
  scrollTo,
  signInAtTools,
  slide,
  tab,
  test,
} from "./support";
import { visible } from "./support/openScreen";

const GROUP = "/v1/device/control/group";
const NODES = "/v1/device/common/list/condition";
const COMMAND = "/v1/device/config/sensor/control/list/**";

test.use({ hasTouch: true });

const output = (page: Page, n: number) => page.getByRole("switch", { name: `供电节点${n}` });
const candidate = (page: Page, n: number) => page.getByRole("checkbox", { name: `供电节点${n}` });

async function uncoverAndTap(page: Page, name: string, action: string) {
  await slide(visible(page, name), [-110, 0]);
  await button(page, action + name).tap();
}

test("给空分组加设备、授权、改名，再移除和撤回，列表里的那一行都跟着变", async ({ page, control }) => {
  const row = button(page, "补光灯");
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await tab(page, "控制组").tap();
  await visible(page, "西棚补光").tap();

  await button(page, "重命名").tap();
  await expect(page.getByRole("textbox")).toHaveValue("西棚补光");
  await page.getByRole("textbox").fill("补光灯");
  await button(page, "确认").tap();
  await expect(page.getByRole("heading", { name: "补光灯" })).toBeVisible();

  // The first page of powered nodes holds none with a switch.
  await button(page, "添加设备到分组").tap();
  await button(page, "确定添加 (0)").tap();
  await expectToast(page, "请至少选择一个设备");
  for (const n of [51, 52, 51, 51]) await candidate(page, n).tap();
  await button(page, "确定添加 (2)").click();
  await expect(output(page, 52)).toBeVisible();
  const [added] = await control.requests({ method: "POST", path: `${GROUP}/device/G2` });
  expect(added?.body).toEqual(["D060052", "D060051"].map((device_id) => ({ device_id, device_type: 6 })));

  await uncoverAndTap(page, "供电节点52", "删除");
  await expect(output(page, 52)).toHaveCount(0);
  await button(page, "返回").tap();
  await expect(row).toContainText("设备: 1");

  await button(page, "已授权: 补光灯，0人").tap();
  await button(page, "授权给新用户").tap();
  await button(page, "扫一扫").tap();
  await scan(page, "user");
  await expect(visible(page, "确定授权给 小农户() ?")).toBeVisible();
  await button(page, "确认").tap();
  await expect(page.getByText(/^授权时间： \d{4}\//)).toBeVisible();
  await button(page, "返回").tap();

  await button(page, "已授权: 补光灯，1人").tap();
  await uncoverAndTap(page, "小农户", "取消授权");
  await expect(visible(page, '是否取消对用户"小农户"对授权?')).toBeVisible();
  await button(page, "确认").tap();
  await expect(visible(page, "还没有授权给其他用户")).toBeVisible();
  await button(page, "返回").tap();
  await expect(button(page, "已授权: 补光灯，0人")).toBeVisible();
});

test("开关只信服务器：被拒就弹回，等回馈时转圈，迟到的旧名单不算数", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "ControlGroup", { group: { id: "G1", group_name: "东棚灌溉" } });
  const pump = output(page, 51);
  await control.setState({ reaction_ms: null });

  await control.answer({ path: COMMAND, body: { code: 500, msg: "网关忙" } });
  await pump.tap();
  await expectToast(page, "网关忙");
  await expect(pump).not.toBeChecked();
  await expect(pump).toHaveAttribute("aria-busy", "false");

  // The list that follows the command says "opening", and arrives after the one that follows the node's report.
  const members = `${GROUP}/device/list/G1`;
  const opening = { device_id: "D060051", device_type: 6, name: "供电节点51", status: "online", control_status: 2 };
  const letThrough = await holdBack(page, new RegExp(members));
  await pump.tap();
  await expect(visible(page, "命令已下发，等待回馈...")).toBeVisible();
  await expect(pump).toHaveAttribute("aria-busy", "true");
  await control.setState({ reaction_ms: 0 });
  await control.api(1, "POST", "/v1/device/config/sensor/control/list/6/1", ["D060051"]);
  await expect(pump).toHaveAttribute("aria-busy", "false");
  await control.answer({ path: members, merge: { data: { data_list: [opening] } } });
  await letThrough();
  await expect(pump).toHaveAttribute("aria-busy", "false");
  await expect(pump).toBeChecked();

  await control.answer({ path: members, body: { code: 500, msg: "服务器忙" } });
  for (const node_id of ["D060060", "D060052"])
    await control.push({ user_id: "1", payload: { code: 1, node_id, status: 0 } });
  await expect(button(page, "重试")).toBeVisible();
  await expect(pump).toHaveCount(0);
  expect(await control.count(members)).toBe(6);
  expect(await control.count(`${GROUP}/user/list/G1`)).toBe(0);
});

test("选择设备：已在组里的不列出，页面关掉后不再往下翻", async ({ page, control }) => {
  await signInAtTools(page);
  const letThrough = await holdBack(page, new RegExp(NODES));
  await openRoute(page, "ControlGroupDeviceSelector", { groupID: "G2" });
  await button(page, "返回").tap();
  await expect(page.getByText("选择设备")).toHaveCount(0);
  await letThrough();

  await openRoute(page, "ControlGroupDeviceSelector", { groupID: "G2", addedIDList: ["D060051"] });
  await expect(page.getByRole("checkbox").first()).toHaveAccessibleName("供电节点52");
  const asked = (await control.queries(NODES)).filter(({ device_type }) => device_type === "6");
  expect(asked.map(({ page_no }) => page_no)).toEqual(["0", "0", "1"]);
});

test("智能页：控制组头一次看才加载，切换不重新加载，删掉一个后下一页不漏", async ({ page, control }) => {
  const counts = () =>
    Promise.all([control.count("/v1/intelligent/linkage/config/list"), control.count(`${GROUP}/list`)]);
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await expect(button(page, "阴天补光")).toContainText("已关闭");
  expect(await counts()).toEqual([1, 0]);

  for (const list of ["控制组", "联动", "控制组"]) await tab(page, list).tap();
  await expect(button(page, "东棚灌溉")).toContainText("设备: 3");
  await pull(page);
  await expect.poll(counts).toEqual([1, 2]);

  await uncoverAndTap(page, "西棚补光", "删除");
  await expect(visible(page, "是否删除控制组（西棚补光）？")).toBeVisible();
  await button(page, "是").tap();
  await expect(button(page, "西棚补光")).toHaveCount(0);
  await scrollTo(button(page, "56号棚卷帘"));
  await expect(button(page, /^已授权:/)).toHaveCount(55);
  await expect(tab(page, "联动")).toBeInViewport();
});
