import { defineConfig } from "@playwright/test";
import { findBrowser } from "./scripts/browser.mjs";
import { CLOCK_OFFSET, moveClock } from "./tests/support/calendar";

// The demo service runs inside the workers and must agree with the browser on when "today" begins.
const timezoneId = "Asia/Shanghai";
process.env.TZ = timezoneId;
moveClock(CLOCK_OFFSET);

export default defineConfig({
  testDir: "tests",
  testMatch: "*.test.ts",
  globalSetup: "./tests/support/buildApp.ts",
  fullyParallel: true,
  workers: "75%",
  forbidOnly: Boolean(process.env.CI),
  // Wide enough for a machine that has other work to do.
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: "line",
  use: {
    // A page lives for seconds: the optimising compilers cost more than their code saves.
    launchOptions: { executablePath: findBrowser(), args: ["--js-flags=--no-maglev,--no-turbofan"] },
    viewport: { width: 390, height: 844 },
    locale: "zh-CN",
    timezoneId,
    contextOptions: { reducedMotion: "reduce" },
    actionTimeout: 30_000,
    screenshot: "only-on-failure",
  },
});
