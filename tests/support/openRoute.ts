import type { JSHandle, Page } from "@playwright/test";

/** Stands for a callback among the parameters of `openRoute`, at any depth. */
export const RECORDED = "<recorded callback>";

interface Navigation {
  isReady(): boolean;
  dispatch(action: object): void;
  getCurrentRoute(): { name: string; params?: object };
}

/** The navigation that a build for the demo service puts on `window`, once the navigator is up. */
export const navigationOf = (page: Page) =>
  page.waitForFunction(() => {
    const navigation: Navigation | undefined = Reflect.get(window, "appNavigation");
    return navigation?.isReady() && navigation;
  }) as Promise<JSHandle<Navigation>>;

/** Functions and sets do not survive the way into the page as they are. */
function forThePage(_: string, value: unknown) {
  if (typeof value === "function") return RECORDED;
  return value instanceof Set ? { setOf: [...value] } : value;
}

async function dispatch(page: Page, type: string, name: string, params: object, recorder = -1) {
  const navigation = await navigationOf(page);
  await navigation.evaluate(
    (own, { type, name, json, recorder, mark }) => {
      const record = (...args: unknown[]) => Reflect.get(window, "recordCall")(recorder, args);
      const params = JSON.parse(json, (_, value) => {
        if (value === mark) return record;
        return value?.setOf ? new Set(value.setOf) : value;
      });
      own.dispatch({ type, payload: { name, params } });
    },
    { type, name, json: JSON.stringify(params, forThePage), recorder, mark: RECORDED },
  );
}

/** The calls of each opening's callbacks. One function on a page serves them all, since it stays for the page's life. */
const recordings: unknown[][][] = [];
const recordingPages = new WeakSet<Page>();

async function letRecord(page: Page) {
  if (recordingPages.has(page)) return;
  recordingPages.add(page);
  await page.exposeFunction("recordCall", (opening: number, args: unknown[]) => void recordings[opening]?.push(args));
}

/**
 * Opens a card or an overlay on top of the running app, as another screen would.
 * The answer fills with the arguments of each call of a `RECORDED` callback: read it with `expect.poll`.
 */
export async function openRoute(page: Page, name: string, params: object = {}): Promise<unknown[][]> {
  const calls: unknown[][] = [];
  await letRecord(page);
  await dispatch(page, "PUSH", name, params, recordings.push(calls) - 1);
  return calls;
}

/** Switches to a bottom tab and hands it parameters, as another screen would. */
export const openTab = (page: Page, screen: string, params: object) =>
  dispatch(page, "NAVIGATE", "Home", { screen, params });

/** The route on top, with its parameters; it tells where a press has led. */
export const shownRoute = async (page: Page) => (await navigationOf(page)).evaluate((own) => own.getCurrentRoute());
