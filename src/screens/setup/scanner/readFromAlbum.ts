import { messageOf, pickPhoto, systemAlert, Utils, withLoading } from "@/common";
import { readPicture } from "@/components/media";

/** Lets the user choose a picture and gives the text of its QR code. They are told why there is none. */
export async function readFromAlbum(): Promise<string | undefined> {
  const path = await pickPhoto(Utils.openPicker);
  if (!path) return;
  try {
    const text = await withLoading(readPicture(path));
    if (text === undefined) systemAlert("提示", "无法识别该图片");
    return text;
  } catch (failure) {
    systemAlert("提示", `错误：${messageOf(failure)}`);
  } finally {
    Utils.cleanTempFile(path);
  }
}
