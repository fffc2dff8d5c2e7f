import type { RegionRecord } from "@/records";

/** A name that is blank or was garbled on its way into the server's table can't be offered. */
export function isUsableRegion(item: unknown): item is RegionRecord {
  const name = (item as Partial<RegionRecord> | null)?.region_name;
  return typeof name === "string" && name.trim() !== "" && !name.includes("?");
}

/** The id and the name of the deepest region of a path, and all its names joined. */
export function regionAnswer(path: readonly RegionRecord[]) {
  const deepest = path.at(-1);
  return [deepest?.region_id, deepest?.region_name ?? "", path.map((region) => region.region_name).join("")] as const;
}
