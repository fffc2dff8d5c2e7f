import type { Page } from "@playwright/test";
import { test } from "./fixtures";
import { NO_APP } from "./storedSession";

let kept: Page | undefined;

/**
 * `test` for the walks through all screens. Each test starts the app anew, with nothing stored, but in the tab of the
 * one before, whose process has the scripts compiled. A failure ends the worker, and with it the tab.
 * Of the options only `viewport` may differ, and a test disposes of the init scripts that it adds.
 */
export const walk = test.extend({
  context: async ({ browser }, provide) => {
    kept ??= await (await browser.newContext()).newPage();
    await provide(kept.context());
  },

  page: async ({ context, viewport, demo }, provide) => {
    const page = context.pages()[0] ?? (await context.newPage());
    if (viewport) await page.setViewportSize(viewport);

    await provide(page);

    await page.unrouteAll({ behavior: "ignoreErrors" });
    await page.mouse.move(-1, -1);
    await page.goto(NO_APP);
    const tools = await context.newCDPSession(page);
    await tools.send("Storage.clearDataForOrigin", { origin: demo.origin, storageTypes: "local_storage,indexeddb" });
    await tools.send("Page.resetNavigationHistory");
    await tools.detach();
  },
});
