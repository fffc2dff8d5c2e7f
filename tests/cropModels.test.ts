import type { Page } from "@playwright/test";
import {
  button,
  chart,
  expect,
  expectToast,
  field,
  holdBack,
  openRoute,
  radio,
  shownRoute,
  signInAtTools,
  slide,
  tab,
  test,
} from "./support";

test.use({ hasTouch: true });

const PHOTOS = "/v1/data/land/device/data/v2/images/*";

const confirmIn = (page: Page, sheet: string) =>
  page.getByRole("dialog", { name: sheet, exact: true }).getByRole("button", { name: "确定" }).tap();

/** Picks a day of the month that the open picker shows. */
async function pickDay(page: Page, day: number) {
  await button(page, new RegExp(`年\\d+月${day}日$`))
    .first()
    .tap();
  await confirmIn(page, "选择日期");
}

test("新建生长报告，看到各阶段的图；修改后回到这份报告，再返回是列表", async ({ page, control }) => {
  await signInAtTools(page);
  await button(page, "生长分析").tap();
  await button(page, "新增").tap();
  await field(page, "标题").fill("东棚黄瓜");
  await button(page, "开始时间 请选择").tap();
  await pickDay(page, 1);
  for (const n of [1, 2]) {
    await button(page, "增加阶段").tap();
    await field(page, `阶段${n}名称`).fill("苗期");
    await field(page, `阶段${n}持续天数`).fill("1");
    await button(page, `阶段${n}颜色 标记颜色`).tap();
    await confirmIn(page, "选择颜色");
  }
  await button(page, "保存").tap();
  await expectToast(page, "请设置采集设备");

  await button(page, "添加设备").tap();
  await button(page, /^田间监测仪/).tap();
  await radio(page, "示范棚监测仪").tap();
  await confirmIn(page, "选择设备");
  await confirmIn(page, "选择设备类型");
  await button(page, "保存").tap();
  await expect(page.getByRole("heading", { name: "苗期" })).toHaveCount(2);
  await expect(chart(page, /^苗期：平均 1个数据/).first()).toBeVisible();

  await button(page, "空气温度").tap();
  await button(page, "弱光时长").tap();
  await expect(button(page, "日最大")).toBeVisible();
  await expect(chart(page, /^总览：最大/)).toBeVisible();
  expect(await control.count("/v1/data/collection/v2/day/chart")).toBe(1);

  await button(page, "修改").tap();
  await control.answer({ method: "PUT", path: "/v1/data/data/cycle/update", body: { code: 500, msg: "服务繁忙" } });
  await button(page, "保存").tap();
  await expectToast(page, "服务繁忙");
  await button(page, "返回").tap();
  await expect(button(page, "日最大")).toBeVisible();

  await button(page, "修改").tap();
  await field(page, "标题").fill("西棚黄瓜");
  await button(page, "删除阶段2").tap();
  await button(page, "确认").tap();
  await button(page, "保存").tap();
  await expect(chart(page, /^总览：平均/)).toBeVisible();
  await expect(page.getByRole("heading", { name: "苗期" })).toHaveCount(1);
  await button(page, "返回").tap();

  await slide(button(page, "西棚黄瓜"), [-120, 0]);
  await button(page, "删除西棚黄瓜").tap();
  await button(page, "确认").tap();
  await expectToast(page, "删除成功");
  await expect(button(page, "西棚黄瓜")).toHaveCount(0);
});

test("地块跟着当前农场；模型图上停一下才取那天的照片，迟到的照片不张冠李戴", async ({ page, control }) => {
  await signInAtTools(page);
  await button(page, "模型分析").tap();
  await button(page, /北京市/)
    .first()
    .tap();
  await expect(page.getByText("最大温度")).toBeVisible();
  await tab(page, "数据分析").tap();
  await radio(page, "叶片数").tap();
  await expect(chart(page, /叶片数 81个数据.*空气温度 81个数据/)).toBeVisible();

  const plot = page.getByRole("slider");
  const tooltip = button(page, /积温/);
  const letThrough = await holdBack(page, /v2\/images/);
  await plot.tap();
  await expect(tooltip).toContainText("loading...");
  // Today's photo has not been taken.
  await plot.press("End");
  await expect(tooltip).toContainText("无图片数据");
  await letThrough();
  await expect(tooltip.locator("img")).toHaveCount(0);
  expect(await control.count(PHOTOS)).toBe(2);

  await plot.press("ArrowLeft");
  await expect(tooltip.locator("img")).toHaveAttribute("src", /photo-L102/);
  await tooltip.tap();
  await expect
    .poll(() => shownRoute(page))
    .toMatchObject({ name: "ImageViewerModal", params: { img: /photo-L102-\d+\.jpg$/ } });
  await page.keyboard.press("Escape");
  await button(page, "返回").tap();

  await control.answer({
    path: "/v1/data/land/planting/model/v2/land/info/model/F2",
    body: { code: 500, msg: "服务繁忙" },
  });
  await button(page, "切换农场").tap();
  await page.getByText("河湾新农场").tap();
  await expect(button(page, "重试")).toBeVisible();
  await expect(button(page, /北京市/)).toHaveCount(0);
  await button(page, "重试").tap();
  await expect(page.getByText("- 空 -")).toBeVisible();
});

test("照片选好两头的日期才筛选，开始不能晚于结束", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "TobaccoLandPhoto", { landID: "L102" });
  await button(page, "开始时间").tap();
  await pickDay(page, 15);
  await button(page, "结束时间").tap();
  await pickDay(page, 14);
  await expectToast(page, "开始时间不能大于结束时间");
  await button(page, "结束时间").tap();
  await pickDay(page, 15);

  await expect
    .poll(() => control.queries(PHOTOS))
    .toEqual([
      { page_no: "0", page_size: "30" },
      {
        page_no: "0",
        page_size: "30",
        start_time: expect.stringMatching(/-15 00:00:00$/),
        end_time: expect.stringMatching(/-15 23:59:59$/),
      },
    ]);
});
