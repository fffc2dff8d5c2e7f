import { expect, type Page } from "@playwright/test";
import { routes } from "@/app/routes";
import type { Row } from "../screens";
import { button, shownRoute, tab } from "../support";
import { goToScreen, reachable, startAppFor, visible } from "../support/openScreen";
import type { Fault } from "./faults";
import { tapLine } from "./line";
import { atRest, forgetPassing } from "./reading";

/** Where the app starts for a card or an overlay. */
const FIRST_SCREENS = ["Tools", "Guide"];
const WAY_BACK = /^(返回|上一步|关闭|取消)$/;

const NAMELESS_AT_MOST = 3000;

/** Opens one row again and again, with good answers or bad ones. */
export async function visit(page: Page, row: Row) {
  const isTab = routes[row.route]?.kind === "tab";
  const line = await tapLine(page);
  let ofTheStart = new Set<string>();

  async function settle() {
    let asked: number;
    do {
      await expect.poll(() => line.underWay, { intervals: [20] }).toBe(0);
      asked = line.asked.size;
      await atRest(page);
    } while (line.underWay > 0 || line.asked.size > asked);
  }

  /** A tab opens with the app. For the others, what the start asks for is none of their business. */
  async function restart(fault?: Fault, spared?: Set<string>) {
    line.spoil(isTab ? fault : undefined, spared);
    await startAppFor(page, row);
    await shownRoute(page);
    if (isTab) return;
    await settle();
    ofTheStart = line.asked;
  }

  async function enter(fault?: Fault, spared?: Set<string>) {
    if (!isTab) {
      await forgetPassing(page);
      line.spoil(fault, new Set([...ofTheStart, ...(spared ?? [])]));
    }
    await goToScreen(page, row);
  }

  /** With bad answers, what is to be pressed may be missing. */
  async function pressWhatIsThere() {
    await settle();
    for (const label of row.presses ?? []) {
      if (!(await visible(page, label).isVisible())) return;
      await reachable(page, label).click();
      await settle();
    }
  }

  /** Leaves a card by its own button, and what lies over it by the back key. */
  async function stepBack() {
    const { name } = await shownRoute(page);
    if (FIRST_SCREENS.includes(name)) return true;
    if (routes[name]?.kind === "overlay" || row.presses) await page.keyboard.press("Escape");
    else await button(page, WAY_BACK).last().click();
    return false;
  }

  return {
    /**
     * Opens the row with good answers, and tells the paths that it asks for. As after a first sign-in on a slow line,
     * the names and units of the dictionaries come last.
     */
    async open() {
      const sendDictionaries = line.holdDictionaries();
      await restart();
      await enter();
      // Some screens show nothing of what is expected of them before the names have come.
      const [firstSeen = row.shows] = row.presses ?? [];
      await visible(page, firstSeen)
        .waitFor({ timeout: NAMELESS_AT_MOST })
        .catch(() => {});
      await settle();
      sendDictionaries();
      for (const label of row.presses ?? []) await reachable(page, label).click();
      await expect(visible(page, row.shows)).toBeVisible({ timeout: 45_000 });
      await settle();
      return [...line.asked].filter((path) => !ofTheStart.has(path));
    },

    /** Opens the row with a fault in the answers of all paths but the spared ones, and tells which paths had it. */
    async openWith(fault: Fault, spared: Set<string>) {
      if (!isTab) {
        await enter(fault, spared);
        await pressWhatIsThere();
        if (line.spoiled.size > 0) return line.spoiled;
      }
      // Only a new start makes a tab ask again, or a screen that keeps what it has loaded.
      await restart(fault, spared);
      await enter(fault, spared);
      const hasAsked = () => line.spoiled.size > 0;
      if (!hasAsked() && !row.presses)
        await page.waitForResponse(hasAsked, { timeout: 10_000 }).catch(() => {
          // What is left was asked for only the first time.
        });
      await pressWhatIsThere();
      return line.spoiled;
    },

    /** Takes the way back, and fails without one. */
    async leave() {
      if (isTab) return tab(page, "工具").click({ trial: true });
      const hasLeft = async () => expect(await stepBack(), "the screen has a way back").toBe(true);
      await expect(hasLeft).toPass({ intervals: [50], timeout: 45_000 });
      // A card that is still sliding out would be read with the next one.
      await expect(page.getByLabel(WAY_BACK)).toHaveCount(0);
    },
  };
}
