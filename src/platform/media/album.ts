import { File, Paths } from "expo-file-system";
import { Asset, requestPermissionsAsync } from "expo-media-library";
import type { DownloadProgress } from "@/records";

/** Or the next user of the phone could find it. */
function forget(file: File) {
  if (file.exists) file.delete();
}

/** Fetches a file and answers its local path: null when the server refuses it. It throws when the transfer breaks. */
export async function download(url: string, name: string, onProgress: (progress: DownloadProgress) => void) {
  const target = new File(Paths.cache, name.replace(/[^\w.-]/g, "_"));
  try {
    const file = await File.downloadFileAsync(url, target, {
      idempotent: true,
      onProgress: ({ bytesWritten, totalBytes }) => onProgress({ bytesWritten, contentLength: totalBytes }),
    });
    return file.uri;
  } catch (failure) {
    forget(target);
    // The HTTP status is told only in the failure's text.
    if (/status\D*\d{3}/i.test(String(failure))) return null;
    throw failure;
  }
}

/** Moves a downloaded file into the photo library; false when the user does not allow it. */
export async function saveToAlbum(path: string, _name: string): Promise<boolean> {
  try {
    const writeOnly = true;
    const { granted } = await requestPermissionsAsync(writeOnly);
    if (granted) await Asset.create(path);
    return granted;
  } finally {
    forget(new File(path));
  }
}
