import type { Page } from "@playwright/test";

/**
 * What a plain list takes the phone, in milliseconds. With one factor for all machines the figures could not be compared:
 * of two idle ones, one was twice as slow as the other.
 */
export const PLAIN_LIST = 100;
/** Enough to even out a machine whose speed flickers. */
const RUNS = 100;

/** Runs in the page: builds a list and lays it out. */
function buildList() {
  const start = performance.now();
  const list = document.body.appendChild(document.createElement("div"));
  for (let row = 0; row < 500; row++) {
    const line = list.appendChild(document.createElement("div"));
    line.style.cssText = "display: flex; padding: 8px";
    for (const text of ["测风仪", String(row), "在线"]) {
      const cell = line.appendChild(document.createElement("div"));
      cell.style.flex = "1";
      cell.textContent = text;
    }
  }
  list.getBoundingClientRect();
  list.remove();
  return performance.now() - start;
}

/** How many times slower than this machine's the phone's processor is. */
export async function slownessFor(page: Page) {
  let total = 0;
  for (let run = 0; run < RUNS; run++) total += await page.evaluate(buildList);
  return Math.max(1, (PLAIN_LIST * RUNS) / total);
}
