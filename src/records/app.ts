/** The file that announces the newest native version. */
export interface UpdateManifestRecord {
  version: string;
  apkUrl?: string;
  description?: string;
}
