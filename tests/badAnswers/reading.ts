import type { Page } from "@playwright/test";

/** What a user can read on the page. */
export interface Reading {
  /** The visible texts, labels and contents of fields. */
  texts: string[];
  /** The toasts and uncaught errors since `forgetPassing`. */
  toasts: string[];
  errors: string[];
}

interface Watch {
  toasts: Set<string>;
  errors: string[];
  changedAt: number;
}

declare const watch: Watch;

/** Notes what passes too quickly to be read afterwards. Call it before the app starts. */
export const watchPage = (page: Page) =>
  page.addInitScript(() => {
    const watch: Watch = { toasts: new Set(), errors: [], changedAt: 0 };
    Object.assign(window, { watch });
    window.addEventListener("error", ({ message }) => watch.errors.push(message));
    window.addEventListener("unhandledrejection", ({ reason }) => watch.errors.push(String(reason)));
    new MutationObserver(() => {
      watch.changedAt = performance.now();
      for (const { textContent } of document.querySelectorAll("[role=status]")) watch.toasts.add(textContent);
    }).observe(document, { childList: true, characterData: true, subtree: true });
  });

export const forgetPassing = (page: Page) =>
  page.evaluate(() => {
    watch.toasts.clear();
    watch.errors = [];
  });

/** Waits until the page has been rendered and stays as it is. One that never rests gets a second. */
export const atRest = (page: Page) =>
  page.evaluate(async () => {
    const start = performance.now();
    const isRestless = (now: number) => now - Math.max(start, watch.changedAt) < 100 && now - start < 1000;
    for (let frames = 0; frames < 3 || isRestless(performance.now()); frames++)
      await new Promise(requestAnimationFrame);
  });

export const read = (page: Page): Promise<Reading> =>
  page.evaluate(() => {
    const named = [...document.querySelectorAll("[aria-label], img, input, textarea, svg text")]
      .filter((element) => element.checkVisibility())
      .flatMap((element) => [
        ...["aria-label", "alt", "placeholder"].map((name) => element.getAttribute(name)),
        element instanceof SVGElement ? element.textContent : (element as HTMLInputElement).value,
      ]);
    // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts, line by line
    const texts = [...document.body.innerText.split("\n"), ...named].flatMap((text) => text?.trim() || []);
    return { texts: [...new Set(texts)], toasts: [...watch.toasts].filter(Boolean), errors: watch.errors };
  });
