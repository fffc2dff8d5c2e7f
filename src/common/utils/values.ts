/** True for "", null, undefined and for an object or list with nothing in it; false for 0 and false. */
export function isEmpty(value: unknown): boolean {
  if (value === "" || value === null || value === undefined) return true;
  if (Array.isArray(value)) return value.length === 0;
  if (typeof value !== "object" || value instanceof Date) return false;
  return Object.values(value).every((field) => field === undefined);
}

/** Rounds a number to so many decimals, halves upwards; anything else comes back as it is. */
export function fixNumber(value: number, decimals?: number): number;
export function fixNumber<Value>(value: Value, decimals?: number): Value | number;
export function fixNumber(value: unknown, decimals = 1): unknown {
  if (typeof value !== "number") return value;
  const scale = 10 ** decimals;
  return Math.round(value * scale) / scale;
}

/** The rows of an answer without the empty ones; none when it is no list at all. */
export function rowsOf<Row>(data: readonly Row[] | null | undefined): Row[];
export function rowsOf(data: unknown): unknown[];
export function rowsOf(data: unknown): unknown[] {
  return Array.isArray(data) ? data.filter(Boolean) : [];
}

/** Orders texts by their character codes, which unlike `localeCompare` is the same on every phone. */
export const compareTexts = (a: string, b: string) => Number(a > b) - Number(a < b);

/** Reads a JSON text; undefined when it is none. What it holds is still the sender's word. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? "");
  } catch {
    return undefined;
  }
}

/** The texts and numbers among the fields of a stranger's record: anything else would break the screen that shows it. */
export function plainFieldsOf(record: unknown): Record<string, string | number> {
  const fields = typeof record === "object" && record ? Object.entries(record) : [];
  return Object.fromEntries(fields.filter(([, value]) => typeof value === "string" || typeof value === "number"));
}

/** The text of whatever was thrown. */
export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
