import decodeQR, { type Image } from "qr/decode.js";

/** A larger photo takes longer to read, and is read no better. */
const LONGEST_SIDE = 1200;

/** The size to which a picture is brought before it is read. */
export function readingSize(width: number, height: number) {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  return { width: Math.ceil(width * scale), height: Math.ceil(height * scale) };
}

/** The text of the QR code in these pixels, if there is one. */
export function codeIn(pixels: Image): string | undefined {
  try {
    return decodeQR(pixels);
  } catch {
    // This is how the reader says that it sees no code.
    return undefined;
  }
}
