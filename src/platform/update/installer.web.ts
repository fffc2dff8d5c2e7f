import type { DownloadProgress } from "@/records";
import { fetchFile } from "../fetchFile";
import { reportToOutbox } from "../outbox";
import { type InstallOutcome, PACKAGE_FILE, type StoredPackage } from "./types";

/** A phone's browser names the brand somewhere in its user agent. */
export const phoneBrand = globalThis.navigator?.userAgent ?? "";

/** Downloads the package as a phone would, and keeps only what there is to say about it. */
export async function storePackage(
  url: string,
  onProgress: (progress: DownloadProgress) => void,
): Promise<StoredPackage | null> {
  const fetched = await fetchFile(url, onProgress);
  if (!fetched) return null;
  const { file, contentLength } = fetched;
  return { path: PACKAGE_FILE, size: file.size, contentLength, signature: await file.slice(0, 2).text() };
}

/** A browser has no installer. */
export async function installPackage(path: string): Promise<InstallOutcome> {
  await reportToOutbox("install_package", { path });
  return "phoneOnly";
}
