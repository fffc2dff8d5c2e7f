import {
  button,
  doubleTap,
  expect,
  field,
  gate,
  middleOf,
  openRoute,
  shownRoute,
  signIn,
  signInAtTools,
  test,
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
