import decodeQR from "qr/decode.js";
import { contentOf } from "../media/pickedFiles.web";
import { UNREADABLE_PICTURE } from "./types";

/** A larger photo takes longer to read, and is read no better. */
const LONGEST_SIDE = 1200;

/** The text of a QR code in a picture or in the present frame of a video. */
export function readPixels(source: CanvasImageSource, fullWidth: number, fullHeight: number): string | undefined {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(fullWidth, fullHeight));
  const [width, height] = [Math.ceil(fullWidth * scale), Math.ceil(fullHeight * scale)];
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const pen = canvas.getContext("2d", { willReadFrequently: true });
  if (!pen) throw new Error(UNREADABLE_PICTURE);
  pen.drawImage(source, 0, 0, width, height);
  const pixels = pen.getImageData(0, 0, width, height);
  try {
    return decodeQR(pixels);
  } catch {
    // This is how the reader says that it sees no code.
    return undefined;
  }
}

export async function readPicture(path: string): Promise<string | undefined> {
  const bitmap = await createImageBitmap(contentOf(path)).catch(() => Promise.reject(new Error(UNREADABLE_PICTURE)));
  try {
    return readPixels(bitmap, bitmap.width, bitmap.height);
  } finally {
    bitmap.close();
  }
}
