import { build, type Rolldown } from "vite";
import { cost, type Measure, medianOf, onPhone, openBare, type Phone, repeat, slowDown } from "./bench";

const DRAWINGS = 5;

/** The page's script, built as the app is. */
async function buildPage() {
  const lib = { entry: "scripts/benchmark/chartPage.tsx", formats: ["iife" as const], name: "page" };
  const built = await build({ define: { "process.env.NODE_ENV": '"production"' }, build: { lib, write: false } });
  return (built as Rolldown.RolldownOutput[])[0]?.output[0].code;
}

/** Runs in the page. */
async function drawChart(name: string) {
  Reflect.get(window, "charts")[name]();
  await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
}

/** The first drawing on a new page, up to its paint. */
async function costOfChart(phone: Phone, content: string | undefined, name: "own" | "library") {
  await openBare(phone, '<div id="chart"></div>');
  await phone.page.addScriptTag({ content });
  await phone.page.waitForTimeout(500);
  return cost(phone, () => phone.page.evaluate(drawChart, name));
}

/** A month of minutes in three lines, by the app's chart and by uPlot. */
export const denseChart: Measure = async (browser) => {
  const script = await buildPage();
  const runs = await onPhone(browser, {}, async (phone) => {
    await slowDown(phone);
    return repeat(DRAWINGS, async () => ({
      own: await costOfChart(phone, script, "own"),
      library: await costOfChart(phone, script, "library"),
    }));
  });
  const [own, library] = [medianOf(runs, "own"), medianOf(runs, "library")];
  return [
    `A chart of 43200 points × 3: ${(own / library).toFixed(2)} times uPlot (goal 2), ` +
      `${own.toFixed(0)} against ${library.toFixed(0)} ms of processor`,
  ];
};
