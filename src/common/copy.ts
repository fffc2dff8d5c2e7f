import { copyText } from "@/platform/clipboard";
import { message, toast } from "./feedback";

/** Puts a text on the clipboard and tells the user how it went. */
export async function copy(text: string, note = "复制成功!"): Promise<void> {
  if (await copyText(text)) message(note);
  else toast("复制失败");
}
