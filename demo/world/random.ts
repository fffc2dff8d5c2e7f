// Chance is a hash of words, never a running generator: a new record cannot shift an old one.

/** A 32-bit hash of a text (FNV-1a with a final mix). */
export function hash(text: string): number {
  let state = 0x811c9dc5;
  for (let index = 0; index < text.length; index++) state = Math.imul(state ^ text.charCodeAt(index), 0x01000193);
  return scramble(state);
}

function scramble(value: number) {
  let state = Math.imul(value ^ (value >>> 16), 0x85ebca6b);
  state = Math.imul(state ^ (state >>> 13), 0xc2b2ae35);
  return (state ^ (state >>> 16)) >>> 0;
}

/** The same number from 0 up to 1 for the same words. */
export const chance = (...words: (string | number)[]) => hash(words.join("|")) / 2 ** 32;

/** The same for two whole numbers, fast enough for long series and pixels. */
export const mix = (first: number, second: number) =>
  scramble(scramble(first) + Math.imul(second, 0x9e3779b1)) / 2 ** 32;
