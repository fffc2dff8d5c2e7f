import type { PictureKey } from "@/assets";

// The `device_type` of a device.

/** Field monitor with a camera. */
export const KV1 = 1;
/** Monitor with a camera. */
export const RX1 = 2;
/** Soil device. */
export const SOILD = 3;
export const GATEWAY = 4;
export const BATTERY_NODE = 5;
export const POWERED_NODE = 6;
/** The collecting function of a node. */
export const COLLECTION_SENSOR = 7;
/** The controlling function of a node. */
export const CONTROL_SENSOR = 8;
/** Second generation of `KV1`. */
export const KV2 = 9;
/** Device with a camera. */
export const PW1 = 10;
/** Camera unit with sensors. */
export const Z1 = 11;
export const TV = 12;
/** Insect trap. */
export const SNARE4 = 13;
/** Weather station. */
export const VESK = 14;
/** Controller with switched outputs. */
export const CONTROLLER = 15;

/** By device type, one picture for each version; the first serves every version without one of its own. */
export const DEVICE_ICON: Record<number, readonly PictureKey[]> = {
  [KV1]: ["DeviceTypeKV1"],
  [RX1]: ["DeviceTypeRX1"],
  [GATEWAY]: ["DeviceTypeGateway", "DeviceTypeGateway"],
  [BATTERY_NODE]: ["DeviceTypeNode"],
  [POWERED_NODE]: ["DeviceTypeNode"],
  [KV2]: ["DeviceTypeKV2"],
  [PW1]: ["DeviceTypePW1"],
  [Z1]: ["DeviceTypeZ1"],
  [TV]: ["DeviceTypeToVin"],
  [SNARE4]: ["DeviceTypeSnare4"],
  [VESK]: ["DeviceTypeVesk"],
  [CONTROLLER]: ["DeviceTypeC"],
};

/** The colour of a device type that has none of its own. */
export const DEFAULT_DEVICE_THEME = "#8F82BC";

/** By device type, one colour for each version, read like `DEVICE_ICON`. */
export const DEVICE_THEME: Record<number, readonly string[]> = {
  [KV1]: [DEFAULT_DEVICE_THEME],
  [RX1]: ["#2EAFE6"],
  [GATEWAY]: ["#92C41D", "#FFCD60"],
  [BATTERY_NODE]: ["#4CC0A8"],
  [POWERED_NODE]: ["#4CC0A8"],
  [KV2]: ["#47ACBB"],
  [PW1]: ["#6932B7"],
  [Z1]: ["#D9E424"],
  [TV]: ["#717A9A"],
  [SNARE4]: ["#456a91"],
  [VESK]: ["#8492AB"],
  [CONTROLLER]: ["#4D5C76"],
};

/** By battery level, 0 to 10. */
export const BATTERY_ICONS: readonly PictureKey[] = [
  "Battery0",
  "Battery10",
  "Battery20",
  "Battery30",
  "Battery40",
  "Battery50",
  "Battery60",
  "Battery70",
  "Battery80",
  "Battery90",
  "Battery100",
];

/** By signal level, 0 to 4. */
export const SIGNAL_ICONS: readonly PictureKey[] = ["Signal0", "Signal1", "Signal2", "Signal3", "Signal4"];

/** By a device's `recharge_status`. */
export const RECHARGE_STATUS: readonly string[] = ["充电中", "充电完成", "充电异常", "未充电"];

/** The state of a controlled output. */
export const SWITCH_STATUS_CODE = { CLOSE: 0, OPEN: 1, OPENING: 2, CLOSING: 3 } as const;

// The `open_range` of a shared device: how much of its history others may see.
export const SHARE_ALL = 0;
export const SHARE_ONE_DAY = 1;
export const SHARE_ONE_WEEK = 2;
export const SHARE_ONE_MONTH = 3;
