import { File, Paths } from "expo-file-system";
// Only the older interface tells the HTTP status and the headers of a download.
import { createDownloadResumable } from "expo-file-system/legacy";
import { startActivityAsync } from "expo-intent-launcher";
import { Platform } from "react-native";
import type { DownloadProgress } from "@/records";
import { untilSilent } from "../timeLimit";
import { type InstallOutcome, PACKAGE_FILE, type StoredPackage } from "./types";

const GRANT_READ_PERMISSION = 0x1;
const NEW_TASK = 0x10000000;

/** Tells which app market the phone has. */
export const phoneBrand = Platform.OS === "android" ? Platform.constants.Brand : "Apple";

function signatureOf(file: File): string {
  const handle = file.open();
  try {
    return String.fromCharCode(...handle.readBytes(2));
  } finally {
    handle.close();
  }
}

/** Downloads over the former package file: null unless the server answers 200. A broken or silent transfer throws. */
export async function storePackage(
  url: string,
  onProgress: (progress: DownloadProgress) => void,
): Promise<StoredPackage | null> {
  const file = new File(Paths.cache, PACKAGE_FILE);
  if (file.exists) file.delete();

  const answer = await untilSilent((signal, heard) => {
    const download = createDownloadResumable(url, file.uri, {}, (progress) => {
      heard();
      onProgress({ bytesWritten: progress.totalBytesWritten, contentLength: progress.totalBytesExpectedToWrite });
    });
    signal.addEventListener("abort", () => download.cancelAsync().catch(console.warn));
    return download.downloadAsync();
  });
  if (answer?.status !== 200) return null;

  const [, length = -1] = Object.entries(answer.headers).find(([name]) => /^content-length$/i.test(name)) ?? [];
  return { path: file.uri, size: file.size, contentLength: Number(length), signature: signatureOf(file) };
}

/** Hands a package to Android's installer, which asks the user and refuses another signer's package. */
export async function installPackage(path: string): Promise<InstallOutcome> {
  await startActivityAsync("android.intent.action.VIEW", {
    data: new File(path).contentUri,
    type: "application/vnd.android.package-archive",
    flags: GRANT_READ_PERMISSION | NEW_TASK,
  });
  return "handedOver";
}
