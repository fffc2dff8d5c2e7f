import { button, expect, openDevice, openRoute, RECORDED, sheet, signInAtTools, test } from "./support";

test("各项的顺序是固定的；点遮罩什么都不选，连点两下只算一次", async ({ page }) => {
  const options = { menuItems: ["wx_timeline", "qq", "wx_friend", "edit", "edit"], onSelect: RECORDED };
  await signInAtTools(page);

  const dismissed = await openRoute(page, "ShareMenu", { options });
  await expect(sheet(page, "分享").getByRole("button")).toHaveText(["编辑", "分享给朋友", "分享到朋友圈"]);
  await page.getByTestId("mask").click();
  await expect(sheet(page, "分享")).toHaveCount(0);

  const chosen = await openRoute(page, "ShareMenu", { options });
  await button(page, "编辑").evaluate((item: HTMLElement) => [item.click(), item.click()]);
  await expect(sheet(page, "分享")).toHaveCount(0);
  await expect.poll(() => [dismissed, chosen]).toEqual([[], [["edit"]]]);
});

test("分享设备：菜单收起后才去设置分享，返回就回到设备", async ({ page }) => {
  await openDevice(page, "D010001");
  await button(page, "分享设备").click();
  await button(page, "分享到朋友圈").click();
  await expect(sheet(page, "分享")).toHaveCount(0);
  await expect(button(page, "分享设备")).toHaveCount(0);

  await button(page, "返回").click();
  await expect(page.getByRole("heading", { name: "示范棚监测仪" })).toBeVisible();
});

test("年度报告可以分享给朋友，也可以分享到朋友圈", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "AnnualReport");
  for (const place of ["分享给朋友", "分享到朋友圈"]) {
    await button(page, "分享").click();
    await expect(sheet(page, "分享")).toBeVisible();
    await button(page, place).click();
    await button(page, "取消").click();
  }

  const report = { title: "澄垄农场·年度报告", webpageUrl: expect.stringContaining("user_id=1") };
  await expect
    .poll(async () => (await control.outbox()).filter(({ kind }) => kind === "wechat_share"))
    .toMatchObject([{ body: { ...report, scene: 0 } }, { body: { ...report, scene: 1 } }]);
});
