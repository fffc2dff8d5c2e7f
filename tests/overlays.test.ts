import type { Page, Route } from "@playwright/test";
import {
  button,
  expect,
  field,
  fingersOn,
  middleOf,
  openRoute,
  RECORDED,
  radio,
  signInAtTools,
  swipe,
  test,
} from "./support";

test.use({ hasTouch: true });
test.beforeEach(({ page }) => signInAtTools(page));

const overlay = (page: Page) => page.getByRole("dialog").or(page.getByRole("alertdialog"));
const wheel = (page: Page, name: string) => page.getByRole("slider", { name, exact: true });
const day = (page: Page, number: number) => button(page, `2021年3月${number}日`);

const CANCEL = { title: "取消" };
const QUESTION = { title: "删除看板", buttons: [null, { onPress: RECORDED }] };

/** Each overlay with the button that confirms it, and the first thing that it then answers. */
const OVERLAYS: [route: string, params: object, confirm: string, answer: unknown][] = [
  ["AlertModal", { ...QUESTION, config: { prompt: { defaultValue: "综合" } } }, "确认", "综合"],
  ["ActionSheetModal", { items: [{ title: "相册" }, { title: "拍摄" }], cancelItem: CANCEL }, "拍摄", 1],
  ["WheelSheetModal", { list: [["亩", "公顷"]], initIndex: [1] }, "确定", [1]],
  ["DatePicker", { initDay: "2021-03-07" }, "确定", expect.objectContaining({ timestamp: Date.UTC(2021, 2, 7) })],
  ["TimePicker", { type: "single" }, "确定", { hour: 0, minute: 0 }],
  ["WeekPicker", { init: [1, 0, 0, 0, 0, 0, 1] }, "确定", [1, 0, 0, 0, 0, 0, 1]],
  ["ColorPicker", { initColor: "#2b9a4e" }, "确定", "#2b9a4e"],
  ["RegionFilterModal", {}, "确定", undefined],
  ["UnitPicker", { opts: { unit_type: 3, callback: RECORDED } }, "亩", expect.objectContaining({ name: "亩" })],
];

/** A card under the overlay: it shows when one step too many was taken back. */
async function openCard(page: Page) {
  await openRoute(page, "SingleInputPage", { data: { title: "昵称" } });
  await expect(field(page, "昵称")).toBeVisible();
}

test("返回键和 Esc 只关掉弹层，什么也不回答", async ({ page }) => {
  await openCard(page);
  await field(page, "昵称").click();
  for (const [place, [route, params]] of OVERLAYS.entries()) {
    const calls = await openRoute(page, route, { ...params, callback: RECORDED });
    await expect(overlay(page), route).toBeVisible();
    if (place % 2) await page.keyboard.press("Escape");
    else await page.evaluate(() => history.back());
    await expect(overlay(page), route).toBeHidden();
    await field(page, "昵称").click();
    expect(calls, route).toEqual([]);
  }
});

test("减少动态效果时，连按两下的第二下也落不到下面的页面上", async ({ page }) => {
  await openCard(page);
  await field(page, "昵称").tap();
  const below = await middleOf(field(page, "昵称"));
  await field(page, "昵称").blur();
  const calls = await openRoute(page, "AlertModal", QUESTION);
  await button(page, "确认").tap({ trial: true });
  const confirm = await middleOf(button(page, "确认"));

  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.touchscreen.tap(confirm.x, confirm.y);
  await page.clock.runFor(200);
  await page.touchscreen.tap(below.x, below.y);
  await page.clock.resume();

  await expect.poll(() => calls).toHaveLength(1);
  await page.keyboard.type("x");
  await expect(field(page, "昵称")).toHaveValue("");
});

test.describe("with motion", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("连按两下确认只回答一次，只退一层", async ({ page }) => {
    await openCard(page);
    for (const [route, params, confirm, answer] of OVERLAYS) {
      const calls = await openRoute(page, route, { ...params, callback: RECORDED });
      await button(page, confirm).dblclick();
      await expect(overlay(page), route).toBeHidden();
      expect(await page.evaluate(() => getSelection()?.type), route).not.toBe("Range");
      await field(page, "昵称").click();
      await expect.poll(() => calls.map(([first]) => first), route).toEqual([answer]);
    }
  });

  test("还在滑入的弹层不理会落在上面的第二下", async ({ page }) => {
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 60_000);
    const opening = openRoute(page, "AlertModal", QUESTION);
    await expect(async () => {
      await page.clock.runFor(20);
      expect(await overlay(page).count()).toBe(1);
    }).toPass({ intervals: [20] });
    await page.clock.runFor(100);
    await button(page, "确认").click({ force: true });

    await page.clock.resume();
    await button(page, "取消").click();
    await expect(overlay(page)).toBeHidden();
    expect(await opening).toEqual([]);
  });
});

test("点到提示框旁边不丢掉已输入的字，确认时去掉两头的空格", async ({ page }) => {
  const calls = await openRoute(page, "AlertModal", { ...QUESTION, config: { prompt: { placeholder: "名称" } } });
  await field(page, "名称").fill(" 大棚 ");
  await page.getByTestId("mask").click({ position: { x: 20, y: 20 } });
  await field(page, "名称").press("Enter");
  await expect.poll(() => calls).toEqual([["大棚"]]);
});

test("滚轮可以用手指、鼠标滚轮、点击和方向键转动", async ({ page }) => {
  const time1 = { hour: 8, minute: 30 };
  const calls = await openRoute(page, "TimePicker", { type: "range", time1, callback: RECORDED });

  const fingers = await fingersOn(wheel(page, "开始小时"));
  await fingers.move([{ x: 0, y: -80 }], [{ x: 0, y: 400 }]);
  await expect(wheel(page, "开始小时")).toHaveAttribute("aria-valuetext", "00");
  await wheel(page, "开始分钟").hover();
  await page.mouse.wheel(0, 120);
  await expect(wheel(page, "开始分钟")).toHaveAttribute("aria-valuetext", "31");
  await wheel(page, "结束小时").getByText("02").tap();
  await wheel(page, "结束分钟").press("End");
  await page.keyboard.press("ArrowUp");

  await button(page, "确定").click();
  await expect
    .poll(() => calls)
    .toEqual([
      [
        { hour: 0, minute: 31 },
        { hour: 2, minute: 58 },
      ],
    ]);
});

test("日期范围：点正中间挪动开头，界限之外点不了", async ({ page }) => {
  const span = { type: "range", start: "2021-3-1", end: "2021-03-09", maxDate: "2021-03-20" };
  const calls = await openRoute(page, "DatePicker", { ...span, callback: RECORDED });
  await day(page, 5).click();
  await day(page, 20).click();
  await expect(day(page, 21)).toBeDisabled();
  await button(page, "确定").click();
  await expect.poll(() => calls).toMatchObject([[{ dateString: "2021-03-05" }, { dateString: "2021-03-20" }]]);
});

test("先选常用颜色，再把红色拖到头", async ({ page }) => {
  const calls = await openRoute(page, "ColorPicker", { callback: RECORDED });
  await button(page, "红色").click();
  await swipe(wheel(page, "红"), [-200, 0]);
  await button(page, "确定").click();
  await expect.poll(() => calls).toEqual([["#004E3D"]]);
});

test("换了省份，区县立刻清空，迟到的城市不算数", async ({ page, control }) => {
  const calls = await openRoute(page, "RegionFilterModal", { callback: RECORDED });
  await radio(page, "河北省").click();
  await radio(page, "保定市").click();
  await radio(page, "涿州市").click();

  const held: Route[] = [];
  await page.route(/region\/hot\/2\?parent_id=14$/, (route) => void held.push(route));
  await radio(page, "山西省").click();
  await expect(page.getByRole("radiogroup", { name: "区县" })).toBeHidden();
  await radio(page, "辽宁省").click();
  await radio(page, "沈阳市").click();
  for (const route of held) await route.continue();
  await expect.poll(async () => (await control.requests({ path: "/v1/common/region/hot/2" })).length).toBe(3);

  await radio(page, "新民市").click();
  await button(page, "确定").click();
  await expect.poll(() => calls).toEqual([["210181", "新民市", "辽宁省沈阳市新民市"]]);
});

test("地区和单位的列表里有坏记录，也照样能选", async ({ page, control }) => {
  const provinces = [null, { region_id: "9", region_name: "??" }, { region_id: "13", region_name: "河北省" }];
  await control.answer({ path: "/v1/common/region/hot/1", body: { code: 200, data: provinces } });
  await control.answer({ path: "/v1/common/region/hot/2", status: 500 });
  await openRoute(page, "RegionFilterModal");
  await radio(page, "河北省").click();
  await expect(page.getByRole("radio")).toHaveText(["全部", "河北省", "全部"]);
  await button(page, "取消").click();

  await control.answer({ path: "/v1/common/unit", body: { code: 200, data: [null] } });
  await openRoute(page, "UnitPicker", { opts: { unit_type: 3 } });
  await button(page, "暂无单位信息").click();
  await expect(overlay(page)).toBeHidden();
});

test("用键盘时，Tab 只在弹层里转，关掉后回到打开它的按钮", async ({ page }) => {
  await openRoute(page, "AboutUs");
  await button(page, "返回").focus();
  await openRoute(page, "AlertModal", QUESTION);
  await expect(overlay(page)).toBeFocused();
  for (const next of ["取消", "确认", "取消"]) {
    await page.keyboard.press("Tab");
    await expect(button(page, next)).toBeFocused();
  }
  await page.keyboard.press("Enter");
  await expect(button(page, "返回")).toBeFocused();
});
