import { expect, type Locator } from "@playwright/test";
import { button } from "./find";
import { pressAgain } from "./pressAgain";

/** Opens the wheel behind an entry, turns it so many items down (or up, when negative), and confirms. */
export async function turnWheel(entry: Locator, steps = 0) {
  const wheel = entry.page().getByRole("slider", { name: "选项" });
  await pressAgain(entry, wheel);
  for (let step = 0; step < Math.abs(steps); step++) await wheel.press(steps > 0 ? "ArrowDown" : "ArrowUp");
  await button(entry.page(), /^确[认定]$/).click();
  await expect(wheel).toHaveCount(0);
}
