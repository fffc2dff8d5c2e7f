import { contentOf } from "../media/pickedFiles.web";
import { codeIn, readingSize } from "./codeIn";
import { UNREADABLE_PICTURE } from "./types";

/** The text of a QR code in a picture or in the present frame of a video. */
export function readPixels(source: CanvasImageSource, fullWidth: number, fullHeight: number): string | undefined {
  const { width, height } = readingSize(fullWidth, fullHeight);
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const pen = canvas.getContext("2d", { willReadFrequently: true });
  if (!pen) throw new Error(UNREADABLE_PICTURE);
  pen.drawImage(source, 0, 0, width, height);
  return codeIn(pen.getImageData(0, 0, width, height));
}

export async function readPicture(path: string): Promise<string | undefined> {
  const bitmap = await createImageBitmap(contentOf(path)).catch(() => Promise.reject(new Error(UNREADABLE_PICTURE)));
  try {
    return readPixels(bitmap, bitmap.width, bitmap.height);
  } finally {
    bitmap.close();
  }
}
