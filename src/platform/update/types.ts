import type { PatchProgress, RemotePackage, RunningVersion } from "@/records";

export const PACKAGE_FILE = "upgrade.apk";

/** What an HTTP 200 answer left in the package file. Whether that is a package is for the caller to judge. */
export interface StoredPackage {
  path: string;
  size: number;
  /** As the server announced it; -1 when it did not. */
  contentLength: number;
  /** The file's first two bytes as text. */
  signature: string;
}

/** "phoneOnly": this platform installs nothing. */
export type InstallOutcome = "handedOver" | "phoneOnly";

/** When an installed patch takes effect. */
export const InstallMode = { IMMEDIATE: 0, ON_NEXT_RESTART: 1, ON_NEXT_RESUME: 2, ON_NEXT_SUSPEND: 3 } as const;
export type InstallMode = (typeof InstallMode)[keyof typeof InstallMode];

/** What a native module has to offer so that the app can run script patches. */
export interface HotUpdateModule {
  getCurrentVersionInfo(): Promise<RunningVersion>;
  /** Stores the archive. Fails, and keeps nothing, unless the archive matches `packageHash`. */
  downloadUpdate(patch: RemotePackage, reportProgress: boolean): Promise<void>;
  /** Applies a stored patch at the moment that the mode names; a restart that was pending is called off. */
  installUpdate(patch: RemotePackage, mode: InstallMode, minimumBackgroundTime: number): Promise<InstallOutcome>;
  /** This start has succeeded, so the running patch need not be rolled back. */
  notifyApplicationReady(): Promise<void>;
  addListener(event: "HotUpdateDownloadProgress", listener: (progress: PatchProgress) => void): { remove(): void };
}
