import { expect, type Locator } from "@playwright/test";

/** Runs in the page: lets it render what the last scrolling has brought, however long a busy machine takes. */
const settle = () =>
  new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 1000 })));

/** Runs in the page. */
const isInView = ([element]: Element[]) =>
  element &&
  new Promise((resolve) => new IntersectionObserver(([seen]) => resolve(seen?.isIntersecting)).observe(element));

/** Scrolls the list in the middle of the screen, a little at a time, until it shows this. It looks after every step. */
export async function scrollTo(wanted: Locator, step = 500) {
  const page = wanted.page();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await page.evaluate(settle);
    expect(await wanted.evaluateAll(isInView)).toBe(true);
  }).toPass({ intervals: [0] });
}
