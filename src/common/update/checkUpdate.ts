import { settings } from "@/platform/settings";
import type { RemotePackage } from "@/records";
import { OS } from "../layout";
import { below } from "../request/address";
import { HotUpdate } from "./HotUpdate";
import { checkNativeUpdate, isUpdatePageShown } from "./nativeUpdate";
import { patchDialog } from "./patchDialog";

/** Set from the start of a silent download, for the rest of the process unless it fails. */
let silentUpdateLocked = false;

async function installSilently(patch: RemotePackage): Promise<void> {
  if (silentUpdateLocked || !HotUpdate) return;
  silentUpdateLocked = true;
  try {
    await HotUpdate.download(patch);
    await HotUpdate.install(patch, HotUpdate.InstallMode.ON_NEXT_RESUME);
  } catch (failure) {
    silentUpdateLocked = false;
    console.log("silent update download failed: ", failure);
  }
}

async function checkPatchUpdate(): Promise<void> {
  if (patchDialog.isDownloading()) return patchDialog.show();
  const patch = await HotUpdate?.checkUpdate().catch((failure) =>
    console.log("hotupdate check update failed: ", failure),
  );
  if (patch?.silent) await installSilently(patch);
  else if (patch) patchDialog.open(patch);
}

/** Offers a newer native version or, when there surely is none, looks for a script patch. It never fails. */
export async function checkUpdate(): Promise<void> {
  if (isUpdatePageShown()) return;
  const native = await checkNativeUpdate();
  if (native && !native.needUpdate) await checkPatchUpdate();
}

/** Confirms this start to the patch module and runs the first check. */
export function startUpdates(): void {
  if (settings.patchServer) HotUpdate?.setServerUrl(below(settings.patchServer, `KOLMIRA/hotupdate/${OS}`));
  HotUpdate?.notifyAppReady().catch((failure) => console.log("hotupdate confirm start failed: ", failure));
  void checkUpdate();
}
