import type { FarmRecord } from "@/records";
import { store, updateDefaultFarm } from "@/store";
import { fetchFarm, fetchFarms } from "../api/farms";
import { read } from "../request/read";
import { rowsOf } from "../utils/values";

/** What may change about a farm while it is the current one. */
const CHANGING = ["farm_name", "image_url", "address", "share", "audit_status"] as const;

/** Whether this is the farm that the home tab shows. */
export function isCurrentFarm(farmID: string): boolean {
  // The server sends the same id as a number in one list and as text in another.
  return String(store.getState().defaultFarm.id) === String(farmID);
}

/** The farm to start with: the first that the user owns, else the first that he may see. */
export function defaultFarmOf(list: FarmRecord[] | undefined): FarmRecord | undefined {
  const farms = rowsOf(list);
  return farms.find((farm) => farm.owner === 1) ?? farms[0];
}

/** Asks for the farm to start with. A failure is toasted, and the home tab then asks again. */
export async function pickDefaultFarm(): Promise<FarmRecord | undefined> {
  const farms = await read(fetchFarms(), { cover: false });
  return farms ? defaultFarmOf(farms.data) : undefined;
}

/** Brings the stored record of the current farm up to date, without a word about failures. */
export async function refreshCurrentFarm(): Promise<void> {
  const asked = store.getState().defaultFarm;
  if (!asked.id) return;
  const { code, data } = await fetchFarm(asked.id);
  // Whatever replaced the record meanwhile, another farm or a flip of the sharing switch, is newer than this answer.
  if (code !== 200 || !data || store.getState().defaultFarm !== asked) return;

  const changed = CHANGING.filter((field) => data[field] !== undefined && data[field] !== asked[field]);
  if (changed.length > 0)
    store.dispatch(updateDefaultFarm(Object.fromEntries(changed.map((field) => [field, data[field]]))));
}
