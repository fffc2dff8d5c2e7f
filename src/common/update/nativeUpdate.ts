import type { UpdateManifestRecord } from "@/records";
import { checkUpdateURL, iosAppId } from "../constants/build";
import { systemAlert, withLoading } from "../feedback";
import { OS } from "../layout";
import { markPlace } from "../navigation/markPlace";
import { NavigationServices, navigate } from "../navigation/NavigationServices";
import { AppUpdate } from "./AppUpdate";
import { readPublished } from "./published";
import { compareVersion } from "./version";

let offerStands = false;

/** Whether the user is already watching a new version arrive. */
export const isUpdatePageShown = () => NavigationServices.getCurrentRouteName() === "UpdatePage";

function readManifest(): Promise<UpdateManifestRecord | undefined> {
  return readPublished<UpdateManifestRecord>(checkUpdateURL).catch((failure) => {
    console.log("native check update failed: ", failure);
    return undefined;
  });
}

function isNewer({ version }: UpdateManifestRecord): boolean {
  const { functionUpdate, patchUpdate } = compareVersion(String(version));
  return functionUpdate || patchUpdate;
}

function offer(updateInfo: UpdateManifestRecord): void {
  // A slow check may end after the user has accepted an earlier one's offer.
  if (offerStands || isUpdatePageShown()) return;
  offerStands = true;

  const close = () => {
    offerStands = false;
  };
  const accept = () => {
    close();
    if (OS === "ios") void withLoading(AppUpdate.installFromAppStore(iosAppId));
    else navigate("UpdatePage", { updateInfo });
  };
  systemAlert("更新提示", "发现新版本，前往更新？", [
    { text: "取消", style: "cancel", onPress: close },
    { text: "确定", onPress: accept },
  ]);
}

/** Offers a newer native version without waiting for the answer. Undefined when the version file cannot be read. */
export async function checkNativeUpdate(): Promise<{ needUpdate: boolean } | undefined> {
  const manifest = await readManifest();
  if (!manifest) return undefined;
  const needUpdate = Boolean(manifest.apkUrl) && isNewer(manifest);
  if (needUpdate) offer(manifest);
  return { needUpdate };
}

/** The check that the user asks for: it offers any newer version, and also says when there is none. */
export async function checkUpdateOnRequest(): Promise<void> {
  const isStillHere = markPlace();
  const manifest = await readManifest();
  if (!manifest || !isStillHere()) return;
  if (isNewer(manifest)) offer(manifest);
  else systemAlert("提示", "已是最新版本");
}
