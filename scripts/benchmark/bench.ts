// What the measures share: the demo service, a slow phone, and a little statistics.
import type { Browser, CDPSession, Page } from "@playwright/test";
import type { Demo, ResetOptions } from "../../demo/demo";
import { startDemo } from "../../demo/server";
import { signIn } from "../../tests/support/signIn";
import type { Slices } from "../../tests/support/storedSession";
import { slownessFor } from "./slowness";

/** Answers with the lines to print. */
export type Measure = (browser: Browser) => Promise<string[]>;

export interface Phone {
  page: Page;
  tools: CDPSession;
  demo: Demo;
  /** By how much its processor is slower than this machine's. */
  slowness: number;
}

const VIEWPORT = { width: 375, height: 812 };
const LINE = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };

/** Runs the work on a blank page of a new phone, on which the main user of a new demo service has signed in before. */
export async function onPhone<Result>(
  browser: Browser,
  { size, slices }: Pick<ResetOptions, "size"> & { slices?: Slices },
  work: (phone: Phone) => Promise<Result>,
) {
  const demo = await startDemo({ app: "dist-web", size });
  const context = await browser.newContext({
    baseURL: demo.origin,
    viewport: VIEWPORT,
    locale: "zh-CN",
    hasTouch: true,
  });
  try {
    // tsx wraps named functions in this call, also those that are sent to the page.
    await context.addInitScript("window.__name = (named) => named");
    await context.addInitScript("performance.setResourceTimingBufferSize(10_000)");
    const earlier = await context.newPage();
    await signIn(earlier, 1, slices);
    await earlier.close();

    const page = await context.newPage();
    const tools = await context.newCDPSession(page);
    await tools.send("Performance.enable", { timeDomain: "threadTicks" });
    return await work({ page, tools, demo, slowness: await slownessFor(page) });
  } finally {
    await context.close();
    await demo.stop();
  }
}

/** From now on the processor is as slow as a phone's, and the line has 9 Mbit/s and a delay of 100 ms. */
export async function slowDown({ tools, slowness }: Phone) {
  await tools.send("Network.enable");
  await tools.send("Network.emulateNetworkConditions", LINE);
  await tools.send("Emulation.setCPUThrottlingRate", { rate: slowness });
}

/** Opens a page of the service on which the app does not run. */
export async function openBare({ page }: Phone, body = "") {
  const head = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">`;
  await page.route("/bare", (route) =>
    route.fulfill({ contentType: "text/html", body: `${head}<body style="margin: 0">${body}` }),
  );
  await page.goto("/bare");
}

/** Opens the app and waits until it has fetched its other screens, which would else be measured too. */
export async function openAtRest({ page }: Phone) {
  await page.goto("/");
  let fetched: number;
  const resources = () => page.evaluate(() => performance.getEntriesByType("resource").length);
  do {
    fetched = await resources();
    await page.waitForTimeout(3000);
  } while ((await resources()) > fetched);
}

/** One of the browser's counters, such as "Nodes"; its durations are seconds of processor time. */
export async function counter({ tools }: Phone, name: string) {
  const { metrics } = await tools.send("Performance.getMetrics");
  return metrics.find((metric) => metric.name === name)?.value ?? Number.NaN;
}

/** The processor's milliseconds that some work costs the page. */
export async function cost(phone: Phone, work: () => Promise<unknown>) {
  const before = await counter(phone, "TaskDuration");
  await work();
  return ((await counter(phone, "TaskDuration")) - before) * 1000;
}

/** The value that this share of the values does not exceed. */
export const quantile = (values: number[], share: number) =>
  [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;

/** Runs the work so many times, one after the other. */
export async function repeat<Result>(times: number, work: () => Promise<Result>) {
  const results: Result[] = [];
  while (results.length < times) results.push(await work());
  return results;
}

/** The median of one figure over some runs. */
export const medianOf = <Name extends string>(runs: Record<Name, number>[], name: Name) =>
  quantile(
    runs.map((run) => run[name]),
    0.5,
  );
