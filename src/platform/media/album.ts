import { File, Paths } from "expo-file-system";
import { Asset, requestPermissionsAsync } from "expo-media-library";
import type { DownloadProgress } from "@/records";

/** Fetches a file and answers its local path: null when the server refuses it. It throws when the transfer breaks. */
export async function download(url: string, name: string, onProgress: (progress: DownloadProgress) => void) {
  try {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, name.replace(/[^\w.-]/g, "_")), {
      idempotent: true,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress({ bytesWritten, contentLength: totalBytes }),
    });
    return file.uri;
  } catch (failure) {
    // The HTTP status is told only in the failure's text.
    if (/status\D*\d{3}/i.test(String(failure))) return null;
    throw failure;
  }
}

/** Puts a downloaded file into the photo library; false when the user does not allow it. */
export async function saveToAlbum(path: string, _name: string): Promise<boolean> {
  const writeOnly = true;
  const { granted } = await requestPermissionsAsync(writeOnly);
  if (granted) await Asset.create(path);
  return granted;
}
