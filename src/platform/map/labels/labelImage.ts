// Phones draw no Latin letters or digits on a map without a glyph server, so our numbers are pictures.
import type { MapPicture } from "../types";
import { type Dot, GLYPH_HEIGHT, glyphs } from "./glyphs";
import { FULL_INK, type InkSheet, pngOf } from "./png";

const SCALE = 3;
const GROUND_INK = 5;
const drawn = new Map<string, MapPicture>();

/**
 * A white text of digits, ".", "k", "m" and "㎡": its key for `icon-image` and its picture for `images`. One that is
 * `grounded` lies on a dark ground, and so can be read over a white line.
 */
export function labelImage(text: string, size: number, grounded = false): { key: string; image: MapPicture } {
  const key = `label ${size}${grounded ? " on ground" : ""} ${text}`;
  const ground = grounded ? GROUND_INK : 0;
  const image = drawn.get(key) ?? { source: pngOf(write(text, size * SCALE, ground)), scale: SCALE };
  drawn.set(key, image);
  return { key, image };
}

function write(text: string, fontSize: number, ground: number): InkSheet {
  const letters = [...text].flatMap((letter) => glyphs[letter] ?? []);
  const unit = fontSize * 0.08;
  const penRadius = fontSize * 0.06;
  // Half a unit more, for the raised 2 of "㎡".
  const padding = Math.ceil(penRadius + unit / 2) + 1 + (ground && Math.round(fontSize / 3));
  const advance = letters.reduce((sum, letter) => sum + letter.advance, 0);
  // Less the gap behind the last letter, so that the text is centred.
  const width = Math.ceil((advance - 1) * unit + 2 * padding);
  const height = Math.ceil(GLYPH_HEIGHT * unit + 2 * padding);
  const sheet = { width, height, ink: new Uint8Array(width * height), ground };
  const middle = (height - 1) / 2;
  if (ground) drawLine(sheet, [middle, middle], [width - 1 - middle, middle], middle, ground);

  let left = padding;
  for (const letter of letters) {
    for (const stroke of letter.strokes) {
      const dots = stroke.map(([x, y]): Dot => [left + x * unit, padding + y * unit]);
      for (const [index, dot] of dots.entries()) drawLine(sheet, dots[index - 1] ?? dot, dot, penRadius);
    }
    left += letter.advance * unit;
  }
  return sheet;
}

function drawLine({ width, height, ink }: InkSheet, from: Dot, to: Dot, penRadius: number, fullInk = FULL_INK): void {
  const first = (axis: 0 | 1) => Math.max(0, Math.floor(Math.min(from[axis], to[axis]) - penRadius - 1));
  const end = (axis: 0 | 1, limit: number) => Math.min(limit, Math.max(from[axis], to[axis]) + penRadius + 1);
  const [left, top, right, bottom] = [first(0), first(1), end(0, width), end(1, height)];
  for (let y = top; y < bottom; y++) {
    for (let x = left; x < right; x++) {
      const cover = Math.min(1, penRadius + 0.5 - distanceToLine(x, y, from, to));
      ink[y * width + x] = Math.max(ink[y * width + x] ?? 0, Math.round(cover * fullInk));
    }
  }
}

function distanceToLine(x: number, y: number, from: Dot, to: Dot): number {
  const dx = to[0] - from[0];
  const dy = to[1] - from[1];
  const along = ((x - from[0]) * dx + (y - from[1]) * dy) / (dx * dx + dy * dy || 1);
  const nearest = Math.min(1, Math.max(0, along));
  return Math.hypot(x - from[0] - nearest * dx, y - from[1] - nearest * dy);
}
