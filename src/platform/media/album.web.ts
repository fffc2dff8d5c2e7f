import type { DownloadProgress } from "@/records";

/** The browser reads the file some time after the click. */
const KEPT_FOR = 60_000;

/** Fetches a file and answers its local path: null when the server refuses it. It throws when the transfer breaks. */
export async function download(url: string, _name: string, onProgress: (progress: DownloadProgress) => void) {
  const answer = await fetch(url);
  if (answer.status !== 200 || !answer.body) return null;

  const contentLength = Number(answer.headers.get("content-length") ?? -1);
  const reader = answer.body.getReader();
  const parts: BlobPart[] = [];
  let bytesWritten = 0;
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    parts.push(part.value);
    bytesWritten += part.value.length;
    onProgress({ bytesWritten, contentLength });
  }
  return URL.createObjectURL(new Blob(parts));
}

/** A browser has no photo library: the file lands among its downloads. */
export async function saveToAlbum(path: string, name: string): Promise<boolean> {
  Object.assign(document.createElement("a"), { href: path, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(path), KEPT_FOR);
  return true;
}
