import { expect, type Locator } from "@playwright/test";

/**
 * A button ignores a second press that comes as fast as a test's, so this presses until the effect shows.
 * The limits only end one round; they grow, so that a busy machine is not cut short in every round.
 */
export function pressAgain(target: Locator, effect: Locator) {
  let timeout = 1000;
  return expect(async () => {
    timeout *= 2;
    if (!(await effect.isVisible())) await target.click({ timeout });
    await expect(effect).toBeVisible({ timeout });
  }).toPass();
}
