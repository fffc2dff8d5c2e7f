import { scanFromURLAsync } from "expo-camera";
import { UNREADABLE_PICTURE } from "./types";

/** On Android the library reads pictures only where Google's store is installed. The camera needs no such thing. */
function inPlainWords({ code }: { code?: string }): never {
  throw new Error(code?.includes("UNAVAILABLE") ? "这部手机不能识别图片，请用摄像头扫描" : UNREADABLE_PICTURE);
}

/** The text of a QR code in a picked picture, if it holds one. A failure is thrown as a text for the user. */
export async function readPicture(path: string): Promise<string | undefined> {
  const [found] = await scanFromURLAsync(path, ["qr"]).catch(inPlainWords);
  return found?.data;
}
