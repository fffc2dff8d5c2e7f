import { Constants } from "@/common";

const { KV1, RX1, GATEWAY, BATTERY_NODE, POWERED_NODE, PW1, Z1, VESK } = Constants;

export type BlockName = "latest" | "info" | "comments" | "nodes" | "sensors" | "videos" | "entries" | "sharing";
export type DataEntry = "statistics" | "history" | "temperatureSum";

/** What the page of a device shows. */
export interface Contents {
  background: "product" | "photo" | "panorama";
  /** From top to bottom. */
  blocks: readonly BlockName[];
  /** The buttons of the block "entries". */
  entries: readonly DataEntry[];
  shareMenu: boolean;
}

const USUAL: Contents = {
  background: "product",
  blocks: ["latest", "info", "comments", "entries", "sharing"],
  entries: ["statistics", "history"],
  shareMenu: true,
};

const MONITOR_WITH_CAMERA: Partial<Contents> = {
  blocks: ["latest", "info", "comments", "videos", "entries", "sharing"],
  entries: ["statistics", "history", "temperatureSum"],
};

const BY_TYPE: Record<number, Partial<Contents>> = {
  [KV1]: { ...MONITOR_WITH_CAMERA, background: "photo" },
  [RX1]: { ...MONITOR_WITH_CAMERA, background: "panorama" },
  [PW1]: { background: "photo", blocks: ["info", "comments", "videos", "entries", "sharing"], entries: ["history"] },
  [GATEWAY]: { blocks: ["info", "nodes", "sharing"], shareMenu: false },
  [BATTERY_NODE]: { blocks: ["info", "sensors"] },
  [POWERED_NODE]: { blocks: ["info", "sensors"] },
  [Z1]: { blocks: ["info", "sensors", "sharing"] },
  [VESK]: { blocks: ["info", "comments", "sensors", "sharing"] },
};

export const contentsOf = (deviceType: number): Contents => ({ ...USUAL, ...BY_TYPE[deviceType] });
