import { storePackage } from "@/platform/update/installer";
import type { DownloadProgress } from "@/records";
import { systemAlert } from "../feedback";
import { observable } from "../observable";
import { isSecureAddress } from "../utils/addresses";
import { AppUpdate } from "./AppUpdate";

/** Every Android package is a zip archive. A hotspot's sign-in page, sent with status 200, is not. */
const ZIP_SIGNATURE = "PK";

/** The download of the Android package; `path` comes when it is complete. It outlives the page that started it. */
export const packageDownload = observable<{ percent: number; path?: string }>({ percent: 0 });

let running = false;

function showProgress({ bytesWritten, contentLength }: DownloadProgress): void {
  const percent = contentLength > 0 ? Math.min(100, Math.round((100 * bytesWritten) / contentLength)) : 0;
  if (percent !== packageDownload.get().percent) packageDownload.set({ percent });
}

async function fetchPackage(apkUrl: string): Promise<string> {
  if (!isSecureAddress(apkUrl)) throw new Error("the address is not https");
  const stored = await storePackage(apkUrl, showProgress);
  if (!stored) throw new Error("the server refused the package");
  if (stored.contentLength >= 0 && stored.size !== stored.contentLength) throw new Error("the package is cut short");
  if (stored.signature !== ZIP_SIGNATURE) throw new Error("the answer is no package");
  return stored.path;
}

/** Downloads the package and calls the installer. While one download runs, a further call just lets it go on. */
export async function downloadPackage(apkUrl: string | undefined): Promise<void> {
  if (running) return;
  packageDownload.set({ percent: 0 });
  if (!apkUrl) return;

  running = true;
  try {
    const path = await fetchPackage(apkUrl);
    packageDownload.set({ percent: 100, path });
    void AppUpdate.installApk(path);
  } catch (failure) {
    console.log("package download failed: ", failure);
    packageDownload.set({ percent: 0 });
    systemAlert("提示", "下载失败", [
      { text: "市场下载", onPress: AppUpdate.openAppMarket },
      { text: "重新下载", onPress: () => downloadPackage(apkUrl) },
    ]);
  } finally {
    running = false;
  }
}
