// npx tsx scripts/benchmark.ts [folder]: how a browser build (dist-web, which `npm start` makes) starts on a slow phone.
import { readFileSync } from "node:fs";
import { loadavg } from "node:os";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "@playwright/test";
import { startDemo } from "../demo/server";
import { signIn } from "../tests/support/signIn";
import { findBrowser } from "./browser.mjs";

const STARTS = 5;
const VIEWPORT = { width: 375, height: 812 };
const PROCESSOR = { rate: 4 };
const LINE = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };

/** The gzipped kilobytes of the scripts that the start page names. */
function firstScriptSize(folder: string) {
  const scripts = readFileSync(join(folder, "index.html"), "utf8").match(/(?<=")[^"]+\.js(?=")/g) ?? [];
  return scripts.reduce((sum, script) => sum + gzipSync(readFileSync(join(folder, script))).length, 0) / 1000;
}

/** The seconds until a signed-in user, with nothing cached, sees the title of the first card of the home tab. */
async function coldStart(browser: Browser, baseURL: string) {
  const context = await browser.newContext({ baseURL, viewport: VIEWPORT, locale: "zh-CN" });
  const earlier = await context.newPage();
  await signIn(earlier);
  await earlier.close();

  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send("Network.enable");
  await tools.send("Network.clearBrowserCache");
  await tools.send("Network.emulateNetworkConditions", LINE);
  await tools.send("Emulation.setCPUThrottlingRate", PROCESSOR);

  await page.goto("/", { waitUntil: "commit" });
  const shown = await page.waitForFunction(() => document.querySelector("h2") && performance.now());
  const seconds = Number(await shown.jsonValue()) / 1000;
  await context.close();
  return seconds;
}

async function main(folder = "dist-web") {
  console.log(`First scripts: ${firstScriptSize(folder).toFixed(0)} KB gzipped (goal 350)`);

  const demo = await startDemo({ app: folder });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const times: number[] = [];
  while (times.length < STARTS) times.push(await coldStart(browser, demo.origin));
  await browser.close();
  await demo.stop();

  const sorted = times.sort((a, b) => a - b).map((time) => time.toFixed(2));
  console.log(`Cold start: ${sorted[Math.floor(STARTS / 2)]} s (goal 2.5), the median of ${sorted.join(", ")}`);
  console.log(`Load of this machine: ${loadavg()[0]?.toFixed(1)}`);
}

void main(process.argv[2]);
