import { Constants } from "@/common";
import type { MapFilter } from "@/components/map";
import type { DeviceTypeRecord, DiscoveryFilterRecord } from "@/records";

/** As `selDeviceType` every device, as `selOwner` every right. */
export const ALL = -1;

export const DEFAULT_FILTER: DiscoveryFilterRecord = {
  selAll: true,
  selFarm: false,
  selDeviceType: null,
  selRegion: { regionID: null, regionName: "全部区域", address: "" },
  selOwner: ALL,
};

export const ALL_DEVICES = { type: ALL, name: "全部设备" };

/** False when the device panel was confirmed with nothing marked; the map then goes on showing what it showed. */
export const hasKind = ({ selAll, selFarm, selDeviceType }: DiscoveryFilterRecord) =>
  selAll || selFarm || selDeviceType !== null;

function kindRule({ selAll, selFarm, selDeviceType }: DiscoveryFilterRecord) {
  if (selAll) return undefined;
  if (selFarm) return ["==", ["get", "iconType"], "farm"];
  return selDeviceType === ALL ? ["!=", ["get", "iconType"], "farm"] : ["==", ["get", "iconType"], selDeviceType];
}

/** What a point must meet to be drawn; nothing when all are. */
export function predicateOf(filter: DiscoveryFilterRecord): MapFilter {
  const ownerRule = filter.selOwner === ALL ? undefined : ["==", ["get", "owner"], filter.selOwner];
  const rules = [kindRule(filter), ownerRule].filter(Boolean);
  return rules.length > 0 ? (["all", ...rules] as MapFilter) : undefined;
}

/** The device types to choose from, after "全部设备" and in the order of their names' character codes. */
export function deviceTypeOptions(dictionary: Record<string, DeviceTypeRecord>) {
  const types = Object.entries(dictionary)
    .map(([key, { device_name }]) => ({ type: Number.parseInt(key, 10), name: device_name }))
    .filter(({ type }) => type !== Constants.SOILD)
    .sort((one, other) => Number(one.name > other.name) - Number(one.name < other.name));
  return [ALL_DEVICES, ...types];
}
