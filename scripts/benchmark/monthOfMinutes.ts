import { button } from "../../tests/support/find";
import { openRoute } from "../../tests/support/openRoute";
import { type Measure, onPhone, openAtRest, type Phone, slowDown } from "./bench";

const ROWS = 30 * 24 * 60;
const TYPES = [1, 2, 3, 4, 5, 7, 8, 9, 10, 13, 15, 16, 17, 38, 42];

/** No demo device has so many data types. */
function monthAnswer() {
  const now = Math.floor(Date.now() / 1000);
  const data_list = Array.from({ length: ROWS }, (_, minute) => {
    const valueAt = (type: number) => Math.round(500 + 300 * Math.sin(minute / 229 + type) + 40 * Math.random()) / 10;
    return { 0: now - 60 * minute, ...Object.fromEntries(TYPES.map((type) => [type, valueAt(type)])) };
  });
  return JSON.stringify({ code: 200, data: { data_list, total_page: 1, current_index: 0 } });
}

/** Runs in the page. Through the network, the test tools' own copies of so large an answer would be measured too. */
function answerHistoryWith(text: string) {
  const [answer, usual] = [new Blob([text]), window.fetch];
  window.fetch = async (url, options) =>
    String(url).includes("/v2/history") ? new Response(answer) : usual(url, options);
}

/** Runs in the page: from now on it notes each stretch of more than 50 ms in which the page could not answer. */
function watchStalls() {
  const stalls: number[] = [];
  const observer = new PerformanceObserver((list) => stalls.push(...list.getEntries().map((task) => task.duration)));
  observer.observe({ type: "longtask" });
  return stalls;
}

async function openMonth(phone: Phone) {
  const { page } = phone;
  const chart = (name: RegExp) => page.getByRole("img", { name });
  await openAtRest(phone);
  await openRoute(page, "DeviceLatestChartDetail", { chartConfig: { device_id: "D010030", device_type: 1 } });
  await chart(/^空气温度：/).waitFor();
  await button(page, "24小时").tap();
  for (const _ of ["一周", "一月"]) await page.getByRole("slider", { name: "选项" }).press("ArrowDown");

  await page.evaluate(answerHistoryWith, monthAnswer());
  await slowDown(phone);
  const stalls = await page.evaluateHandle(watchStalls);
  await button(page, "确定").tap();
  const start = performance.now();
  await page.locator(`[aria-label*="${ROWS}个数据"]`).first().waitFor();
  const seconds = (performance.now() - start) / 1000;
  // Until the cards just below the view have followed.
  await page.waitForTimeout(3000);
  return { seconds, stalls: await stalls.jsonValue(), drawn: await chart(/个数据/).count() };
}

/** A device's detail charts for a month of minute values. The answer is handed over at once, past the slow line. */
export const monthOfMinutes: Measure = async (browser) => {
  const { seconds, stalls, drawn } = await onPhone(browser, { slices: { common: { initTabKey: "Tools" } } }, openMonth);
  const longest = stalls.sort((a, b) => b - a).slice(0, 3);
  return [
    `A month of minutes, ${ROWS} rows of ${TYPES.length} types: the first chart after ${seconds.toFixed(1)} s, ` +
      `${drawn} drawn; the longest stalls ${longest.map(Math.round).join(", ")} ms (goal 500)`,
  ];
};
