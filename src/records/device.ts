/** What names a device everywhere. */
export interface DeviceRef {
  device_id: string;
  device_type: number;
}

/** A device as lists give it. */
export interface DeviceRecord extends DeviceRef, AddressParts {
  /** 2 for the newer gateway and powered node. */
  version?: number;
  name?: string | null;
  /** "online", "offline" or "unused"; the server may know more. */
  status?: string;
  /** 0 followed or shared, 1 own, 2 authorised. */
  owner?: number;
  /** A percentage or volts, by device type. */
  battery_level?: number | string | null;
  rssi?: number | string | null;
  service_operator?: string | null;
  network?: string | null;
  /** A controller's own climate. */
  temp?: number | string | null;
  hum?: number | string | null;
  /** Epoch seconds. */
  config_update_time?: number | null;
  /** One record, a list of sensors, or a gateway's nodes by their type. */
  latest_collection_data?: unknown;
}

/** Where a device stands, by administrative level. */
export interface AddressParts {
  province_name?: string | null;
  city_name?: string | null;
  county_name?: string | null;
  town_name?: string | null;
}

/** A device's name and place. The position is WGS-84, in numbers or texts. */
export interface DeviceBriefRecord extends DeviceRecord {
  /** The newest photo. */
  image_path?: string | null;
  /** Epoch seconds. */
  collect_time?: number | null;
  location_latitude?: number | string | null;
  location_longitude?: number | string | null;
}

/** The viewer's relation to a device; the flags are 0 or 1. */
export interface DeviceCommonStateRecord {
  /** 0 a visitor, 1 own, 2 authorised. */
  owner?: number | null;
  is_notice?: number | null;
  notice_user_count?: number | null;
  has_praise?: number | null;
  praise_count?: number | null;
  message_count?: number | null;
  /** Whether the device is public, and how far back visitors see its data. */
  open_status?: number | null;
  open_range?: number | null;
}

/** The values collected at one moment, by data type. */
export type CollectDataRecord = Record<string, string | number | null | undefined>;

/** The full description of one device. */
export interface DeviceBasePropertyRecord extends DeviceBriefRecord {
  /** 0 not configured, 1 configured, 2 in effect, 3 failed. */
  config_status?: number | null;
  /** An index of `RECHARGE_STATUS`. */
  recharge_status?: number | null;
  /** Of the solar panel, in volts. */
  photovoltaic_voltage?: number | string | null;
  /** In °C. */
  main_board_temp?: number | string | null;
  software_version?: string | null;
  model_id?: string | null;
  sn?: string | null;
  /** Only a node has one. */
  gateway_id?: string | null;
  qrcode_path?: string | null;
  /** The JSON text of the addresses of the photos of its place. */
  environment_location_image?: string | null;
  /** 0 shipped, 1 under test, 2 faulty. */
  platform_status?: number | null;
  /** The day of shipping, in epoch seconds or milliseconds; null under test. */
  start_qa_time?: number | string | null;
  /** The warranty in years; null under test. */
  qa_time_period?: number | string | null;
}

/** One entry of a device's log. */
export interface DeviceLogRecord {
  id: string | number;
  message?: string | null;
  /** Epoch seconds. */
  collect_time?: number | null;
}

/** The verdicts of a health check: a code for each examined item, in the server's order. */
export type DeviceHealthRecord = Record<string, number | null>;

/** Whose collected data is meant: a device, or one sensor of a node. */
export interface CollectTarget {
  device_type: number;
  device_id?: string;
  node_id?: string;
  gate_id?: string;
  sensor_version?: string;
  device_name?: string;
}

/** What the device picker hands back; empty when nothing was chosen. */
export interface DevicePickRecord {
  device?: DeviceRecord;
  groupIndex?: number;
}

/** A device's label, with what the server knows of the device. */
export interface ScannedDeviceRecord
  extends DeviceRecord,
    Pick<DeviceBasePropertyRecord, "sn" | "model_id" | "software_version"> {
  hardware_version?: string | null;
  /** The name that the user has confirmed. */
  device_name?: string;
  /** The gateway of a node. */
  parent_device_id?: string;
  /** Here `gps_x` is the latitude and `gps_y` the longitude. */
  gps_x?: number;
  gps_y?: number;
}

/** The user's devices of one type and, where the server splits them, of one version. */
export interface DeviceTypeGroupRecord {
  group_name?: string | null;
  device_type: number;
  version?: number;
  total_count?: number | null;
  online_count?: number | null;
  id_list?: string[] | null;
}
