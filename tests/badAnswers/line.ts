import type { Page, Route } from "@playwright/test";
import type { Fault } from "./faults";

const API = /\/(v1|back2Api)\//;

/** The widget's devices are asked for by a timer, whatever screen is open. */
const FOR_THE_WIDGET = /page_size=100&owner=3&include_latest_data=2/;

/** The server's names and units, which the app asks for at its start. */
const DICTIONARIES = /\/common\/(collection\/datatype|device\/type)\/list/;

/** Stands between the page and the API: notes what is asked for, and spoils the answers when told to. */
export async function tapLine(page: Page) {
  const line = {
    /** The paths asked for since the last `spoil`, and those of them whose answers were spoiled. */
    asked: new Set<string>(),
    spoiled: new Set<string>(),
    underWay: 0,
    /** From now on every answer has this fault, or none. `spared` paths stay good. */
    spoil(fault?: Fault, spared = new Set<string>()) {
      faultOf = (path) => (spared.has(path) ? undefined : fault);
      line.asked = new Set();
      line.spoiled = new Set();
    },
    /** Until the returned function is called, the names and units are on their way, and count as nothing under way. */
    holdDictionaries() {
      let send = () => {};
      dictionaries = new Promise((resolve) => {
        send = resolve;
      });
      return () => send();
    },
  };
  let dictionaries = Promise.resolve();
  let faultOf = (_path: string): Fault | undefined => undefined;

  async function answer(route: Route, path: string) {
    const fault = faultOf(path);
    if (fault) line.spoiled.add(path);
    const response = await route.fetch();
    await route.fulfill(fault ? fault.spoil(await response.json()) : { response });
  }

  await page.route(API, async (route) => {
    if (FOR_THE_WIDGET.test(route.request().url())) return route.continue();
    const path = new URL(route.request().url()).pathname;
    line.asked.add(path);
    if (DICTIONARIES.test(path)) await dictionaries;
    line.underWay++;
    await answer(route, path).catch(() => {
      // The page that asked has been left or closed.
    });
    line.underWay--;
  });
  return line;
}

export type Line = Awaited<ReturnType<typeof tapLine>>;
