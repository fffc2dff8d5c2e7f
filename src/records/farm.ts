import type { DeviceRecord } from "./device";

export interface FarmRecord {
  id: string;
  farm_name: string;
  address?: string | null;
  /** Longitude, WGS-84. */
  gpsx?: number | string | null;
  /** Latitude, WGS-84. */
  gpsy?: number | string | null;
  area?: number | null;
  unit_name?: string | null;
  /** One picture address, or a JSON text of a list of them. */
  image_url?: string | null;
  /** 1 own, 2 authorised. */
  owner?: number;
  /** 1 for the owner, else 0; given in place of `owner` where one farm is asked for. */
  is_owner?: number;
  /** 1 while the farm is public. */
  share?: number;
  audit_status?: number;
  praise_num?: number | null;
  principal?: string | null;
  principal_phone?: string | null;
  /** The temperature stands at 0, the condition code at 2. */
  weather?: (string | number | null)[] | null;
}

export interface LandParcelRecord {
  land_parcel_id: string;
  land_parcel_name: string;
  area?: number | null;
  area_unit_id?: string | null;
  area_unit_name?: string | null;
  color?: string | null;
  open_status?: number;
  /** A JSON text of [latitude, longitude] pairs in GCJ-02; the ring is not closed. */
  coordinates?: string | null;
  /** How many warnings the land has at present. */
  warning_num?: number | null;
}

/** A device as the map of its farm shows it. */
export interface FarmDevicePointRecord
  extends Pick<DeviceRecord, "device_id" | "device_type" | "version" | "name" | "status">,
    Pick<FarmRecord, "gpsx" | "gpsy"> {}

/** A farm with all that stands on it. */
export interface FarmElementsRecord {
  farm?: FarmRecord | null;
  land_parcel?: LandParcelRecord[] | null;
  device?: FarmDevicePointRecord[] | null;
}

/** A farm as its own page and its audit form get it. */
export interface FarmBaseRecord extends FarmRecord {
  /** 1 while the user follows it. */
  is_collected?: number;
  is_liked?: number;
  like_num?: number | null;
  fans_num?: number | null;
  review_num?: number | null;
  principal_name?: string | null;
  farm_desc?: string | null;
  /** A JSON text of picture addresses, or the list itself. */
  certificate?: string | string[] | null;
  video_url?: string | null;
  unit_id?: string | null;
}

/** What a farm submits for its audit. */
export interface FarmAuditRecord
  extends Required<Pick<FarmRecord, "id" | "farm_name" | "address" | "gpsx" | "gpsy" | "unit_name">> {
  area: number | string;
  unit_id: string;
  /** Read back as `principal_name` and `principal_phone`. */
  farmer: string;
  farmer_phone: string;
  farm_desc: string;
  /** JSON texts of addresses; empty texts when there are none. */
  certificate: string;
  image_url: string;
  video_url: string | null;
}

/** The devices of one type on a farm. */
export interface FarmDeviceStatRecord {
  device_type: number;
  online_count: number;
  device_count: number;
}

/** One of the user's farms with its lands, by name. */
export interface FarmLandTreeRecord {
  farm?: Pick<FarmRecord, "id" | "farm_name"> | null;
  land_parcel?: { id: string; land_parcel_name: string }[] | null;
}
