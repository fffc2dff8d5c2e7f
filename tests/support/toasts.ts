import { expect, type Page } from "@playwright/test";

declare let lastToast: string | undefined;

/** Runs in the page, before the app. */
export function noteToasts() {
  const allToasts = new Set<string>();
  Object.assign(window, { lastToast: undefined, allToasts });
  let before: string | undefined;
  new MutationObserver(() => {
    const text = document.querySelector("[data-testid=toast]")?.textContent;
    if (text && text !== before) lastToast = text;
    if (text) allToasts.add(text);
    before = text;
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Runs in the page. A toast that has gone answers only once. */
function takeToast() {
  const text = document.querySelector("[data-testid=toast]")?.textContent ?? lastToast;
  lastToast = undefined;
  return text;
}

/** The newest toast says this. On a busy machine its two seconds may be over before the test gets to look. */
export const expectToast = (page: Page, text: string) =>
  expect.poll(() => page.evaluate(takeToast), { message: "the toast", intervals: [50, 100, 250] }).toBe(text);
