import { test as base, expect, type WebError } from "@playwright/test";
import type { Demo } from "../../demo/demo";
import { CLOCK_OFFSET, moveClock } from "./calendar";
import { type ControlClient, controlOf, unservedRequests } from "./control";
import { watchForLeaks } from "./leaks";
import { startTestDemo } from "./testWorld";
import { noteToasts } from "./toasts";

/** A script that keeps the app from fetching ahead. */
export const SAVE_DATA = 'Object.defineProperty(NetworkInformation.prototype, "saveData", { value: true })';

interface Fixtures {
  control: ControlClient;
  /** Lets the app fetch all its 400 scripts while it is idle, which costs as much as a whole test. */
  prefetches: boolean;
}

/** One demo service for each worker and a fresh world for each test, which fails on page errors, unserved requests and leaks. */
export const test = base.extend<Fixtures, { demo: Demo }>({
  demo: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
    async ({}, provide) => {
      const demo = await startTestDemo({ app: process.env.APP_DIR ?? "dist-web" });
      await provide(demo);
      await demo.stop();
    },
    { scope: "worker" },
  ],

  // Not in `context`: a test may open a second user's page, and their clock must agree too.
  browser: [
    ({ browser }, provide) => {
      browser.on("context", (context) => context.addInitScript(`(${moveClock})(${CLOCK_OFFSET}); (${noteToasts})()`));
      return provide(browser);
    },
    { scope: "worker" },
  ],

  baseURL: ({ demo }, provide) => provide(demo.origin),

  prefetches: [false, { option: true }],

  control: [
    async ({ demo, context, prefetches }, provide) => {
      demo.reset();
      const control = controlOf(demo.origin);
      const dataSaver = prefetches ? undefined : await context.addInitScript(SAVE_DATA);
      const pageErrors: string[] = [];
      const noteError = (failure: WebError) => pageErrors.push(failure.error().stack ?? failure.error().message);
      context.on("weberror", noteError);
      const stopWatching = watchForLeaks(context, demo.origin);

      await provide(control);

      const leaks = await stopWatching();
      context.off("weberror", noteError);
      await dataSaver?.dispose();

      expect(pageErrors, "errors that the page did not catch").toEqual([]);
      expect(await unservedRequests(control), "requests that the demo service could not serve").toEqual([]);
      expect(leaks, "tokens, passwords and phone numbers where they do not belong").toEqual([]);
    },
    { auto: true },
  ],
});
