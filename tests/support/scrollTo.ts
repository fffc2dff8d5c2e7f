import { expect, type Locator } from "@playwright/test";

/** Scrolls the list in the middle of the screen, a little at a time, until it shows this. */
export async function scrollTo(wanted: Locator, step = 500) {
  await wanted.page().mouse.move(200, 500);
  await expect(async () => {
    await wanted.page().mouse.wheel(0, step);
    await expect(wanted).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
}
