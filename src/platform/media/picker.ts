import { File } from "expo-file-system";
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import type { PickedMedia, PickerOptions } from "@/records";

type Source = "camera" | "album";

/** The library's own texts are English, and written for developers. */
function inPlainWords(failure: { code?: string }, source: Source): never {
  console.warn("the picker failed: ", failure);
  if (source === "album") throw new Error("无法读取所选的文件，请重试");
  // Before Android 10 the camera also needs the storage permission, and asks for it by itself.
  throw new Error(failure.code?.includes("PERMISSION") ? "没有相机或存储权限" : "拍摄失败，请重试");
}

/** Lets the user take or choose media: none when he cancels. A failure is thrown as a text for him. */
export async function pickMedia(source: Source, options: PickerOptions): Promise<PickedMedia[]> {
  const explain = (failure: { code?: string }) => inPlainWords(failure, source);
  if (source === "camera" && !(await requestCameraPermissionsAsync().catch(explain)).granted)
    throw new Error("没有相机权限");
  return launch(source, options).catch(explain);
}

async function launch(source: Source, options: PickerOptions): Promise<PickedMedia[]> {
  const video = options.mediaType === "video";
  const { assets } = await (source === "camera" ? launchCameraAsync : launchImageLibraryAsync)({
    mediaTypes: [video ? "videos" : "images"],
    allowsMultipleSelection: options.multiple ?? false,
    allowsEditing: options.cropping ?? false,
    aspect: [1, 1],
    base64: options.includeBase64 ?? false,
    quality: options.compressImageQuality,
    // Or an iPhone hands its HEIC photos over as they are: uncompressed, and unreadable for most browsers.
    preferredAssetRepresentationMode: Representation.Compatible,
  });

  return (assets ?? []).map((asset) => ({
    path: asset.uri,
    size: asset.fileSize ?? new File(asset.uri).size,
    mime: asset.mimeType ?? (video ? "video/mp4" : "image/jpeg"),
    width: asset.width,
    height: asset.height,
    data: asset.base64 ?? undefined,
  }));
}
