import { expect, type Page } from "@playwright/test";
import { type Row, SERVICE } from "../screens/row";
import { isTab, storedFor } from "../screens/start";
import { openRoute, openTab, shownRoute } from "./openRoute";
import { openWithStored, type Slices } from "./storedSession";

const allVisible = (page: Page, name: string) =>
  page
    .getByLabel(name, { exact: true })
    .or(page.getByText(name, { exact: true }))
    .or(page.getByAltText(name, { exact: true }))
    .filter({ visible: true });

/** What the user can see under exactly this text or label. */
export const visible = (page: Page, name: string) => allVisible(page, name).last();

/** The same among what they can reach: a pane that is kept out of sight may hold the same word. */
export const reachable = (page: Page, name: string) =>
  allVisible(page, name).and(page.locator(":not([inert] *)")).last();

/** Starts the app as a row wants it, with `slices` of the state stored over that. */
export async function startAppFor(page: Page, row: Row, slices?: Slices) {
  // Else a dialog about the permission would cover the maps.
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ longitude: 116.47, latitude: 39.84 });
  await openWithStored(page, (origin) => storedFor(row, origin, slices));
}

/** Goes to a row's route in the started app, unless the app has started there. */
export async function goToScreen(page: Page, row: Row) {
  const { route, params } = row;
  const own = withOrigin(params, new URL(page.url()).origin) as object | undefined;
  if (isTab(row)) await openTab(page, route, own ?? {});
  else if ((await shownRoute(page)).name !== route) await openRoute(page, route, own);
}

/** Starts the app, with `slices` of the state stored, opens a row of the table of screens and waits until it has loaded. */
export async function openScreen(page: Page, row: Row, slices?: Slices) {
  await startAppFor(page, row, slices);
  await goToScreen(page, row);
  for (const label of row.presses ?? []) await reachable(page, label).click();
  await expect(visible(page, row.shows)).toBeVisible();
}

function withOrigin(value: unknown, origin: string): unknown {
  if (typeof value === "string") return value.replaceAll(SERVICE, origin);
  if (Array.isArray(value)) return value.map((item) => withOrigin(item, origin));
  if (value?.constructor !== Object) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, withOrigin(item, origin)]));
}
