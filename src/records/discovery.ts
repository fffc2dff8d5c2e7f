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

/** A farm or a device found by the map's search, in WGS-84. */
export interface SearchPickRecord {
  farm_id?: string;
  device_id?: string;
  device_type?: number;
  version?: number;
  status?: string;
  gps_x: number;
  gps_y: number;
}
