/** How much ink lies on each pixel, row by row, from 0 to FULL_INK. */
export interface InkSheet {
  width: number;
  height: number;
  ink: Uint8Array;
  /** So much ink makes a dark ground, and what lies over it is white. 0 for white ink on a clear sheet. */
  ground: number;
}

export const FULL_INK = 15;
const GROUND_OPACITY = 0.65;

const SIGNATURE = [137, 80, 78, 71, 13, 10, 26, 10];
/** Four bits a pixel, indexed colours; standard compression and filters, not interlaced. */
const FORMAT = [4, 3, 0, 0, 0];
const LARGEST_BLOCK = 0xffff;

const bigEndian = (value: number) => [value >>> 24, (value >>> 16) & 255, (value >>> 8) & 255, value & 255];
const littleEndian16 = (value: number) => [value & 255, (value >> 8) & 255];

function crc32(bytes: number[]): number {
  let crc = -1;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xedb88320 : crc >>> 1;
  }
  return ~crc;
}

function adler32(bytes: number[]): number {
  let low = 1;
  let high = 0;
  for (const byte of bytes) {
    low = (low + byte) % 65521;
    high = (high + low) % 65521;
  }
  return high * 65536 + low;
}

/** A zlib stream of uncompressed blocks: labels are too small to be worth more. */
function stored(bytes: number[]): number[] {
  const blocks: number[][] = [];
  for (let start = 0; start < bytes.length; start += LARGEST_BLOCK) {
    const block = bytes.slice(start, start + LARGEST_BLOCK);
    const isLast = start + block.length === bytes.length;
    blocks.push([Number(isLast), ...littleEndian16(block.length), ...littleEndian16(~block.length), ...block]);
  }
  return [0x78, 1, ...blocks.flat(), ...bigEndian(adler32(bytes))];
}

function chunk(type: string, data: number[]): number[] {
  const body = [...type].map((letter) => letter.charCodeAt(0)).concat(data);
  return [...bigEndian(data.length), ...body, ...bigEndian(crc32(body))];
}

function rowsOf({ width, height, ink }: InkSheet): number[] {
  const bytes: number[] = [];
  for (let y = 0; y < height; y++) {
    const row = ink.subarray(y * width, (y + 1) * width);
    bytes.push(0); // The row's filter: none.
    for (let x = 0; x < width; x += 2) bytes.push(((row[x] ?? 0) << 4) | (row[x + 1] ?? 0));
  }
  return bytes;
}

/** The grey and the opacity of each amount of ink, from 0 to 255. */
function shadesOver(ground: number) {
  return Array.from({ length: FULL_INK + 1 }, (_, ink) => {
    const white = Math.max(0, ink - ground) / (FULL_INK - ground);
    const opacity = white + (1 - white) * GROUND_OPACITY * (ground && Math.min(1, ink / ground));
    return { grey: opacity && Math.round((255 * white) / opacity), opacity: Math.round(255 * opacity) };
  });
}

/** The sheet as the data address of a PNG. */
export function pngOf(sheet: InkSheet): string {
  const shades = shadesOver(sheet.ground);
  const greys = shades.flatMap(({ grey }) => [grey, grey, grey]);
  const opacities = shades.map(({ opacity }) => opacity);
  const file = [
    SIGNATURE,
    chunk("IHDR", [...bigEndian(sheet.width), ...bigEndian(sheet.height), ...FORMAT]),
    chunk("PLTE", greys),
    chunk("tRNS", opacities),
    chunk("IDAT", stored(rowsOf(sheet))),
    chunk("IEND", []),
  ].flat();
  return `data:image/png;base64,${btoa(file.map((byte) => String.fromCharCode(byte)).join(""))}`;
}
