import type { FarmRecord } from "@/records";
import { dispatchAndSave, updateDefaultFarm } from "@/store";
import { emit, useAppEvent } from "../events";
import { isCurrentFarm } from "./currentFarm";

/** Passes on what the server has accepted for a farm: to its open screens and, for the current farm, to the store. */
export async function announceFarmChange(farmID: string, patch: Partial<FarmRecord>): Promise<void> {
  emit("farmChanged", { farmID, patch });
  if (isCurrentFarm(farmID)) await dispatchAndSave(updateDefaultFarm(patch));
}

/** Hears of the changes to one farm, also of those made on a screen above. */
export function useFarmChanges(farmID: string | undefined, onChange: (patch: Partial<FarmRecord>) => void): void {
  useAppEvent("farmChanged", (change) => String(change.farmID) === String(farmID) && onChange(change.patch));
}
