import type { DeviceRecord } from "./device";
import type { FarmRecord, LandParcelRecord } from "./farm";

/** What the map shows. */
export interface DiscoveryFilterRecord {
  selAll: boolean;
  selFarm: boolean;
  /** null no devices chosen, -1 all devices, else one device type. */
  selDeviceType: number | null;
  selRegion: { regionID: string | null; regionName: string; address: string };
  /** -1 all, 1 own, 2 authorised. */
  selOwner: number;
}

/** A farm or a device found by the map's search. */
export type SearchPickRecord = FarmPointRecord | DevicePointRecord;

/** Longitude and latitude in WGS-84; region queries give them as texts. */
interface Placed {
  gps_x?: number | string | null;
  gps_y?: number | string | null;
}

/** A farm as the queries of the map give it. */
export interface FarmPointRecord extends Placed, Partial<Pick<FarmRecord, "farm_name" | "owner">> {
  farm_id: string;
}

/** A device as the queries of the map give it. */
export interface DevicePointRecord
  extends Placed,
    Pick<DeviceRecord, "device_id" | "device_type" | "version" | "status" | "name" | "owner"> {}

/** What the map's card tells of a farm, and the lands that it draws. */
export interface FarmWithLandsRecord {
  farm?: (FarmRecord & { farmer?: string | null; praise_num?: number | null }) | null;
  land_parcel?: LandParcelRecord[] | null;
}

/** A device as the search by name gives it, with its position in WGS-84. */
export interface FoundDeviceRecord extends DeviceRecord {
  location_latitude?: number | string | null;
  location_longitude?: number | string | null;
}
