// One row or one subsystem alone: npx playwright test legibility -g "/History:", or -g "device/".
import type { Page } from "@playwright/test";
import { axeFindings } from "./legibility/axe";
import { harmlessLookingRemovals } from "./legibility/removals";
import { smallTargets } from "./legibility/targets";
import { SCREENS } from "./screens";
import { button, expect, openRoute, openScreen, signInAtTools, tab, test, walk } from "./support";

/** Colours do not depend on the width, nor sizes on the mode: two openings cover both modes and both widths. */
const LOOKS = [
  { name: "light, 320 wide", viewport: { width: 320, height: 640 }, theme: { mode: "light", userConfig: 2 } },
  { name: "dark, 390 wide", viewport: { width: 390, height: 844 }, theme: { mode: "dark", userConfig: 1 } },
];

const CHECKS = [axeFindings, smallTargets, harmlessLookingRemovals];

async function faults(page: Page): Promise<string[]> {
  const found: string[] = [];
  for (const check of CHECKS) found.push(...(await check(page)));
  return [...new Set(found)].sort();
}

for (const { name, viewport, theme } of LOOKS) {
  test.describe(name, () => {
    test.use({ viewport });

    for (const row of SCREENS) {
      walk(`${row.title} can be read and pressed`, async ({ page }) => {
        await openScreen(page, row, { theme });
        // What still fades in or grows is asked again.
        await expect(async () => expect(await faults(page)).toEqual([])).toPass({ timeout: 30_000 });
      });
    }
  });
}

test("the tabs that were left are out of reach of the keys", async ({ page }) => {
  await signInAtTools(page);
  await tab(page, "设备").click();
  await expect(page.getByText("66/70 在线")).toBeVisible();
  await expect.poll(() => faults(page)).toEqual([]);
  await tab(page, "工具").click();
  await button(page, /面积测量/).click();
  await expect(page.getByText("点击地图进行地块绘制")).toBeVisible();
});

test.describe("on the narrowest phone", () => {
  test.use({ viewport: { width: 320, height: 640 } });

  test("the emoji board shows its last key", async ({ page }) => {
    await signInAtTools(page);
    await openRoute(page, "ChatRoom", { target_user_id: "8", target_name: "云朵" });
    await button(page, "表情").click();
    await expect(button(page, "退格").first()).toBeInViewport({ ratio: 0.99 });
  });
});

test("the check sees planted faults, also on an overlay and under the app's empty layers", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "ActionSheetModal", {
    items: [{ title: "相册" }, { title: "拍" }, { title: "删除" }],
    cancelItem: { title: "取消" },
  });
  await page.getByText("相册").evaluate((text) => text.style.setProperty("color", "#cccccc"));
  await page.getByText("拍").evaluate((text) => text.style.setProperty("color", "#ffffff"));
  await button(page, "相册").evaluate((row) => {
    row.ariaLabel = "图片";
    Object.assign(row.style, { height: "30px", minHeight: "0" });
  });

  await expect
    .poll(() => faults(page))
    .toEqual([
      'contrast: #cccccc on #ffffff has 1.6:1, "相册"',
      'contrast: #ffffff on #ffffff has 1:1, "拍"',
      'label: "图片" lacks its visible text "相册"',
      'removal: "删除" is not red',
      expect.stringMatching(/^target: \d+ × 30 points, "图片"$/),
    ]);
});
