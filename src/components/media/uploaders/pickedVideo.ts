import { toast } from "@/common/feedback";
import { OS } from "@/common/layout";
import type { PickedMedia } from "@/records";

const GREATEST_SIZE = 6 * 1024 * 1024;

export type PickedVideo = Pick<PickedMedia, "path" | "size">;

/** The path under which a picked video is uploaded; none, and a word to the user, when it is too large. */
export function uploadPathOf({ path, size }: PickedVideo): string | undefined {
  if (size > GREATEST_SIZE) return void toast("文件不能大于6M");
  return OS === "ios" ? path.replace(/file:\/\//gi, "") : path;
}
