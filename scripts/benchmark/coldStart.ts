import { type Measure, medianOf, onPhone, type Phone, repeat, slowDown } from "./bench";

const STARTS = 5;

/** Runs in the page: when the first card's title stands, and how many bytes of script have arrived by then. */
function firstTitle() {
  if (!document.querySelector("h2")) return undefined;
  const resources = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
  const scripts = resources.filter(({ name }) => name.endsWith(".js"));
  return { time: performance.now(), bytes: scripts.reduce((sum, script) => sum + script.encodedBodySize, 0) };
}

async function start(phone: Phone) {
  await slowDown(phone);
  await phone.tools.send("Network.clearBrowserCache");
  await phone.page.goto("/", { waitUntil: "commit" });
  const { time = 0, bytes = 0 } = (await (await phone.page.waitForFunction(firstTitle)).jsonValue()) ?? {};
  return { seconds: time / 1000, kilobytes: bytes / 1000 };
}

/** Until a signed-in user, with nothing cached, sees the title of the first card of the home tab. */
export const coldStart: Measure = async (browser) => {
  const starts = await repeat(STARTS, () => onPhone(browser, {}, start));
  const all = starts.map(({ seconds }) => seconds.toFixed(2)).join(", ");
  return [
    `Scripts before the first text: ${medianOf(starts, "kilobytes").toFixed(0)} KB gzipped (goal 300)`,
    `Cold start: ${medianOf(starts, "seconds").toFixed(2)} s (goal 2.0), the median of ${all}`,
  ];
};
