/** What names a device everywhere. */
export interface DeviceRef {
  device_id: string;
  device_type: number;
}

/** A device as lists give it. */
export interface DeviceRecord extends DeviceRef {
  /** 2 for the newer gateway and powered node. */
  version?: number;
  name?: string | null;
  /** "online", "offline" or "unused"; the server may know more. */
  status?: string;
  /** 0 followed or shared, 1 own, 2 authorised. */
  owner?: number;
}

/** The values collected at one moment, by data type. */
export type CollectDataRecord = Record<string, string | number | null | undefined>;
