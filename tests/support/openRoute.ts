import type { Page } from "@playwright/test";

/** Stands for a callback among the parameters of `openRoute`, at any depth. */
export const RECORDED = "<recorded callback>";

interface Navigation {
  isReady(): boolean;
  dispatch(action: object): void;
}

/** The little that is needed of React's tree of mounted components. */
interface Fiber {
  memoizedProps?: { ref?: { current?: Partial<Navigation> | null } } | null;
  stateNode: { current: Fiber };
  child: Fiber | null;
  sibling: Fiber | null;
}

type Order = Record<"type" | "name" | "json" | "mark", string> & { recorder?: string };

/** Runs in the page, so it may use nothing from this file. False while the navigator is not up. */
function dispatchInPage({ type, name, json, recorder = "", mark }: Order) {
  const root = Object.entries(document.getElementById("root") ?? {}).find(([key]) =>
    key.startsWith("__reactContainer"),
  );
  const fibers: Fiber[] = root ? [(root[1] as Fiber).stateNode.current] : [];
  for (const { memoizedProps, child, sibling } of fibers) {
    const navigation = memoizedProps?.ref?.current;
    if (navigation?.dispatch && navigation.isReady?.()) {
      const params = JSON.parse(json, (_, value) => (value === mark ? Reflect.get(window, recorder) : value));
      navigation.dispatch({ type, payload: { name, params } });
      return true;
    }
    fibers.push(...[child, sibling].filter((fiber) => fiber !== null));
  }
  return false;
}

let opened = 0;

/**
 * Opens a card or an overlay on top of the running app, as another screen would; the app has no hook for this.
 * The answer fills with the arguments of each call of a `RECORDED` callback: read it with `expect.poll`.
 */
export async function openRoute(page: Page, name: string, params: object = {}): Promise<unknown[][]> {
  const calls: unknown[][] = [];
  const recorder = `recordCall${++opened}`;
  await page.exposeFunction(recorder, (...args: unknown[]) => void calls.push(args));
  await page.waitForFunction(dispatchInPage, {
    type: "PUSH",
    name,
    json: JSON.stringify(params),
    recorder,
    mark: RECORDED,
  });
  return calls;
}

/** Switches to a bottom tab and hands it parameters, as another screen would. */
export async function openTab(page: Page, screen: string, params: object) {
  const json = JSON.stringify({ screen, params });
  await page.waitForFunction(dispatchInPage, { type: "NAVIGATE", name: "Home", json, mark: RECORDED });
}
