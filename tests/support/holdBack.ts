import type { Page } from "@playwright/test";

/** A promise that waits until the test opens it. */
export function gate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { opened, open };
}

/** Holds back the next answer to a matching request. The returned function lets it through and waits for it. */
export async function holdBack(page: Page, url: RegExp) {
  const { opened, open } = gate();
  await page.route(url, (route) => opened.then(() => route.continue()), { times: 1 });
  return async () => {
    const answer = page.waitForResponse(url);
    open();
    await (await answer).finished();
    await page.evaluate(() => new Promise((painted) => requestAnimationFrame(() => requestAnimationFrame(painted))));
  };
}

/** Does something while the request that `press` sends is on its way, and gives what came of it. */
export async function whileSending<Result>(
  page: Page,
  url: RegExp,
  press: () => Promise<unknown>,
  act: () => Promise<Result>,
) {
  const letThrough = await holdBack(page, url);
  const sent = page.waitForRequest(url);
  await press();
  await sent;
  const result = await act();
  await letThrough();
  return result;
}
