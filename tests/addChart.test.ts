import type { Page } from "@playwright/test";
import {
  button,
  type ControlClient,
  cardTitles,
  expect,
  expectToast,
  openRoute,
  RECORDED,
  radio,
  signIn,
  test,
  turnWheel,
} from "./support";

const MENU = "/v1/device/config/menu";

const groups = (page: Page) => page.getByRole("dialog", { name: "选择设备类型" });
const devices = (page: Page) => page.getByRole("dialog", { name: "选择设备", exact: true });

async function savedCharts(control: ControlClient) {
  const saves = await control.requests({ method: "PUT", path: "/v1/farm/board/F1" });
  return saves.map(({ body }) => JSON.parse((body as { chart_config: string }).chart_config));
}

async function chooseType(page: Page, name: string) {
  await button(page, "添加图表").click();
  await radio(page, name).click();
  await button(page, "确定").click();
}

test("看板上已有的图表不能再加；没有的存到最后，马上看得到", async ({ page, control }) => {
  await signIn(page);
  await chooseType(page, "实时天气");
  await expect(page.getByText("看板中已有此图表")).toBeVisible();
  await page.getByRole("alertdialog").getByRole("button", { name: "确定" }).click();

  await radio(page, "逐小时天气").click();
  await button(page, "确定").click();
  await expect(page.getByRole("heading", { name: "逐小时预报" })).toBeVisible();
  await expect(cardTitles(page).last()).toBeInViewport();
  expect(await savedCharts(control)).toMatchObject([
    [{ type: 8 }, { type: 0 }, { type: 3 }, { type: 1 }, { type: 2, config: {}, seq: 10 }],
  ]);
});

test("保存被拒绝，看板还是原样", async ({ page, control }) => {
  await control.answer({ method: "PUT", path: "/v1/farm/board/F1", body: { code: 500, msg: "看板已满" } });
  await signIn(page);
  await chooseType(page, "逐小时天气");
  await expectToast(page, "看板已满");
  await expect(cardTitles(page)).toHaveCount(4);
});

test("设备统计图要选好设备和周期，保存后回到原来那块看板", async ({ page, control }) => {
  await signIn(page);
  await page.getByRole("tab", { name: "看板 设备" }).click();
  await expect(page.getByRole("heading", { name: "设备统计数据" })).toHaveCount(5);
  await chooseType(page, "设备统计数据");

  await button(page, "设备 请选择设备").click();
  await groups(page)
    .getByRole("button", { name: /^供电节点/ })
    .click();
  await radio(page, "供电节点1").click();
  await devices(page).getByRole("button", { name: "确定" }).click();
  await groups(page).getByRole("button", { name: "确定" }).click();
  await button(page, "保存").click();
  await expectToast(page, "尚未完成配置");

  await turnWheel(button(page, "周期 请选择周期"), 1);
  await button(page, "保存").click();
  await expect(page.getByRole("tab", { name: "看板 设备", selected: true })).toBeVisible();

  await expect(page.getByRole("heading", { name: "设备统计数据" })).toHaveCount(6);
  const config = { device_id: "D060001", device_type: 6, device_name: "供电节点1", period: 1 };
  expect((await savedCharts(control)).map((charts) => charts.at(-1))).toEqual([{ type: 5, config, seq: 10 }]);
});

test.describe("选择设备", () => {
  const menu = [
    { device_type: 4, group_name: "网关", total_count: 1 },
    null,
    { device_type: 15, group_name: "控制器", total_count: 1 },
    { device_type: 6, group_name: "节点", total_count: 2, id_list: ["D060001", "D060002"] },
    { device_type: 99, group_name: "", total_count: 0 },
  ];

  test("不列网关和控制器；别的组里选的不算数；返回也交回所选", async ({ page, control }) => {
    await signIn(page);
    await control.answer({ path: MENU, body: { code: 200, data: menu } });
    const calls = await openRoute(page, "DeviceFilter", { callback: RECORDED });
    await expect(groups(page).getByRole("button", { name: /\(\d+\)/ })).toHaveText(["节点(2)", "设备(0)"]);

    await button(page, "节点(2)").click();
    await page.getByPlaceholder("输入设备名称进行搜索").fill(" 节点1 ");
    await page.keyboard.press("Enter");
    await expect(page.getByRole("radio")).toHaveText(["供电节点1"]);
    await radio(page, "供电节点1").click();
    await devices(page).getByRole("button", { name: "确定" }).click();
    expect((await control.requests({ path: "/v1/device/config/device/6/list" })).at(-1)).toMatchObject({
      query: { page_no: "0", page_size: "50", name: "节点1" },
      body: ["D060001", "D060002"],
    });

    await button(page, "设备(0)").click();
    await devices(page).getByRole("button", { name: "确定" }).click();
    await expectToast(page, "请选择一个设备");
    await page.keyboard.press("Escape");
    await expect(devices(page)).toHaveCount(0);

    await expect(button(page, "节点(2) 供电节点1")).toBeVisible();
    await groups(page).getByRole("button", { name: "返回" }).click();
    await expect.poll(() => calls).toMatchObject([[{ device: { device_id: "D060001" }, groupIndex: 0 }]]);
  });

  test("分组没加载出来可以重试；重置以后交回的是空的", async ({ page, control }) => {
    await signIn(page);
    await control.answer({ path: MENU, body: { code: 500, msg: "服务繁忙" } });
    const initSelDeviceInfo = { device: { device_id: "D010001", device_type: 1, name: "东棚" }, groupIndex: 0 };
    const calls = await openRoute(page, "DeviceFilter", { initSelDeviceInfo, callback: RECORDED });
    await button(page, "重试").click();
    await expect(page.getByText("东棚")).toBeVisible();

    await button(page, "重置").click();
    await button(page, "确定").click();
    await expectToast(page, "请选择一个设备");
    await page.keyboard.press("Escape");
    await expect.poll(() => calls).toEqual([[{}]]);
  });
});
