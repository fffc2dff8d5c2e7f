import { scanFromURLAsync } from "expo-camera";
import { File } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import { decode } from "jpeg-js";
import { bytesOfBase64 } from "../base64";
import { redraw } from "../media/redraw";
import { codeIn, readingSize } from "./codeIn";
import { UNREADABLE_PICTURE } from "./types";

/** The system shrinks the picture, whatever its format: a script would unpack a whole photo for far too long. */
async function pixelsOf(path: string) {
  const jpeg = { format: SaveFormat.JPEG, compress: 0.8, base64: true };
  const { uri, base64 = "" } = await redraw(path, jpeg, readingSize);
  new File(uri).delete();
  return decode(bytesOfBase64(base64), { useTArray: true });
}

/** The text of a QR code in a picked picture, if it holds one. A failure is thrown as a text for the user. */
export async function readPicture(path: string): Promise<string | undefined> {
  // On Android the camera library reads pictures only where Google's store is installed, which is rare in China.
  const found = await scanFromURLAsync(path, ["qr"]).catch(() => undefined);
  if (found) return found[0]?.data;
  return codeIn(await pixelsOf(path).catch(() => Promise.reject(new Error(UNREADABLE_PICTURE))));
}
