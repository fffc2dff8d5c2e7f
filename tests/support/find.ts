import type { Locator, Page } from "@playwright/test";

type Role = Parameters<Page["getByRole"]>[0];

/** Finds the things of one role by exactly their name, or by a pattern; a card that reads all its texts, by its label. */
const named = (role: Role) => (page: Page, name: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).or(page.getByRole(role).and(page.getByTestId(name)));

export const button = named("button");
export const field = named("textbox");
export const radio = named("radio");
export const tab = named("tab");

export const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
export const sheet = (page: Page, name: string) => page.getByRole("dialog", { name, exact: true });
export const card = (page: Page, title: string) => page.getByRole("group", { name: title, exact: true });

// These are found by a part of their name.
export const box = (page: Page, name: string | RegExp) => page.getByRole("checkbox", { name });
export const toggle = (page: Page, name: string) => page.getByRole("switch", { name });
export const chart = (page: Page, description: RegExp) => page.getByRole("img", { name: description });

/** Exactly this text where the user can see it, not on a covered screen. */
export const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

export const farmTitle = (page: Page) => button(page, /切换农场$/);
export const boardTabs = (page: Page) => page.getByRole("tablist", { name: "看板" }).getByRole("tab");

/** The headings of a board's cards. */
export const cardTitles = (page: Page) => page.getByRole("heading", { level: 2 });

export const mapView = (page: Page) => page.getByRole("region", { name: "地图" });

/** Refreshes the shown list the way a keyboard does it. */
export const pull = (page: Page) => button(page, "刷新").press("Enter");

/** Where on the page the middle of a thing lies. */
export async function middleOf(thing: Locator) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await thing.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
}
