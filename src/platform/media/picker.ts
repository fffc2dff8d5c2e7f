import { File } from "expo-file-system";
import { SaveFormat } from "expo-image-manipulator";
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from "expo-image-picker";
import { Platform } from "react-native";
import type { PickedMedia, PickerOptions } from "@/records";
import { redraw } from "./redraw";

type Source = "camera" | "album";

type Hold = <Result>(reading: Promise<Result>) => Promise<Result>;

/** The library's own texts are English, and written for developers. */
function inPlainWords(failure: { code?: string }, source: Source): never {
  console.warn("the picker failed: ", failure);
  if (source === "album") throw new Error("无法读取所选的文件，请重试");
  // Before Android 10 the camera also needs the storage permission, and asks for it by itself.
  throw new Error(failure.code?.includes("PERMISSION") ? "没有相机或存储权限" : "拍摄失败，请重试");
}

/**
 * Lets the user take or choose media: none when they cancel. A failure is thrown as a text for them. `hold` keeps them
 * while the chosen files are read: the chooser has closed by then, and a form could be sent without them.
 */
export async function pickMedia(source: Source, options: PickerOptions, hold: Hold): Promise<PickedMedia[]> {
  const explain = (failure: { code?: string }) => inPlainWords(failure, source);
  if (source === "camera" && !(await requestCameraPermissionsAsync().catch(explain)).granted)
    throw new Error("没有相机权限");
  return hold(launch(source, options)).catch(explain);
}

/** Whatever Android's picker shrinks still tells where the photo was taken. So it is asked for the whole photo. */
const SHRINKS_BY_ITSELF = Platform.OS !== "android";

async function shrunk(asset: ImagePickerAsset, { compressImageQuality, includeBase64 }: PickerOptions) {
  const [mimeType, format] =
    asset.mimeType === "image/png" ? ["image/png", SaveFormat.PNG] : ["image/jpeg", SaveFormat.JPEG];
  const { uri, ...picture } = await redraw(asset.uri, {
    format,
    compress: compressImageQuality,
    base64: includeBase64,
  });
  const [photo, file] = [new File(asset.uri), new File(uri)];
  await file.move(photo.parentDirectory);
  photo.delete();
  return { ...picture, uri: file.uri, fileSize: file.size, mimeType };
}

async function launch(source: Source, options: PickerOptions): Promise<PickedMedia[]> {
  const video = options.mediaType === "video";
  const { assets } = await (source === "camera" ? launchCameraAsync : launchImageLibraryAsync)({
    mediaTypes: [video ? "videos" : "images"],
    allowsMultipleSelection: options.multiple ?? false,
    allowsEditing: options.cropping ?? false,
    aspect: [1, 1],
    base64: SHRINKS_BY_ITSELF && options.includeBase64,
    quality: SHRINKS_BY_ITSELF ? options.compressImageQuality : 1,
    // Or an iPhone hands its HEIC photos over as they are: uncompressed, and unreadable for most browsers.
    preferredAssetRepresentationMode: Representation.Compatible,
  });

  const picked: PickedMedia[] = [];
  for (const asset of assets ?? []) {
    // One after the other: unpacked, a single photo takes some 50 MB.
    const media = video || SHRINKS_BY_ITSELF ? asset : await shrunk(asset, options);
    picked.push({
      path: media.uri,
      size: media.fileSize ?? new File(media.uri).size,
      mime: media.mimeType ?? (video ? "video/mp4" : "image/jpeg"),
      width: media.width,
      height: media.height,
      data: media.base64 ?? undefined,
    });
  }
  return picked;
}
