// npm test: installs what is missing, the browser included, and runs every check.
import { existsSync, mkdirSync, readFileSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { runBehind } from "./background.mjs";
import { checkBundles } from "./bundles.mjs";
import { checkNativeProjects, KIT_SETTINGS } from "./nativeProjects.mjs";
import { buildDemoApp, demoSettings, install, run } from "./prepare.mjs";

const BROWSER_REPORT = "test-results/browser.json";

/** All other checks run beside the browser tests, one after the other. With fewer workers they would end last. */
const SIDE_WORKERS = Math.ceil(availableParallelism() / 3);

const BROWSER_INSTALLERS = [
  "apt-get update -qq && apt-get install -y -qq chromium-headless-shell fonts-noto-cjk", // Debian, as root
  "npx playwright install chromium",
];

async function installBrowser() {
  const { findBrowser } = await import("./browser.mjs"); // needs the installed packages
  if (findBrowser() || BROWSER_INSTALLERS.some((installer) => run(installer) && findBrowser())) return true;
  console.error("No Chromium found: install one, or name it in the variable CHROMIUM.");
  return false;
}

/** Starts the browser tests. The answer shows their output, and tells at their end whether they passed. */
async function startBrowserTests() {
  if (!(await installBrowser()) || !buildDemoApp()) return () => false;
  const commandLine = "npx playwright test --reporter=list,json --output=test-results/browser";
  return runBehind(commandLine, "test-results/browser.log", { PLAYWRIGHT_JSON_OUTPUT_FILE: BROWSER_REPORT });
}

const total = { passed: 0, failed: 0 };
const failedChecks = [];

/** Runs one check. It counts as one test, unless it leaves a report that counts its own. */
async function check(name, step, report) {
  console.log(`\n▶ ${name}`);
  const succeeded = await step();
  const counted = report && existsSync(report.file) && report.count(JSON.parse(readFileSync(report.file, "utf8")));
  const { passed, failed } = counted || { passed: succeeded ? 1 : 0, failed: 0 };
  total.passed += passed;
  total.failed += succeeded ? failed : Math.max(1, failed);
  if (!succeeded) failedChecks.push(name);
}

function checkWithVitest(name, projects) {
  const file = `test-results/${projects[0]}.json`;
  const chosen = projects.map((project) => `--project ${project}`).join(" ");
  const reporters = `--reporter=default --reporter=json --outputFile=${file}`;
  const step = () => run(`npx vitest run ${chosen} ${reporters} --maxWorkers=${SIDE_WORKERS}`, demoSettings);
  return check(name, step, {
    file,
    count: (report) => ({ passed: report.numPassedTests, failed: report.numFailedTests }),
  });
}

install();
rmSync("test-results", { recursive: true, force: true });
mkdirSync("test-results");
const followBrowserTests = await startBrowserTests();

await check("lint", () => run("npx biome check --error-on-warnings ."));
await check("types of the app", () => run("npx tsc --noEmit"));
await check("types of the demo service", () => run("npx tsc --noEmit -p demo"));
await checkWithVitest("unit tests", ["unit", "service"]);
await check("bundles for Android and iOS", () =>
  run(
    `npx expo export -p android -p ios --no-bytecode --no-minify --max-workers ${SIDE_WORKERS} --output-dir dist-phones`,
    {
      ...demoSettings,
      ...KIT_SETTINGS,
    },
  ),
);
await check("no stray keys in the bundles", checkBundles);
await checkWithVitest("the phones' scripts at work", ["phone"]);
await check("native projects for Android and iOS", checkNativeProjects);
await check("browser tests", followBrowserTests, {
  file: BROWSER_REPORT,
  count: ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
});

if (failedChecks.length > 0) console.log(`\nFailed: ${failedChecks.join(", ")}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(failedChecks.length > 0 ? 1 : 0);
