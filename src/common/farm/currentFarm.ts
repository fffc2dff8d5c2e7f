import type { FarmRecord, ResultRecord } from "@/records";
import { dispatchAndSave, setDefaultFarm, store, updateDefaultFarm } from "@/store";
import { fetchFarm, fetchFarms } from "../api/farms";
import { LatestRequest } from "../loading/LatestRequest";
import { read } from "../request/read";
import { isOutOfReach } from "../request/result";
import { rowsOf } from "../utils/values";

/** What may change about a farm while it is the current one. */
const CHANGING = ["farm_name", "image_url", "address", "share", "audit_status"] as const;

/** Whether this is the farm that the home tab shows. */
export function isCurrentFarm(farmID: string): boolean {
  // The server sends the same id as a number in one list and as text in another.
  return String(store.getState().defaultFarm.id) === String(farmID);
}

/** The farm to start with: the first that the user owns, else the first that they may see. */
export function defaultFarmOf(list: FarmRecord[] | undefined): FarmRecord | undefined {
  const farms = rowsOf(list);
  return farms.find((farm) => farm.owner === 1) ?? farms[0];
}

/** Asks for the farm to start with. A failure is toasted, and the home tab then asks again. */
export async function pickDefaultFarm(): Promise<FarmRecord | undefined> {
  const farms = await read(fetchFarms(), { cover: false });
  return farms ? defaultFarmOf(farms.data) : undefined;
}

/** The user's farms, if a farm is surely no longer among them: it was deleted, or its owner has withdrawn it. */
async function farmsWithout(id: string): Promise<FarmRecord[] | undefined> {
  const { code, data } = await fetchFarms();
  const isGone =
    code === 200 && Array.isArray(data) && data.every((farm) => farm?.id && String(farm.id) !== String(id));
  return isGone ? data : undefined;
}

const newest = new LatestRequest(refreshCurrentFarm);

/**
 * Brings the stored record of the current farm up to date, without a word about failures. A farm that the user has lost
 * gives way to the next one. What was cut off is asked again.
 */
export function refreshCurrentFarm(): Promise<void> {
  return newest.send(askForCurrentFarm(), () => {});
}

async function askForCurrentFarm(): Promise<ResultRecord> {
  const asked = store.getState().defaultFarm;
  if (!asked.id) return { code: 200 };
  const answer = await fetchFarm(asked.id);
  const { code, data } = answer;
  // A public farm is there for everybody, so its own record doesn't tell.
  const others = isOutOfReach(code) || data?.is_owner === 1 ? undefined : await farmsWithout(asked.id);
  // Whatever replaced the record meanwhile, another farm or a flip of the sharing switch, is newer than this answer.
  if (store.getState().defaultFarm !== asked) return answer;
  if (others) {
    await dispatchAndSave(setDefaultFarm(defaultFarmOf(others) ?? {}));
  } else if (code === 200 && data) {
    const changed = CHANGING.filter((field) => data[field] !== undefined && data[field] !== asked[field]);
    if (changed.length > 0)
      store.dispatch(updateDefaultFarm(Object.fromEntries(changed.map((field) => [field, data[field]]))));
  }
  return answer;
}
