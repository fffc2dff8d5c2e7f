import type { Page } from "@playwright/test";

/** Runs in the page. */
function watch([event, selector]: readonly [string, string]) {
  let start = Number.NaN;
  addEventListener(event, ({ timeStamp }) => (start = timeStamp), { capture: true, once: true });
  const time = new Promise<number>((resolve, reject) => {
    setTimeout(() => reject(new Error(`no ${selector} within a minute`)), 60_000);
    const observer = new MutationObserver(() => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      // What is posted in a frame runs after that frame's paint, and urgent as it is before the rows below the fold.
      const tell = () => resolve(performance.now() - start);
      requestAnimationFrame(() => void scheduler.postTask(tell, { priority: "user-blocking" }));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
  return { time };
}

/** The milliseconds from an event, which `cause` brings about, to the first paint with an element of this selector. */
export async function timeUntil(page: Page, event: string, selector: string, cause: () => Promise<unknown>) {
  const watching = await page.evaluateHandle(watch, [event, selector] as const);
  await cause();
  return watching.evaluate(({ time }) => time);
}
