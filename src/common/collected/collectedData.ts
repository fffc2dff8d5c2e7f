// Which of a device's collected values show, and how a value is written: decided here, for every screen.
import type { CollectDataRecord } from "@/records";
import { PHOTO, SWITCH_STATUS, TIME, VIDEO } from "../constants/dataTypes";
import { getDataTypeInfo, getDataTypeName } from "../device/dictionaries";
import { fixNumber, isEmpty } from "../utils/values";

type Collected = CollectDataRecord | null | undefined;

/** One value, ready to be shown. */
export interface CollectedValue {
  type: number;
  name: string;
  /** The value alone: "23.5", "开", "无". */
  text: string;
  /** Empty where the text takes none. */
  unit: string;
  textWithUnit: string;
}

const NO_VALUES: readonly number[] = [TIME, PHOTO, VIDEO];

/** Whether a key of collected data holds a value: time, photo, video and the key "-1" do not. */
export const isValueType = (type: number | string): boolean => /^\d+$/.test(`${type}`) && !NO_VALUES.includes(+type);

/** Drops what binary arithmetic adds to a number, as in 0.30000000000000004, and no digit that a sensor measured. */
const withoutNoise = (value: unknown) => (typeof value === "number" ? Number(value.toPrecision(15)) : value);

/** Writes one value: a number as measured unless `decimals` is given, a switch as "开" or "关", nothing as "无". */
export function collectedValue(dataType: number | string, value: unknown, decimals?: number): CollectedValue {
  const type = Number(dataType);
  const name = getDataTypeName(type);
  const written = (text: string, unit = "") => ({ type, name, text, unit, textWithUnit: text + unit });

  if (type === SWITCH_STATUS) return written(Number(value) === 1 ? "开" : "关");
  if (isEmpty(value) || typeof value === "object") return written("无");
  return written(
    String(decimals === undefined ? withoutNoise(value) : fixNumber(value, decimals)),
    getDataTypeInfo(type).unit ?? "",
  );
}

/** The values of a record that show, by ascending data type. */
export function collectedValues(record: Collected, decimals?: number): CollectedValue[] {
  if (typeof record !== "object" || record === null) return [];
  // Whole-number keys are listed in ascending order by the language itself.
  return Object.entries(record)
    .filter(([type]) => isValueType(type))
    .map(([type, value]) => collectedValue(type, value, decimals));
}

/** When a record was collected, if it says so. */
export function collectedAt(record: Collected): Date | undefined {
  const seconds = Number(record?.[TIME]);
  return seconds > 0 ? new Date(seconds * 1000) : undefined;
}

/** The address of a record's photo, if it has one. */
export function collectedPhoto(record: Collected): string | undefined {
  const address = record?.[PHOTO];
  return typeof address === "string" && address !== "" ? address : undefined;
}
