import { rowsOf, Utils } from "@/common";
import type { WarnTemplateRecord, WarnTimeSetting } from "@/records";

/**
 * A rule as its editor holds it: a new one has no id yet.
 * It shares its parts with the opener's rule or template, so a change replaces a part and never writes into one.
 */
export type Draft<Rule> = Omit<Rule, "id"> & { id?: string };

/** 1 watches the latest values, 2 compares them with the surroundings, 3 with the device's own average. */
export type WarnType = 1 | 2 | 3;

export type Hours = readonly [start: number, end: number];

export const EVERY_DAY = { effect_start_day: 0, effect_end_day: 0 };

/** The daily hours of a rule; 6 to 18 where it names none. */
export function hoursOf(setting?: WarnTimeSetting | null): Hours {
  const { effect_start_hour, effect_end_hour } = setting?.effect_hour_setting ?? {};
  return [effect_start_hour ?? 6, effect_end_hour ?? 18];
}

/** Sets the hours; without new ones it writes out those that the editor shows, so that they are what is saved. */
export const withHours = (setting?: WarnTimeSetting | null, [start, end] = hoursOf(setting)): WarnTimeSetting => ({
  ...setting,
  effect_hour_setting: { ...setting?.effect_hour_setting, effect_end_hour: end, effect_start_hour: start },
});

/** A stored rule as its editor holds it. */
export const ruleFormOf = <Rule extends { time_setting?: WarnTimeSetting | null }>(stored: Rule) => ({
  ...stored,
  time_setting: withHours(stored.time_setting),
});

/** The data types that a template watches and nobody provides, each named once; empty when it fits. */
export function missingTypeNames({ value_setting }: WarnTemplateRecord, provided: readonly number[]): string {
  const missing = rowsOf(value_setting)
    .flatMap((threshold) => rowsOf(threshold.data_type_defined_list))
    .filter(({ data_type }) => !provided.includes(Number(data_type)))
    .map(({ data_type, name }) => name || Utils.getDataTypeInfo(data_type).name || String(data_type));
  return [...new Set(missing)].join("、");
}

export const replacedAt = <Item>(list: readonly Item[], index: number, item: Item) =>
  list.map((other, place) => (place === index ? item : other));

export const withoutAt = <Item>(list: readonly Item[], index: number) => list.filter((_, place) => place !== index);
