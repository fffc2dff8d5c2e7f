export interface GrowthAnalysisRecord {
  id: string;
  name: string;
}

/** A curing barn. Lists call its id `room_id`, the detail calls it `id`. */
export interface BarnRecord {
  id?: string;
  room_id?: string;
  room_name: string;
}

export interface BarnDeviceRef {
  device_id: string;
  device_type: number;
  device_name: string;
}
