import type { Page } from "@playwright/test";

/** Holds back the next answer to a matching request. The returned function lets it through and waits for it. */
export async function holdBack(page: Page, url: RegExp) {
  let open = () => {};
  const gate = new Promise<void>((resolve) => {
    open = resolve;
  });
  await page.route(url, (route) => gate.then(() => route.continue()), { times: 1 });
  return async () => {
    const answer = page.waitForResponse(url);
    open();
    await (await answer).finished();
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  };
}
