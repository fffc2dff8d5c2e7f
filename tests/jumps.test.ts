// Answers that arrive from the bottom of a page to its top must not move what can already be seen and pressed.
import type { Page, Route } from "@playwright/test";
import { SCREENS } from "./screens";
import { expect, shownRoute, walk } from "./support";
import { goToScreen, reachable, startAppFor, visible } from "./support/openScreen";

/** Pages whose parts load each for itself. */
const PAGES = [
  "TabHome with device cards",
  "DeviceMonitor of a monitor",
  "DeviceDetail of a gateway",
  "FarmDetail",
  "ChannelInfo",
];

declare const jumps: string[];

/** Notes, frame by frame, what can be pressed and has moved up or down since it came into sight. */
const noteJumps = (page: Page) =>
  page.evaluate(() => {
    const jumps: string[] = [];
    Object.assign(window, { jumps });
    const places = new WeakMap<Element, number>();
    const look = () => {
      for (const control of document.querySelectorAll("[role=button], [role=switch], [role=tab], input")) {
        if (control.closest("[inert]")) continue;
        const { top } = control.getBoundingClientRect();
        const before = places.get(control) ?? top;
        if (before < innerHeight && Math.abs(top - before) > 8)
          jumps.push(`"${control.ariaLabel ?? control.textContent}" by ${Math.round(top - before)}`);
        places.set(control, top);
      }
      requestAnimationFrame(look);
    };
    look();
  });

/** Holds all answers back. The returned function lets them go one by one, that to the last question first. */
async function answerLastFirst(page: Page) {
  const held: Route[] = [];
  await page.route(/\/(v1|back2Api)\//, (route) => void held.push(route));
  return async () => {
    for (let route = held.pop(); route; route = held.pop()) {
      await route.continue();
      await (await route.request().response())?.finished();
      // Time to draw it, and to ask what follows from it.
      await page.waitForTimeout(100);
    }
  };
}

for (const row of SCREENS.filter(({ name }) => PAGES.includes(name)))
  walk(`${row.title} holds still while its parts arrive`, async ({ page }) => {
    await startAppFor(page, row);
    await shownRoute(page);
    await page.waitForLoadState("networkidle");
    const letAnswersGo = await answerLastFirst(page);
    await noteJumps(page);

    await goToScreen(page, row);
    for (const label of row.presses ?? []) await reachable(page, label).click();
    await expect(async () => {
      await letAnswersGo();
      await expect(visible(page, row.shows)).toBeVisible({ timeout: 500 });
    }).toPass();
    await letAnswersGo();
    expect(await page.evaluate(() => jumps)).toEqual([]);
  });
