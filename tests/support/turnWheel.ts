import { expect, type Locator } from "@playwright/test";
import { button } from "./find";

/** Opens the wheel behind an entry, turns it so many items down (up, when negative) or down to a text, and confirms. */
export async function turnWheel(entry: Locator, turn: number | string = 0) {
  const wheel = entry.page().getByRole("slider", { name: "选项" });
  await entry.click();
  await expect(wheel).toBeVisible();
  if (typeof turn === "string")
    while ((await wheel.getAttribute("aria-valuetext")) !== turn) await wheel.press("ArrowDown");
  else for (let step = 0; step < Math.abs(turn); step++) await wheel.press(turn > 0 ? "ArrowDown" : "ArrowUp");
  await button(entry.page(), /^确[认定]$/).click();
  await expect(wheel).toHaveCount(0);
}
