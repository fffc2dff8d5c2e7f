import { clamp, numberOf, rowsOf, Utils } from "@/common";
import type { ProductionRecord } from "@/records";

const MU_IN: Partial<Record<string, number>> = { 亩: 1, 公顷: 15 };

/** Drops what binary fractions add to a sum, as in 0.1 + 0.2. */
const exact = (value: number) => Utils.fixNumber(value, 8);

export const amountOf = (value: unknown) => exact(numberOf(value) ?? 0);

export const sumOf = (values: number[]) => exact(values.reduce((sum, value) => sum + value, 0));

/** Whole percents, rounded down; 0 where there is no whole. */
export const percentOf = (part: number, whole: number) => (whole > 0 ? Math.floor(exact((part / whole) * 100)) : 0);

/** In mu. Parcels in other units than mu and hectares add nothing. */
export const plantedArea = ({ land_list }: ProductionRecord) =>
  sumOf(rowsOf(land_list).map(({ area, area_unit_name = "" }) => amountOf(area) * (MU_IN[area_unit_name] ?? 0)));

export function progressOf({ growth_days, distance_harvest_days }: ProductionRecord) {
  const days = amountOf(growth_days);
  const total = days + amountOf(distance_harvest_days);
  return { days, total, percent: clamp(percentOf(days, total), 0, 100) };
}
