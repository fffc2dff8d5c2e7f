/** The file that announces the newest native version. */
export interface UpdateManifestRecord {
  version: string;
  apkUrl?: string;
  description?: string;
}

/** A script patch as "updateMap.json" lists it under its app version, oldest first. */
export interface PatchEntry {
  appVersion: string;
  patchCode: number;
  /** The archive's SHA-256 digest in hex. */
  packageHash: string;
  /** The folder of this patch's archives. */
  baseUrl: string;
  label: string;
}

/** What "updateRecord.json" says about the patch with the same label. */
export interface UpdateRecordEntry {
  label: string;
  /** Its lines are separated by ";". */
  description: string;
  /** The offer cannot be dismissed. */
  mandatory: boolean;
  /** Installed without asking. */
  silent: boolean;
}

/** The patch that a check has found for the running app. */
export interface RemotePackage
  extends Pick<PatchEntry, "appVersion" | "patchCode" | "packageHash">,
    Omit<UpdateRecordEntry, "label"> {
  downloadUrl: string;
}

/** What is running: the native version, and the patch on top of it (0 or absent without one). */
export interface RunningVersion {
  appVersion: string;
  appPatch?: number | string;
  appHash?: string;
}

/** How far the download of a patch has come. */
export interface PatchProgress {
  receivedBytes: number;
  totalBytes: number;
}

/** The App Store's answer when an app is looked up by its id. */
export interface AppStoreLookupRecord {
  resultCount: number;
  results?: { version?: string; trackViewUrl?: string }[];
}
