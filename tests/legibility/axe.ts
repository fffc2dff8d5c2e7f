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
 * Runs in the page. Axe gives up without a fault on a text that stands on a gradient or under any box, also one that
 * paints nothing, and the app has such layers over every screen. For the time of the run these layers are hidden,
 * while their children stay, and each gradient is flat in the middle of its ends.
 */
async function runUnderLayers(options: RunOptions) {
  const isPainted = (box?: Element | null) => !!box && getComputedStyle(box).backgroundColor !== "rgba(0, 0, 0, 0)";
  const rules = ["[data-check=bare] > * { visibility: visible }", "#root [data-check=bare] { visibility: hidden }"];
  const marks = [...document.querySelectorAll("#root div")].flatMap((box, index) => {
    const { position, visibility, backgroundImage } = getComputedStyle(box);
    const stops = backgroundImage.startsWith("linear-gradient") && backgroundImage.match(/rgba?\(.*?\)/g);
    if (stops) {
      const middle = `color-mix(in srgb, ${stops[0]}, ${stops.at(-1)})`;
      rules.push(`[data-check=flat${index}] { background: ${middle} !important }`);
      return [{ box, mark: `flat${index}` }];
    }
    const isLayer = visibility === "visible" && (position === "absolute" || box.clientHeight === innerHeight);
    const paints = isPainted(box) || backgroundImage !== "none";
    const speaks = box.matches("[role]:not([role=status]), [dir]");
    return isLayer && !paints && !speaks ? [{ box, mark: "bare" }] : [];
  });
  const style = document.head.appendChild(document.createElement("style"));
  style.textContent = rules.join("\n");
  for (const { box, mark } of marks) box.setAttribute("data-check", mark);

  const { violations, incomplete }: AxeResults = await Reflect.get(window, "axe").run("#root", options);

  style.remove();
  for (const { box } of marks) box.removeAttribute("data-check");
  return [...violations, ...incomplete].flatMap((rule) =>
    rule.nodes.map(({ element, any, all, none }: NodeResult) => ({
      rule: rule.id,
      certain: violations.includes(rule),
      // biome-ignore lint/performance/useDomNodeTextContent: only what is shown, with spaces between its lines
      text: element?.innerText?.replace(/\s+/g, " ").trim() ?? "",
      bold: element !== undefined && Number(getComputedStyle(element).fontWeight) >= 600,
      onBar: isPainted(element?.closest("[role=button]")),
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

function describe({ rule, text, bold, onBar, label, tag, message, data }: Finding): string[] {
  if (rule === "label-content-name-mismatch") return [`label: "${label}" lacks its visible text "${text}"`];
  if (rule !== "color-contrast") return [`${rule}: ${tag} "${text.slice(0, 20)}": ${message}`];
  if (isKeptPair(`${data.fgColor} on ${data.bgColor}`, { bold, onBar })) return [];
  return [`contrast: ${data.fgColor} on ${data.bgColor} has ${data.contrastRatio}:1, "${text || label}"`];
}

/** What axe finds on the page against WCAG 2.1 AA, one line for each fault. */
export async function axeFindings(page: Page): Promise<string[]> {
  if (await page.evaluate(() => !("axe" in window))) await page.evaluate(SCRIPT);
  return (await page.evaluate(runUnderLayers, OPTIONS)).filter(isFault).flatMap(describe);
}
