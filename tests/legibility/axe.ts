import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import type { AxeResults, NodeResult, RunOptions } from "axe-core";
import { isKeptPair } from "./keptPairs";

const SCRIPT = readFileSync("node_modules/axe-core/axe.min.js", "utf8");

const OPTIONS: RunOptions = {
  runOnly: ["wcag2a", "wcag2aa", "wcag21a", "wcag21aa"],
  rules: { "label-content-name-mismatch": { enabled: true } },
  resultTypes: ["violations", "incomplete"],
  iframes: false,
  selectors: false,
  preload: false,
  elementRef: true,
};

/**
 * Runs in the page. Axe gives up on a text that any box lies over, also one that paints nothing, and reports no fault.
 * The app has such layers over every screen, so they are hidden for the time of the run; their children stay.
 */
async function runUnderLayers(options: RunOptions) {
  const bare = [...document.querySelectorAll("#root div")].filter((box) => {
    const { position, visibility, backgroundColor, backgroundImage } = getComputedStyle(box);
    const paints = backgroundColor !== "rgba(0, 0, 0, 0)" || backgroundImage !== "none";
    const speaks = box.matches("[role]:not([role=status]), [dir]");
    const isLayer = position === "absolute" || box.clientHeight === innerHeight;
    return isLayer && visibility === "visible" && !paints && !speaks;
  });
  const style = document.head.appendChild(document.createElement("style"));
  style.textContent = "[data-bare] > * { visibility: visible } [data-bare][data-bare] { visibility: hidden }";
  for (const box of bare) box.setAttribute("data-bare", "");

  const { violations, incomplete }: AxeResults = await Reflect.get(window, "axe").run("#root", options);

  style.remove();
  for (const box of bare) box.removeAttribute("data-bare");
  return [...violations, ...incomplete].flatMap((rule) =>
    rule.nodes.map(({ element, any, all, none }: NodeResult) => ({
      rule: rule.id,
      certain: violations.includes(rule),
      // biome-ignore lint/performance/useDomNodeTextContent: only what is shown, with spaces between its lines
      text: element?.innerText?.replace(/\s+/g, " ").trim() ?? "",
      label: element?.getAttribute("aria-label") ?? "",
      tag: element?.outerHTML.match(/<[^>]*>/)?.[0].replace(/ (class|style)="[^"]*"/g, ""),
      ...[...any, ...all, ...none].map(({ message, data }) => ({ message, data }))[0],
    })),
  );
}

type Finding = Awaited<ReturnType<typeof runUnderLayers>>[number];

/** Axe leaves a single character, and a text in the colour of its ground, to a human. Here one character is a word. */
const isFault = ({ certain, data }: Finding) =>
  certain || (data?.bgColor && ["shortTextContent", "equalRatio"].includes(data.messageKey));

function describe({ rule, text, label, tag, message, data }: Finding): string[] {
  if (rule === "label-content-name-mismatch") return [`label: "${label}" lacks its visible text "${text}"`];
  if (rule !== "color-contrast") return [`${rule}: ${tag} "${text.slice(0, 20)}": ${message}`];
  if (isKeptPair(data.fgColor, data.bgColor)) return [];
  return [`contrast: ${data.fgColor} on ${data.bgColor} has ${data.contrastRatio}:1, "${text || label}"`];
}

/** What axe finds on the page against WCAG 2.1 AA, one line for each fault. */
export async function axeFindings(page: Page): Promise<string[]> {
  if (await page.evaluate(() => !("axe" in window))) await page.evaluate(SCRIPT);
  return (await page.evaluate(runUnderLayers, OPTIONS)).filter(isFault).flatMap(describe);
}
