import { File } from "expo-file-system";
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import type { PickedMedia, PickerOptions } from "@/records";

/** Lets the user take or choose media: none when he cancels. A failure is thrown as a text for him. */
export async function pickMedia(source: "camera" | "album", options: PickerOptions): Promise<PickedMedia[]> {
  if (source === "camera" && !(await requestCameraPermissionsAsync()).granted) throw new Error("没有相机权限");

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
