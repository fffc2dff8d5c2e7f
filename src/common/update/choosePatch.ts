import type { PatchEntry, RemotePackage, RunningVersion, UpdateRecordEntry } from "@/records";
import { rowsOf } from "../utils/values";

/** The content of "updateMap.json": the patches of each app version. */
export type PatchMap = Record<string, PatchEntry[]>;

/** The newest patch for the running app, if it has not got it: whole, or as the difference to the installed one. */
export function choosePatch(
  map: PatchMap,
  records: UpdateRecordEntry[],
  running: RunningVersion,
): RemotePackage | undefined {
  const entry = rowsOf(map[running.appVersion]).at(-1);
  if (!entry) return undefined;

  const { appVersion, patchCode, packageHash, baseUrl, label } = entry;
  const installed = Number(running.appPatch) || 0;
  if (installed && !(patchCode > installed)) return undefined;

  const archive = installed ? `patch${installed}-patch${patchCode}.zip` : `patch${patchCode}.zip`;
  const record = rowsOf(records)
    .filter((other) => other.label === label)
    .at(-1);
  return {
    appVersion,
    patchCode,
    packageHash,
    downloadUrl: `${baseUrl}/${archive}`,
    description: record?.description ?? "",
    mandatory: Boolean(record?.mandatory),
    silent: Boolean(record?.silent),
  };
}
