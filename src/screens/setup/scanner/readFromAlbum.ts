import { systemAlert, toast, Utils, withLoading } from "@/common";
import { readPicture } from "@/components/media";

/** Lets the user choose a picture and gives the text of its QR code. Why there is none, he is told. */
export async function readFromAlbum(): Promise<string | undefined> {
  const picked = await Utils.openPicker();
  if (picked.code === 400) toast(picked.msg);
  if (picked.code !== 200) return;
  try {
    const text = await withLoading(readPicture(picked.data.path));
    if (text === undefined) systemAlert("提示", "无法识别该图片");
    return text;
  } catch (failure) {
    systemAlert("提示", `错误：${Utils.messageOf(failure)}`);
  } finally {
    Utils.cleanTempFile(picked.data.path);
  }
}
