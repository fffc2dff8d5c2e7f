import type { Page } from "@playwright/test";

/** The button with exactly this name. */
export const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/** The text field with exactly this name. */
export const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });
