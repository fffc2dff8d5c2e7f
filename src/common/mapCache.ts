// Where the map's points wait for the next start. They can grow to megabytes, so they stay out of the application state.
import { kv } from "@/platform/kv";
import { emit } from "./events";

/** The three JSON texts of the cache; an empty text stands for nothing. */
export interface MapCacheTexts {
  globalFeatureCollection: string;
  allDeivceMap: string;
  allFarmMap: string;
}

const OWNER_KEY = "mapCacheOwner";
const EMPTY: MapCacheTexts = { globalFeatureCollection: "", allDeivceMap: "", allFarmMap: "" };

let lastJob: Promise<unknown> = Promise.resolve();

/** One job at a time: no reader sees half a write, and an older write never lands on a newer one. */
function inTurn<T>(job: () => Promise<T>): Promise<T> {
  const result = lastJob.then(job);
  lastJob = result.catch(() => undefined);
  return result;
}

const put = (owner: string, texts: MapCacheTexts) => kv.setMany({ ...texts, [OWNER_KEY]: owner });

async function get(): Promise<MapCacheTexts> {
  const entries = Object.keys(EMPTY).map(async (key) => [key, (await kv.get(key)) ?? ""]);
  return Object.fromEntries(await Promise.all(entries));
}

/** The cache of this user. That of anybody else is emptied: it tells which farms and devices are theirs. */
export const readMapCache = (userID: string) =>
  inTurn(async () => {
    if ((await kv.get(OWNER_KEY)) === userID) return get();
    await put(userID, EMPTY);
    return EMPTY;
  });

/** Stores all three texts as this user's, or none of them. */
export const writeMapCache = (userID: string, texts: MapCacheTexts) => inTurn(() => put(userID, texts));

/** Empties the open map and the cache; false when the storage refused. */
export function clearMapCache(): Promise<boolean> {
  // First, or the map could write its points back in between.
  emit("reset_discovery_map");
  return inTurn(() => put("", EMPTY)).then(
    () => true,
    () => false,
  );
}
