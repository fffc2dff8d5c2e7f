import type { Page } from "@playwright/test";

/** What takes something away begins like this on its button. */
const REMOVAL = /^(确定)?(删除|移除|移出|清空|解绑|解除|撤回|作废|退出登录)/;

/** Runs in the page. */
function look(buttons: Element[]) {
  return buttons
    .filter(
      (one) =>
        one.ariaDisabled !== "true" &&
        one.checkVisibility({ visibilityProperty: true }) &&
        !one.closest("[inert], [aria-hidden=true]"),
    )
    .map((one) => {
      const words = [...one.querySelectorAll("[dir]")].at(-1);
      return { text: one.textContent ?? "", color: words ? getComputedStyle(words).color : "" };
    });
}

/** The buttons that take something away and don't look like it, one line for each. */
export async function harmlessLookingRemovals(page: Page): Promise<string[]> {
  const buttons = await page.locator("[role=button]").evaluateAll(look);
  return buttons.flatMap(({ text, color }) => {
    const [red = 0, green = 0, blue = 0] = (color.match(/\d+/g) ?? []).map(Number);
    const isRed = red > 1.5 * Math.max(green, blue);
    return REMOVAL.test(text) && !isRed ? `removal: "${text}" is not red` : [];
  });
}
