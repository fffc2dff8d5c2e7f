import type { Page } from "@playwright/test";
import {
  boardTabs,
  button,
  cardTitles,
  expect,
  expectToast,
  field,
  openRoute,
  radio,
  signIn,
  signInAtTools,
  tab,
  test,
  turnWheel,
} from "./support";

const BOARDS = "/v1/farm/board";

const rows = (page: Page) => page.getByRole("button", { name: /^编辑 / });
const question = (page: Page) => page.getByRole("dialog").or(page.getByRole("alertdialog"));

async function search(page: Page, text: string) {
  await field(page, "输入看板名称进行搜索").fill(text);
  await page.keyboard.press("Enter");
}

test("新建看板：被拒绝时填的都还在，存好以后首页马上有它", async ({ page, control }) => {
  await signIn(page);
  await button(page, "添加看板").click();
  await field(page, "备注").fill("看地块");
  await button(page, "添加图表").click();
  await radio(page, "地块统计").click();
  await button(page, "确定").click();
  await button(page, "保存").click();
  await expectToast(page, "请填写看板名称");

  await field(page, "看板名称").fill("地块");
  await button(page, "保存").click();
  await expect(tab(page, "看板 地块")).toBeVisible();
  await tab(page, "看板 地块").click();
  await expect(button(page, "27 闲置中")).toBeVisible();
  expect((await control.requests({ method: "POST", path: `${BOARDS}/F1` })).at(-1)?.body).toEqual({
    name: "地块",
    remark: "看地块",
    chart_config: '[{"type":10,"config":{},"seq":1}]',
  });
});

test("农场主能改别人的看板；换了设备和周期，首页的卡片重新加载", async ({ page, control }) => {
  const config = { device_id: "D010001", device_type: 1, device_name: "示范棚监测仪", period: 0 };
  const charts = [
    { type: 5, config, seq: 3 },
    { type: 1, config: {}, seq: 1 },
    { type: 0, config: {} },
  ];
  await control.api(2, "PUT", `${BOARDS}/F1`, { board_id: "B4", name: "天气", chart_config: JSON.stringify(charts) });
  await signIn(page);
  await tab(page, "看板 天气").click();
  await expect(page.getByRole("img", { name: /最高 8个数据/ }).first()).toBeAttached();

  await button(page, "看板管理").click();
  await button(page, "编辑 天气").click();
  await button(page, "删除 实时天气").click();
  await button(page, "设备 示范棚监测仪").click();
  await button(page, /^测风仪/).click();
  await radio(page, "测风仪1").click();
  for (const name of ["选择设备", "选择设备类型"])
    await page.getByRole("dialog", { name, exact: true }).getByRole("button", { name: "确定" }).click();
  await turnWheel(button(page, "周期 一周"), 1);
  await button(page, "保存").click();
  await expect(page.getByText("2个图表")).toBeVisible();
  await button(page, "返回").click();

  await expect(cardTitles(page)).toHaveText(["今日任务", "设备统计数据"]);
  await expect(page.getByRole("img", { name: /最高 31个数据/ }).first()).toBeAttached();
  const { data } = await control.api<{ chart_config: string }[]>(1, "GET", `${BOARDS}/list/F1?key_word=天气`);
  expect(JSON.parse(data[0]?.chart_config ?? "")).toEqual([
    { type: 5, config: { device_id: "D090001", device_type: 9, device_name: "测风仪1", period: 1 }, seq: 3 },
    { type: 0, config: {} },
  ]);
});

test("只搜到一块看板也能删；农场的最后一块不能删", async ({ page, control }) => {
  for (const id of ["B2", "B4"]) await control.api(1, "DELETE", `${BOARDS}/F1/${id}`);
  await signIn(page);
  await button(page, "看板管理").click();
  await expect(rows(page)).toHaveCount(2);
  await search(page, "综");
  await expect(rows(page)).toHaveCount(1);
  await button(page, "删除 综合").click();
  await expect(question(page)).toContainText("是否删除此看板");
  await button(page, "确认").click();
  await expect(field(page, "输入看板名称进行搜索")).toHaveValue("");

  await button(page, "删除 统计").click();
  await expect(question(page)).toContainText("至少得保留一个看板");
  await button(page, "确认").click();
  await button(page, "返回").click();
  await expect(boardTabs(page)).toHaveText(["统计"]);
  expect(await control.count(`${BOARDS}/F1/B3`, "DELETE")).toBe(0);
});

test("第一次没加载出来，也知道农场还有别的看板", async ({ page, control }) => {
  await signInAtTools(page);
  await control.answer({ path: `${BOARDS}/list/F1`, body: { code: 500, msg: "服务繁忙" } });
  await openRoute(page, "BoardManager");
  await expect(button(page, "重试")).toBeVisible();
  await search(page, "综");
  await button(page, "删除 综合").click();
  await expect(question(page)).toContainText("是否删除此看板");
});

test("员工只能改自己建的看板", async ({ page, control }) => {
  const { data: defaultFarm } = await control.api<object>(2, "GET", "/v1/farm/farm/v2/base/info/F1");
  await signIn(page, 2, { defaultFarm: { ...defaultFarm, owner: 2 } });
  await button(page, "看板管理").click();
  await expect(page.getByText("无权限")).toHaveCount(3);
  await expect(rows(page)).toHaveAccessibleName("编辑 天气");
  expect((await control.api(2, "DELETE", `${BOARDS}/F1/B1`)).code).toBe(403);
});
