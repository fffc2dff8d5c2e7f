// What the device cards and rows have in common.

import { MapMarkerIcons } from "@/assets";
import { TV, VESK } from "@/common/constants/devices";
import { getDeviceTypeName } from "@/common/device/dictionaries";
import { getDeviceIcon, getDeviceIcon2, getDeviceTheme } from "@/common/device/looks";
import { isSilent } from "@/common/device/texts";
import type { DeviceRecord } from "@/records";
import { Picture } from "../base/Picture";

export interface DeviceCardProps {
  info: DeviceRecord;
  onPress?: () => unknown;
}

const OFFLINE_GREY = "#C0C0C0";

export const colorOf = (device: DeviceRecord) =>
  isSilent(device.status) ? OFFLINE_GREY : getDeviceTheme(device.device_type, device.version);

/** What a device is called everywhere: by its own name or, without one, by its type. */
export const nameOf = (device: Pick<DeviceRecord, "name" | "device_type">) =>
  device.name || getDeviceTypeName(device.device_type);

/** These report neither signal nor battery: their cards show the address instead. */
export const showsAddress = ({ device_type }: DeviceRecord) => device_type === TV || device_type === VESK;

/** The device type's symbol in white. */
export function DeviceSymbol({ info }: { info: DeviceRecord }) {
  const name = getDeviceIcon(info.device_type, info.version);
  return name && <Picture name={name} size={44} tint="onColor" />;
}

/** The round picture that a device type has on the map; grey when it is not online. */
export function DeviceBadge({ type, version, online }: { type: number; version?: number; online: boolean }) {
  return <Picture source={MapMarkerIcons[getDeviceIcon2(type, version, online)]} size={48} />;
}
