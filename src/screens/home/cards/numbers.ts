/** A value as charts take it: a number, also from a text, or null where there is none. */
export function chartValue(value: unknown): number | null {
  const number = typeof value === "string" ? Number.parseFloat(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : null;
}
