import { fetchRelatedUsers, request, rowsOf } from "@/common";
import type { DeviceRef, WarnRuleRecord } from "@/records";
import type { WarnType } from "../rule";

export type ListedRule = WarnRuleRecord & { warnType: WarnType };

/** The `auth_type` of those who get a device's warnings. */
const WARNED = 3;

const INSTANT = {
  add: "addInstantDeviceWarn",
  alter: "alterInstantDeviceWarn",
  remove: "delInstantDeviceWarn",
} as const;
const COMPARATIVE = {
  add: "addDeviceForewarning",
  alter: "alterDeviceForewarning",
  remove: "delDeviceForewarning",
} as const;

const endpointsOf = (warnType: WarnType) => (warnType === 1 ? INSTANT : COMPARATIVE);

/** A device's instant rules, each marked with its kind. */
export async function fetchDeviceRules({ device_id, device_type }: DeviceRef) {
  const answer = await request("getDeviceForewarning", { path: [device_id, device_type] });
  const rules = rowsOf(answer.data?.instant_warning_config_list);
  return { ...answer, data: rules.map((rule): ListedRule => ({ ...rule, warnType: 1 })) };
}

export const addDeviceRule = (warnType: WarnType, body: object) => request(endpointsOf(warnType).add, { body });

export const alterDeviceRule = (warnType: WarnType, body: { id?: string }) =>
  request(endpointsOf(warnType).alter, { path: [body.id], body });

export const deleteDeviceRule = (warnType: WarnType, id: string) =>
  request(endpointsOf(warnType).remove, { path: [id] });

export const switchDeviceRule = ({ id, warnType }: ListedRule, on: boolean) =>
  warnType === 1
    ? request(on ? "enableInstantDeviceWarn" : "disableInstantDeviceWarn", { path: [id] })
    : request("updateDeviceForewarningEnable", { path: [id, Number(on)] });

export const countUnread = ({ device_id, device_type }: DeviceRef, warn_setting_id: string) =>
  request("getDeviceForewarningUnreadLogCount", { path: [device_id, device_type], query: { warn_setting_id } });

export const fetchOwnTemplates = (page_no: number) =>
  request("getWarnTemplateOfDevice", { query: { page_no, page_size: 30 } });

export const fetchWarnedUsers = (deviceID: string) => fetchRelatedUsers(deviceID, WARNED);
