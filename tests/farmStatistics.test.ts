import type { Page } from "@playwright/test";
import {
  button,
  card,
  expect,
  openRoute,
  pull,
  shownRoute,
  signIn,
  signInAtTools,
  slide,
  tab,
  test,
  turnWheel,
} from "./support";

const FIRST_PAGE = "/v1/farm/v2/first/page";
const DEVICE_LOG = "/v1/intelligent/device/warning/log/list";
const FAILURE = { code: 500, msg: "服务开小差了" };

test.use({ hasTouch: true });

const goBack = (page: Page) => button(page, "返回").click();

async function openStatistics(page: Page) {
  await signIn(page);
  await tab(page, "看板 统计").click();
}

test("两台同名的设备是两根条，各自打开自己的预警；换一台没加载出来，不留前一台的", async ({ page, control }) => {
  await openStatistics(page);
  await button(page, "气象监测点，预警次数 3").tap();
  await expect(page.getByText("系统", { exact: true })).toHaveCount(3);

  await control.answer({ path: `${DEVICE_LOG}/D010010/1`, body: FAILURE });
  await turnWheel(button(page, "气象监测点"), -1);
  await expect(button(page, "重试")).toBeVisible();
  await expect(page.getByText("系统", { exact: true })).toHaveCount(0);
  await goBack(page);

  await button(page, "气象监测点，预警次数 1").tap();
  await expect(page.getByText(/^\d{4}-\d\d-\d\d \d\d:\d\d$/)).toHaveCount(1);
});

test("没加载出来的和空的卡片，下拉都会再问；刷新失败不留旧的数字", async ({ page, control }) => {
  await control.answer({ path: "/v1/intelligent/device/warning/log/happen/**", body: { code: 200, data: [] } });
  await control.answer({ path: `${FIRST_PAGE}/crop/**`, body: FAILURE });
  await openStatistics(page);
  await expect(card(page, "设备预警次数统计")).toContainText("图表暂时无数据显示");
  await expect(card(page, "作物分类统计")).toContainText("加载失败");
  await expect(card(page, "地块统计")).toContainText("18排产中27闲置中");
  await expect(page.getByText(FAILURE.msg)).toHaveCount(0);

  await control.answer({ path: `${FIRST_PAGE}/farm/land/total/*`, body: FAILURE });
  await pull(page);
  await expect(button(page, /^气象监测点/)).toHaveCount(2);
  await expect(card(page, "作物分类统计")).toContainText("蔬菜");
  await expect(card(page, "地块统计")).toHaveText("地块统计加载失败重试");
});

test("数字打开地块，环上的标签打开这一类设备，曲线打开每天的次数", async ({ page, control }) => {
  await openStatistics(page);
  await button(page, "27 闲置中").tap();
  await expect(tab(page, "闲置中(27)")).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("19号葡萄地")).toBeVisible();
  await tab(page, "全部(45)").tap();
  await expect(page.getByText("排产名称：1号地番茄第一批")).toBeVisible();
  const lands = await control.queries(`${FIRST_PAGE}/farm/land/production/list/F1`);
  expect(lands.map(({ type, page_no }) => `${type}/${page_no}`)).toEqual(["3/0", "1/0"]);
  await goBack(page);

  await button(page, "查看农场分享次数统计").tap();
  await turnWheel(button(page, "近一月"), -1);
  await expect(page.getByRole("img", { name: /次数 7个数据/ })).toBeVisible();
  await control.answer({ path: `${FIRST_PAGE}/farm/share/num/*`, query: { cycle: "4" }, body: FAILURE });
  await turnWheel(button(page, "近一周"), 2);
  await expect(button(page, "重试")).toBeVisible();
  await expect(page.getByRole("img", { name: /个数据/ })).toHaveCount(0);
  await goBack(page);

  await button(page, "控制器 3台").tap();
  await expect(button(page, "控制器2")).toContainText("离线");
  await button(page, "控制器1").tap();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "ControllerDetail", params: { deviceID: "D150001" } });
});

test("排产的两个数字各自打开自己那一栏，栏上的数和卡片上的一样", async ({ page }) => {
  await signIn(page);
  await button(page, "3 已收获").tap();
  await expect(tab(page, /^已收获.*3/)).toHaveAttribute("aria-selected", "true");
  await goBack(page);
  await button(page, "45 进行中").tap();
  await expect(tab(page, /^进行中.*45/)).toHaveAttribute("aria-selected", "true");
});

test("农场预警：手指或滚轮每动一次多取一页，到最后一页为止", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "FarmWarning", { farmID: "F1" });
  const pages = async () => (await control.queries(`${DEVICE_LOG}/farm/F1`)).map(({ page_no }) => page_no);
  await slide(page.getByText("系统", { exact: true }).nth(3), [0, -60]);
  await expect.poll(pages).toEqual(["0", "1"]);
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 50);
    await expect.poll(pages, { timeout: 1500 }).toEqual(["0", "1", "2"]);
  }).toPass();

  const stock = { id: 1, create_at: "上周三", warning_desc: "尿素快用完了" };
  await control.answer({ path: "/v1/farm/inputs/warning/list/F1", merge: { data: { data_list: [stock] } } });
  await tab(page, "投入品").click();
  await expect(page.getByText(/上周三|尿素快用完了|^系统$/)).toHaveText(["系统", "上周三", "尿素快用完了"]);
});

test("天气详情从点的那一天开始，滚轮换一天；缺的值只剩单位", async ({ page }) => {
  const dailyForecast = [{ date: "2026-05-06" }, { date: "2026-05-07", tmp_max: "28", cond_txt_d: "雨夹雪" }];
  await signInAtTools(page);
  await openRoute(page, "DailyWeatherDetail", { dailyForecast, selDate: "2026-05-07" });
  await expect(card(page, "最高温度 28℃")).toBeVisible();
  await expect(card(page, "白天天气状况 雨夹雪")).toBeVisible();
  await turnWheel(button(page, "5/7"), -1);
  await expect(button(page, "5/6")).toBeVisible();
  await expect(card(page, "最高温度 ℃")).toBeVisible();
});
