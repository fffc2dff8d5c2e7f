import { numberOf } from "@/common";
import type { WarningPushRecord } from "@/records";

/** Which limit a value has reached, the lower one first; empty when it has reached none. A limit of 0 is a limit. */
export function describePush(push: WarningPushRecord, unit: string): string {
  const { current_value, setting_min_value, setting_max_value } = push;
  const name = push.type_name ?? "";
  // Where there is no number, no comparison holds.
  const numberIn = (field: unknown) => numberOf(field) ?? Number.NaN;
  const value = numberIn(current_value);
  const measured = `测量${name}: ${current_value}${unit}`;

  if (value <= numberIn(setting_min_value)) return `${measured}，低于最低安全${name}${setting_min_value}${unit}`;
  if (value >= numberIn(setting_max_value)) return `${measured}，超出最高安全${name}${setting_max_value}${unit}`;
  return "";
}
