import { setTimeout as wait } from "node:timers/promises";
import { isObject } from "../input";
import { matchesPattern } from "../paths";
import { html, JSON_TYPE, json, type Raw } from "../reply";

/** Prepares the next answers for a path. */
export interface AnswerRule {
  /** The whole path as sent; `*` is one segment, `**` at the end any rest. */
  path: string;
  method?: string;
  query?: Record<string, string>;
  /** `status` or `body` replace the answer, and the request changes nothing. A text is sent as an HTML page. */
  status?: number;
  body?: unknown;
  /** Lets the request run and changes its answer by JSON merge patch. */
  merge?: unknown;
  /** Holds the finished answer back. */
  delay_ms?: number;
  /** Once when left out; null means until cleared. */
  times?: number | null;
}

export function fits(rule: AnswerRule, method: string, path: string, query: URLSearchParams) {
  return (
    (rule.method ?? method) === method &&
    matchesPattern(rule.path, path) &&
    Object.entries(rule.query ?? {}).every(([name, value]) => query.get(name) === String(value))
  );
}

function mergePatch(target: unknown, patch: unknown): unknown {
  if (!isObject(patch)) return patch;
  const merged = isObject(target) ? { ...target } : {};
  for (const [name, value] of Object.entries(patch)) {
    if (value === null) delete merged[name];
    else merged[name] = mergePatch(merged[name], value);
  }
  return merged;
}

async function shapedAnswer({ status, body, merge }: AnswerRule, realAnswer: () => Raw | Promise<Raw>) {
  if (typeof body === "string") return html(body, status);
  if (body !== undefined || status !== undefined) return json(body === undefined ? {} : body, status);
  const real = await realAnswer();
  if (merge === undefined || real.type !== JSON_TYPE) return real;
  return json(mergePatch(JSON.parse(real.content.toString()), merge), real.status);
}

export async function answerByRule(rule: AnswerRule | undefined, realAnswer: () => Raw | Promise<Raw>) {
  if (!rule) return realAnswer();
  const answer = await shapedAnswer(rule, realAnswer);
  if (rule.delay_ms) await wait(rule.delay_ms, undefined, { ref: false });
  return answer;
}
