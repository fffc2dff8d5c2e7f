import { pickMedia } from "@/platform/media/picker";
import type { PickedMedia, PickerOptions } from "@/records";
import { toast, withLoading } from "../feedback";
import { messageOf } from "../utils/values";

export { cleanTempFile } from "@/platform/media/pickedFiles";

/** 300: the user cancelled, and needs no message. 400: show `msg`. */
type PickResult<Picked = PickedMedia> =
  { code: 200; data: Picked; msg?: undefined } | { code: 300 | 400; msg: string; data?: undefined };

interface Picker {
  (options: PickerOptions & { multiple: true }): Promise<PickResult<PickedMedia[]>>;
  (options?: PickerOptions & { multiple?: false }): Promise<PickResult>;
}

const pickerOf = (source: "camera" | "album") =>
  (async (options: PickerOptions = {}): Promise<PickResult<PickedMedia | PickedMedia[]>> => {
    try {
      const { compressImageQuality = 0.5 } = options;
      const items = await pickMedia(source, { ...options, compressImageQuality }, withLoading);
      const [first] = items;
      return first ? { code: 200, data: options.multiple ? items : first } : { code: 300, msg: "cancel" };
    } catch (failure) {
      return { code: 400, msg: messageOf(failure) };
    }
  }) as Picker;

/** Lets the user choose a picture, or a video, from the album. */
export const openPicker = pickerOf("album");

/** Lets the user take a picture, or a video. */
export const openCamera = pickerOf("camera");

/** The path of one photo from the camera or the album; nothing when the user cancels, or after a failure is told. */
export async function pickPhoto(open: Picker, options?: Omit<PickerOptions, "multiple">): Promise<string | undefined> {
  const { code, msg, data } = await open(options);
  if (code === 400) toast(msg);
  return data?.path;
}

/** The two ways to a photo, as rows of an action sheet. */
export const PHOTO_SOURCES = [
  { title: "相册", open: openPicker },
  { title: "拍摄", open: openCamera },
] as const;
