// Answers that arrive from the bottom of a page to its top must not move what can already be seen and pressed.
import type { Page, Route } from "@playwright/test";
import { SCREENS } from "./screens";
import { button, type ControlClient, expect, field, shownRoute, walk } from "./support";
import { goToScreen, reachable, startAppFor, visible } from "./support/openScreen";

const WARNINGS = { path: "/v1/intelligent/land/warning/instant/happen/summary/chart/F1" };
const warnedLand = (name: string) => ({ land_parcel_name: `${name}号甜椒地`, happen_count: 3 });

/** Pages whose parts load each for itself, and what is done there before the first answer. */
const PAGES: Record<string, (page: Page, control: ControlClient) => unknown> = {
  "TabHome with device cards": () => {},
  "TabHome with statistics": (_, control) =>
    control.answer({ ...WARNINGS, body: { code: 200, data: [..."12345678"].map(warnedLand) } }),
  "DeviceMonitor of a monitor": () => {},
  "DeviceDetail of a gateway": () => {},
  FarmDetail: () => {},
  ChannelInfo: () => {},
  TaskDetail: () => {},
  PersonalInfo: (page) => button(page, "共享农场").click(),
  async CropTypeList(page) {
    await field(page, "输入要查找的作物类型").fill("番茄");
    await field(page, "输入要查找的作物类型").press("Enter");
  },
};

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

for (const row of SCREENS.filter(({ name }) => name in PAGES))
  walk(`${row.title} holds still while its parts arrive`, async ({ page, control }) => {
    await startAppFor(page, row);
    await shownRoute(page);
    await page.waitForLoadState("networkidle");
    const letAnswersGo = await answerLastFirst(page);
    await noteJumps(page);

    await goToScreen(page, row);
    for (const label of row.presses ?? []) await reachable(page, label).click();
    await PAGES[row.name]?.(page, control);
    await expect(async () => {
      await letAnswersGo();
      await expect(visible(page, row.shows)).toBeVisible({ timeout: 500 });
    }).toPass();
    await letAnswersGo();
    expect(await page.evaluate(() => jumps)).toEqual([]);
  });
