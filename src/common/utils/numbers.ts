/** The value, or the limit that it passes; where the limits cross, as for an empty list, `min` holds. */
export const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));

/** With a leading zero where a clock or a date has one. */
export const twoDigits = (value: number) => String(value).padStart(2, "0");

/** The number that a field holds, also as text; null where there is none (`Number` reads null and "" as 0). */
export function numberOf(value: unknown): number | null {
  const number = typeof value === "string" ? Number.parseFloat(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : null;
}

/** A count after somebody has joined or left; a missing one reads 0. */
export const counted = (count: number | null | undefined, joined: boolean) =>
  Math.max(0, (Number(count) || 0) + (joined ? 1 : -1));
