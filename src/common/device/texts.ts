import type { AddressParts } from "@/records";

const STATUS_TEXTS = new Map([
  ["online", "在线"],
  ["offline", "离线"],
  ["unused", "未启用"],
]);

/** The word for a device's `status`. */
export function deviceStatusText(status: string | null | undefined, otherwise = "未知"): string {
  return STATUS_TEXTS.get(status ?? "") ?? otherwise;
}

/** Whether a device is known to report nothing, so that its latest values are old. An unknown status is not. */
export const isSilent = (status: string | null | undefined) => status === "offline" || status === "unused";

/** Province, city, county and town in one text, without the missing ones. A municipality is named once. */
export function deviceAddress({ province_name, city_name, county_name, town_name }: AddressParts): string {
  return [province_name === city_name ? "" : province_name, city_name, county_name, town_name].join("");
}
