import type { DownloadProgress } from "@/records";
import { fetchFile } from "../fetchFile";

/** The browser reads the file some time after the click. */
const KEPT_FOR = 60_000;

/** Fetches a file and answers its local path: null when the server refuses it. It throws when the transfer breaks. */
export async function download(url: string, _name: string, onProgress: (progress: DownloadProgress) => void) {
  const fetched = await fetchFile(url, onProgress);
  return fetched && URL.createObjectURL(fetched.file);
}

/** A browser has no photo library: the file lands among its downloads. */
export async function saveToAlbum(path: string, name: string): Promise<boolean> {
  Object.assign(document.createElement("a"), { href: path, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(path), KEPT_FOR);
  return true;
}
