import type { Page } from "@playwright/test";

const ROLES = ["button", "link", "tab", "radio", "checkbox", "switch", "menuitem", "option", "slider"];
const TARGETS = ["input", "textarea", "button", ...ROLES.map((role) => `[role=${role}]`)].join();

/** Runs in the page. */
function measure(targets: Element[]) {
  return (
    targets
      .filter((target) => target.checkVisibility({ visibilityProperty: true }))
      .filter((target) => !target.closest("[inert], [aria-hidden=true], [data-testid=dense]"))
      // A map's clear buttons are for keys: a finger goes by the map's own hit test, which reaches further.
      .filter((target) => !target.closest(".maplibregl-canvas-container"))
      .filter((target) => getComputedStyle(target).pointerEvents !== "none")
      .map((target) => {
        const { width, height } = target.getBoundingClientRect();
        return { name: target.getAttribute("aria-label") ?? target.textContent, width, height };
      })
  );
}

/** The things to press that are narrower or lower than 44 points, one line for each. */
export async function smallTargets(page: Page): Promise<string[]> {
  const targets = await page.locator(TARGETS).evaluateAll(measure);
  return targets
    .map(({ name, width, height }) => ({ name, sides: [width, height].map(Math.round) }))
    .filter(({ sides }) => sides.some((side) => side < 44))
    .map(({ name, sides }) => `target: ${sides.join(" × ")} points, "${name}"`);
}
