import type { Page } from "@playwright/test";
import { type Slices, type Stored, signedIn, type Tokens } from "./session";

export type { Slices };

/** A page of the same origin on which the app does not run, and so cannot write over what a test stores. */
export const NO_APP = "/__demo/state";

/** Opens the app with nothing stored but what `storedAt` answers for the service's origin. */
export async function openWithStored(page: Page, storedAt: (origin: string) => Stored | Promise<Stored>) {
  if (!page.url().endsWith(NO_APP)) await page.goto(NO_APP);
  await page.evaluate(
    ({ root, tokens }) => {
      localStorage.clear();
      for (const [key, value] of Object.entries(tokens)) localStorage.setItem(`NativeStorage.${key}`, String(value));
      localStorage.setItem("kolmira.root", root);
    },
    await storedAt(new URL(page.url()).origin),
  );
  await page.goto("/");
}

/** Opens the app as if its user had signed in before and seen every tip, with these slices of the state stored. */
export const openWithStoredSession = (page: Page, slices: Slices = {}, tokens?: Tokens) =>
  openWithStored(page, () => signedIn(slices, tokens));

/** The slices of the state that a restart would find now. */
export function storedState(page: Page): Promise<Partial<Record<string, Record<string, unknown>>>> {
  return page.evaluate(() => JSON.parse(localStorage.getItem("kolmira.root") ?? "{}").state ?? {});
}
