import { test as base, expect } from "@playwright/test";
import type { Demo } from "../../demo/demo";
import { startDemo } from "../../demo/server";
import { type ControlClient, controlOf, unservedRequests } from "./control";

/** One demo service for each worker and a fresh world for each test, which fails on page errors and unserved requests. */
export const test = base.extend<{ control: ControlClient }, { demo: Demo }>({
  demo: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
    async ({}, provide) => {
      const demo = await startDemo({ app: process.env.APP_DIR ?? "dist-web" });
      await provide(demo);
      await demo.stop();
    },
    { scope: "worker" },
  ],

  baseURL: ({ demo }, provide) => provide(demo.origin),

  control: [
    async ({ demo, context }, provide) => {
      demo.reset();
      const control = controlOf(demo.origin);
      const pageErrors: string[] = [];
      context.on("weberror", (failure) => pageErrors.push(failure.error().stack ?? failure.error().message));

      await provide(control);

      expect(pageErrors, "errors that the page did not catch").toEqual([]);
      expect(await unservedRequests(control), "requests that the demo service could not serve").toEqual([]);
    },
    { auto: true },
  ],
});
