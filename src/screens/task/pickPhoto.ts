import { toast, type Utils } from "@/common";

/** The path of one photo from the camera or the album; nothing when the user cancels, or after a failure is told. */
export async function pickPhoto(open: typeof Utils.openPicker): Promise<string | undefined> {
  const { code, msg, data } = await open();
  if (code === 400) toast(msg);
  return data?.path;
}
