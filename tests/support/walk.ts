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
  context: async ({ browser, viewport, demo }, provide) => {
    kept ??= await (await browser.newContext()).newPage();
    if (viewport) await kept.setViewportSize(viewport);
    await provide(kept.context());
    // Not in `page`, which ends before the check for leaks has looked into the storage.
    await clear(kept, demo.origin);
  },

  page: async ({ context }, provide) => provide(context.pages()[0] ?? (await context.newPage())),
});

async function clear(page: Page, origin: string) {
  await page.unrouteAll({ behavior: "ignoreErrors" });
  await page.mouse.move(-1, -1);
  await page.goto(NO_APP);
  const tools = await page.context().newCDPSession(page);
  await tools.send("Storage.clearDataForOrigin", { origin, storageTypes: "local_storage,indexeddb" });
  await tools.send("Page.resetNavigationHistory");
  await tools.detach();
}
