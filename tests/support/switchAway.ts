import type { Page } from "@playwright/test";

export async function switchAway(page: Page, away: boolean) {
  await page.evaluate(
    (state) => {
      Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
      document.dispatchEvent(new Event("visibilitychange", { bubbles: true }));
    },
    away ? "hidden" : "visible",
  );
}
