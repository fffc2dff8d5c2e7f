import type { Locator, Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  field,
  holdBack,
  openDeviceTab,
  openRoute,
  radio,
  scrollTo,
  shownRoute,
  signInAtTools,
  slide,
  tab,
  test,
  whileSending,
} from "./support";
import { visible } from "./support/openScreen";

const RULES = "/v1/intelligent/linkage/config";

test.use({ hasTouch: true });

const box = (page: Page, name: string) => page.getByRole("checkbox", { name }).first();

async function search(page: Page, name: string) {
  await field(page, "输入设备名称查找").fill(name);
  await field(page, "输入设备名称查找").press("Enter");
}

test("新建联动：选中的设备经得起搜索和筛选，保存后出现在列表里", async ({ page, control }) => {
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await button(page, "添加联动或控制组").tap();
  await button(page, "创建联动").tap();
  await button(page, "完成").tap();
  await expect(visible(page, "请设置联动设备")).toBeVisible();

  await button(page, "增加阈值").tap();
  await expect(visible(page, "请先选择采集设备")).toBeVisible();

  await button(page, "联动设备 请选择").tap();
  await search(page, "供电节点56");
  await box(page, "供电节点56").tap();
  await expect(button(page, "筛选")).toHaveCount(0);
  await button(page, "确定添加 (1)").tap();

  await button(page, "采集设备 请选择").tap();
  await search(page, "示范棚节点");
  await box(page, "示范棚节点").tap();
  await button(page, "筛选").tap();
  await radio(page, "田间监测仪").tap();
  await box(page, "示范棚监测仪").tap();
  await button(page, "确定添加 (2)").tap();
  const asked = await control.queries("/v1/device/common/intelligent/collection/list");
  expect(asked.at(-1)).toEqual({ page_no: "0", page_size: "50", device_type: "1" });

  await button(page, "增加阈值").tap();
  await box(page, "空气温度").tap();
  await button(page, "下一步").tap();
  await field(page, "1. 大于等于").fill("30");
  await button(page, "确定").tap();
  await expect(button(page, "空气温度 ≥30℃时")).toBeVisible();

  await button(page, "持续时间 请选择").tap();
  for (const name of ["小时", "分钟", "分钟", "秒"])
    await page.getByRole("slider", { name, exact: true }).press("ArrowDown");
  await button(page, "确定").tap();
  await expect(button(page, "持续时间 3721秒")).toBeVisible();

  await button(page, "名称 未设置").tap();
  await field(page, "编辑名称").fill(" 午间降温 ");
  await field(page, "编辑名称").press("Enter");
  await expect(button(page, "名称 午间降温")).toBeVisible();
  await button(page, "完成").tap();
  await expect(button(page, "午间降温")).toContainText("已关闭");
  expect((await control.requests({ method: "POST", path: RULES })).map(({ body }) => body)).toMatchObject([
    {
      control_device_list: ["D060056"],
      collection_device_list: [{ device_id: "D050001" }, { device_id: "D010001" }],
      threshold_voList: [{ type_represent: 1, max_value: "30", min_value: null }],
      last_time: 3721,
    },
  ]);
});

test("关掉联动后列表迟迟加载不出来：也不再说它开着", async ({ page }) => {
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await button(page, "高温通风").tap();
  await page.getByRole("switch", { name: "开启此联动" }).tap();
  await page.route(`**${RULES}/K1`, async (route) => {
    await page.route(`**${RULES}/list`, (list) => list.abort());
    await route.continue();
  });
  await button(page, "保存").tap();
  await expect(button(page, "高温通风")).toContainText("已关闭");
});

test("改联动：没动过不发送，改了又改回也算改，被拒后内容还在，最后删掉它", async ({ page, control }) => {
  const saves = () => control.requests({ method: "PUT", path: `${RULES}/K2` });
  const setLowerLimit = async (from: number, to: number) => {
    await button(page, `空气湿度 ≤${from}%时`).click();
    await expect(field(page, "2. 小于等于")).toBeVisible();
    await field(page, "2. 小于等于").fill(String(to));
    await button(page, "确定").tap();
    await expect(field(page, "2. 小于等于")).toHaveCount(0);
  };
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await button(page, "干燥喷雾").tap();
  await button(page, "保存").tap();

  await setLowerLimit(45, 40);
  await setLowerLimit(40, 45);
  expect(await saves()).toEqual([]);
  await control.answer({ method: "PUT", path: `${RULES}/K2`, body: { code: 500, msg: "服务器忙" } });
  await button(page, "保存").tap();
  await expectToast(page, "服务器忙");

  await button(page, "删除示范棚监测仪").tap();
  await expect(visible(page, "是否删除采集设备：示范棚监测仪")).toBeVisible();
  await button(page, "是").tap();
  await button(page, "删除空气温度").tap();
  await button(page, "是").tap();
  await button(page, "历史记录").click();
  await expect(visible(page, "暂无数据")).toBeVisible();
  await button(page, "返回").tap();
  await page.getByRole("switch", { name: "开启此联动" }).tap();
  await button(page, "保存").tap();
  await expect(button(page, "干燥喷雾")).toContainText("已关闭");
  expect((await saves()).at(-1)?.body).toMatchObject({
    collection_device_list: [{ device_id: "D050001" }],
    threshold_voList: [{ type_represent: 2, min_value: "45" }],
  });

  await slide(button(page, "干燥喷雾"), [-140, 0]);
  await button(page, "删除干燥喷雾").tap();
  await expect(visible(page, "是否删除联动（干燥喷雾）？")).toBeVisible();
  await button(page, "确认").tap();
  await expect(button(page, "干燥喷雾")).toHaveCount(0);
  await expect(button(page, "阴天补光")).toBeVisible();
});

test("旧内容盖不掉刚改的：连点两下只开一页，列表还没跟上时打开的也是新的", async ({ page }) => {
  // On a slow phone the second tap comes before the new page covers the row.
  const tapTwice = (row: Locator) =>
    row.evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });
  const expectOn = (name: string) => expect.poll(async () => (await shownRoute(page)).name).toBe(name);
  await openDeviceTab(page);
  await tab(page, "智能页").tap();
  await tapTwice(button(page, "干燥喷雾"));

  await tapTwice(button(page, "联动设备 1台"));
  await search(page, "供电节点56");
  await box(page, "供电节点56").tap();
  await button(page, "确定添加 (1)").tap();
  await expectOn("LinkageProfile");

  await tapTwice(button(page, "空气湿度 ≤45%时"));
  await button(page, "确定").tap();
  await expectOn("LinkageProfile");

  // Not before the rule is sent: the save itself asks for the list, too.
  const letThrough = await whileSending(
    page,
    new RegExp(`${RULES}/K2`),
    () => button(page, "保存").tap(),
    () => holdBack(page, new RegExp(`${RULES}/list`)),
  );
  await expectOn("TabDevice");
  await button(page, "干燥喷雾").tap();
  await expect(button(page, "联动设备 2台")).toBeVisible();
  await letThrough();
});

test("联动日志：时间线不断开，跨页的一天只有一个标题", async ({ page, control }) => {
  await control.reset({ now: Date.UTC(2025, 4, 20, 2) });
  await signInAtTools(page);
  await openRoute(page, "LinkageLog", { id: "K1", name: "高温通风" });
  await expect(page.getByRole("heading", { name: "高温通风日志" })).toBeVisible();

  const entry = page.locator("[style*='top:']").filter({ hasText: "已开启" }).last();
  const gaps = await entry.evaluate(({ parentElement }) => {
    const rows = [...(parentElement?.children ?? [])].map((row) => row.getBoundingClientRect());
    rows.sort((one, other) => one.top - other.top);
    return rows.slice(1).map(({ top }, before) => top - (rows[before]?.bottom ?? 0));
  });
  expect(Math.max(...gaps)).toBeLessThan(0.5);

  // The first page ends after two of the three entries of 3 May.
  await scrollTo(visible(page, "2025年5月2日"), 300);
  await expect(page.getByText("2025年5月3日")).toHaveCount(1);
  const asked = await control.queries("/v1/intelligent/linkage/log");
  expect(asked).toEqual(["0", "1"].map((page_no) => ({ page_no, page_size: "50", config_id: "K1" })));
});

test("草图：转圈会停，编辑模式露出删除，只有定时策略有持续时间", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "IntelligenceControl");
  const spinner = page.getByRole("progressbar");
  await expect(visible(page, "15:00 更新")).toBeVisible();
  await expect(spinner).toHaveCount(0);

  await openRoute(page, "IntelligenceRegionManage");
  await button(page, "编辑").click();
  await expect(button(page, "完成")).toBeVisible();
  await button(page, "删除大棚区").tap();
  await expect(visible(page, "5个设备")).toBeVisible();

  await openRoute(page, "LinkageControlEdit");
  for (const [strategy, durations] of [
    ["定时策略", 1],
    ["定值策略", 0],
  ] as const) {
    await button(page, /^选择策略/).tap();
    await button(page, strategy).tap();
    await expect(button(page, `选择策略 ${strategy}`)).toBeVisible();
    await expect(visible(page, "阈值1")).toBeVisible();
    await expect(page.getByText("持续时间")).toHaveCount(durations);
  }
});
