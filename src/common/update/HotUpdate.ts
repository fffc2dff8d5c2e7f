import { hotUpdateModule } from "@/platform/update/hotUpdateModule";
import { type HotUpdateModule, InstallMode } from "@/platform/update/types";
import type { PatchProgress, RemotePackage, UpdateRecordEntry } from "@/records";
import { below } from "../request/address";
import { isSecureAddress } from "../utils/addresses";
import { choosePatch, type PatchMap } from "./choosePatch";
import { readPublished } from "./published";

const NOT_INSTALLED =
  "The HotUpdate module doesn't appear to be properly installed. Please double-check that everything is setup correctly.";

function clientOf(native: HotUpdateModule) {
  let serverUrl = "";
  let appReady: Promise<void> | undefined;
  let lastDownload: Promise<unknown> = Promise.resolve();

  const readIndex = <Content>(file: string) =>
    readPublished<Content>(below(serverUrl, file)).catch((failure) => console.log(`get ${file} failed!`, failure));

  async function downloadNow(patch: RemotePackage, onProgress?: (progress: PatchProgress) => void) {
    const subscription = onProgress && native.addListener("HotUpdateDownloadProgress", onProgress);
    try {
      await native.downloadUpdate(patch, Boolean(onProgress));
    } finally {
      subscription?.remove();
    }
  }

  return {
    InstallMode,

    /** Names the folder of this platform's index files. An empty address is ignored. */
    setServerUrl(address: string): void {
      serverUrl = address || serverUrl;
    },

    /** The patch that the running app should get, if any. A server that fails has none. */
    async checkUpdate(): Promise<RemotePackage | undefined> {
      if (!serverUrl) return undefined;
      const map = await readIndex<PatchMap>("updateMap.json");
      const records = await readIndex<UpdateRecordEntry[]>("updateRecord.json");
      const running = await native.getCurrentVersionInfo();
      return map && records ? choosePatch(map, records, running) : undefined;
    },

    /** Downloads a patch and checks it against its hash, after any download that is still running. */
    async download(patch: RemotePackage | undefined, onProgress?: (progress: PatchProgress) => void): Promise<void> {
      if (!patch) throw new Error("Cannot download an update without remotePackage");
      if (!patch.downloadUrl) throw new Error("Cannot download an update without a download url");
      if (!isSecureAddress(patch.downloadUrl)) throw new Error("the address is not https");
      const download = lastDownload.then(() => downloadNow(patch, onProgress));
      lastDownload = Promise.allSettled([download]);
      return download;
    },

    /** Has a downloaded patch applied at the moment that the mode names. */
    install: (patch: RemotePackage, mode: InstallMode = InstallMode.IMMEDIATE, minimumBackgroundTime = 0) =>
      native.installUpdate(patch, mode, minimumBackgroundTime),

    /** Confirms that this start has succeeded; only the first call of a process counts. */
    notifyAppReady(): Promise<void> {
      appReady ??= native.notifyApplicationReady();
      return appReady;
    },
  };
}

if (!hotUpdateModule) console.log(NOT_INSTALLED);

/** Script patches between native releases; null in a build that cannot run them. */
export const HotUpdate = hotUpdateModule && clientOf(hotUpdateModule);
