import type { PatchProgress, RunningVersion } from "@/records";
import { appVersion } from "../appVersion";
import { fetchFile } from "../fetchFile";
import { reportToOutbox } from "../outbox";
import { settings } from "../settings";
import type { HotUpdateModule } from "./types";

const listeners = new Set<(progress: PatchProgress) => void>();
let running: RunningVersion = { appVersion, appPatch: 0 };
let checkedHash: string | undefined;

/** Downloads and checks a patch as a phone would, but runs none: it only counts as installed until the page reloads. */
const imitation: HotUpdateModule = {
  getCurrentVersionInfo: async () => running,

  async downloadUpdate({ downloadUrl, packageHash }, reportProgress) {
    const fetched = await fetchFile(downloadUrl, ({ bytesWritten, contentLength }) => {
      if (!reportProgress) return;
      for (const listener of listeners) listener({ receivedBytes: bytesWritten, totalBytes: contentLength });
    });
    if (!fetched) throw new Error("the server refused the archive");

    const { sha256 } = await import("@noble/hashes/sha2.js");
    const { bytesToHex } = await import("@noble/hashes/utils.js");
    const digest = bytesToHex(sha256(new Uint8Array(await fetched.file.arrayBuffer())));
    if (digest !== packageHash.toLowerCase()) throw new Error("the archive does not match its hash");
    checkedHash = packageHash;
  },

  async installUpdate({ downloadUrl, packageHash, patchCode }, mode) {
    if (packageHash !== checkedHash) throw new Error("this patch has not been downloaded");
    running = { appVersion, appPatch: patchCode, appHash: packageHash };
    await reportToOutbox("install_package", { path: downloadUrl.slice(downloadUrl.lastIndexOf("/") + 1), mode });
    return "phoneOnly";
  },

  notifyApplicationReady: () => Promise.resolve(),

  addListener(_event, listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

/** Only beside the demo service: a real site gets its new scripts with every reload. */
export const hotUpdateModule = settings.outbox ? imitation : null;
