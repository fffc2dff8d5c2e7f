// npx tsx scripts/benchmark [measure…]: how the browser build behaves on a slow phone. It prints, and fails nothing.
import { loadavg } from "node:os";
import { chromium } from "@playwright/test";
import { findBrowser } from "../browser.mjs";
import { buildDemoApp } from "../prepare.mjs";
import type { Measure } from "./bench";
import { coldStart } from "./coldStart";
import { crowdedMap } from "./crowdedMap";
import { denseChart } from "./denseChart";
import { growth } from "./growth";
import { lateFrames } from "./lateFrames";
import { longChart } from "./longChart";
import { monthOfMinutes } from "./monthOfMinutes";
import { pressToData } from "./pressToData";
import { processor } from "./processor";
import { taps } from "./taps";

/** A new measure is a file beside this one and a name here. */
const MEASURES: Record<string, Measure> = {
  processor,
  coldStart,
  taps,
  pressToData,
  lateFrames,
  crowdedMap,
  denseChart,
  growth,
  longChart,
  monthOfMinutes,
};

async function main(names: string[]) {
  if (!buildDemoApp()) return;
  const browser = await chromium.launch({ executablePath: findBrowser() });
  for (const name of names.length > 0 ? names : Object.keys(MEASURES)) {
    const lines = (await MEASURES[name]?.(browser)) ?? [`No "${name}" among ${Object.keys(MEASURES).join(", ")}`];
    console.log(lines.join("\n"));
  }
  await browser.close();
  console.log(`Load of this machine: ${loadavg()[0]?.toFixed(1)}; the times need an idle one`);
}

void main(process.argv.slice(2));
