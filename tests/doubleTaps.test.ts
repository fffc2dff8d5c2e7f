import type { Locator } from "@playwright/test";
import {
  button,
  doubleTap,
  expect,
  field,
  gate,
  middleOf,
  openRoute,
  shown,
  shownRoute,
  signIn,
  signInAtTools,
  slide,
  tab,
  test,
  toggle,
} from "./support";

test.use({ hasTouch: true });

test("连按两下只打开一页，哪怕那一页的脚本还在路上", async ({ page }) => {
  const script = gate();
  await page.route(/BoardEditor.*\.js/, (route) => script.opened.then(() => route.continue()));
  await signIn(page);
  const add = button(page, "添加看板");
  const expectOnePage = async () => {
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "BoardEditor" });
    script.open();
    await expect(field(page, "看板名称")).toBeVisible();
    await button(page, "返回").tap();
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "TabHome" });
  };

  await doubleTap(add);
  await expectOnePage();

  // On a slow phone both presses arrive before anything is rendered.
  await add.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expectOnePage();
});

test("连按两下返回只退一页，第二下落不到下面那页的返回上", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "Settings");
  await button(page, "返回").tap({ trial: true });
  const { x, y } = await middleOf(button(page, "返回"));
  await openRoute(page, "SingleInputPage", { data: { title: "昵称" } });
  await field(page, "昵称").tap();

  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.touchscreen.tap(x, y);
  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "Settings" });
  await page.clock.runFor(280);
  await page.touchscreen.tap(x, y);
  await page.clock.resume();

  await button(page, "返回").tap({ trial: true });
  expect(await shownRoute(page)).toMatchObject({ name: "Settings" });
});

test("选单迟迟不来，连按两下返回：填了一半的表单还在", async ({ page }) => {
  await signInAtTools(page);
  await page.route(/ActionSheetModal-.*js/, () => {});
  await openRoute(page, "SingleInputPage", { data: { title: "昵称" } });
  await openRoute(page, "ActionSheetModal", { items: [], cancelItem: { title: "取消" } });
  await expect(page.getByLabel("加载中")).toBeVisible();
  await doubleTap(button(page, "返回").last());
  await field(page, "昵称").tap();
  expect(await shownRoute(page)).toMatchObject({ name: "SingleInputPage" });
});

/** Taps a spot, and again as impatient people do, when `meanwhile` has put something else there. */
async function slowDoubleTap(target: Locator, meanwhile: () => Promise<unknown>) {
  const page = target.page();
  await target.tap({ trial: true });
  const { x, y } = await middleOf(target);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  await page.touchscreen.tap(x, y);
  await meanwhile();
  await page.clock.runFor(450);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(1000);
  await page.clock.resume();
}

test("连按两下开不了水泵：第二下落不到补上来那一行的开关上，也落不到刚打开的分组里", async ({ page, control }) => {
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "ControlGroup", { group: { id: "G1", group_name: "东棚灌溉" } });
  await slide(shown(page, "供电节点51"), [-110, 0]);
  await slowDoubleTap(button(page, "删除供电节点51"), () => expect(toggle(page, "供电节点51")).toHaveCount(0));
  await toggle(page, "供电节点52").tap({ trial: true });
  expect(await control.requests({ method: "DELETE" })).toHaveLength(1);
  expect(await control.count("/v1/device/config/sensor/control/list/**")).toBe(0);

  await openRoute(page, "ControllerDetail", { deviceID: "D150001" });
  const folder = button(page, /^分组 /).first();
  // A script that is still to come would wait for the clock.
  await folder.tap();
  await button(page, "编辑").tap({ trial: true });
  await button(page, "返回").tap();
  await slowDoubleTap(folder, () => expect(button(page, "编辑")).toBeAttached());
  await button(page, "编辑").tap({ trial: true });
  expect(await control.count("/v1/control/control/remote/control/*")).toBe(0);
});

test("连按两下标签：整排挪动以后，第二下落不到旁边的标签上", async ({ page }) => {
  await page.clock.install();
  await signInAtTools(page);
  await openRoute(page, "Statistics2", { deviceInfo: { device_id: "D010001", device_type: 1, device_name: "一号棚" } });
  await slowDoubleTap(tab(page, "光照"), () => expect(tab(page, "光照")).toHaveAttribute("aria-selected", "true"));
  await expect(tab(page, "光照")).toHaveAttribute("aria-selected", "true");
});
