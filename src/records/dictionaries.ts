export interface DataTypeRecord {
  type: number;
  name: string;
  english_name?: string;
  unit?: string;
  min_range?: number;
  max_range?: number;
}

export interface DeviceTypeRecord {
  device_type: number;
  device_name: string;
}

export interface RegionRecord {
  region_id: string;
  region_name: string;
}

export interface UnitRecord {
  id: string;
  name: string;
}
