import { expect, type Locator } from "@playwright/test";

/** A button ignores a second press that comes as fast as a test's, so this presses until the effect shows. */
export const pressAgain = (target: Locator, effect: Locator) =>
  expect(async () => {
    if (!(await effect.isVisible())) await target.click({ timeout: 2000 });
    await expect(effect).toBeVisible({ timeout: 2000 });
  }).toPass();
