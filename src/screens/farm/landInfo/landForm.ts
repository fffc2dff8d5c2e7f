import { areaOf, parseOutline, Utils, Validations } from "@/common";
import type { LandParcelRecord, UnitRecord } from "@/records";

/** A land while it is being edited. */
export interface LandForm extends Partial<Omit<LandParcelRecord, "area">> {
  /** What was typed, or a computed number. */
  area?: string | number | null;
  /** Some answers give the land's id under this name. */
  id?: string;
  farm_id: string;
  farm_name?: string;
}

const SQUARE_METRE = "平方米";

/** The factors from one unit to another. */
const AREA_SCALES: Record<string, Record<string, number>> = {
  平方米: { 亩: 0.0015, 公顷: 0.0001 },
  亩: { 平方米: 666.6666667, 公顷: 1 / 15 },
  公顷: { 平方米: 10000, 亩: 15 },
};

const getAreaScale = (from: string | null | undefined, to: string) => AREA_SCALES[from ?? ""]?.[to] ?? 1;

/** Drops the noise of binary fractions (1.8517500000000002) and of the 亩's rounded factor (8000.0000004). */
function withoutNoise(area: number) {
  const short = Number(area.toPrecision(8));
  return Math.abs(area - short) < Math.abs(area) * 1e-10 ? short : Number(area.toPrecision(15));
}

/** A land's area, converted to another unit. A text that is no number stays, for the user to correct. */
export function areaIn(land: LandForm, { id, name }: UnitRecord) {
  const converted = Number(land.area ?? 0) * getAreaScale(land.area_unit_name, name);
  const area = Number.isFinite(converted) ? withoutNoise(converted) : land.area;
  return { area, area_unit_id: id, area_unit_name: name };
}

/** A new land with the area of its outline. */
export function withMeasuredArea(land: LandForm, unit: UnitRecord): LandForm {
  const area = Utils.fixNumber(areaOf(parseOutline(land.coordinates)), 1);
  return { ...land, ...areaIn({ ...land, area, area_unit_name: SQUARE_METRE }, unit) };
}

/** The first thing that keeps the land from being saved. */
export function complaintAbout({ land_parcel_name, area_unit_name, area }: LandForm): string | undefined {
  if (!land_parcel_name?.trim()) return "地块名称不能空";
  if (!area_unit_name) return "请选择面积单位";
  if (!area) return "请设置地块面积";
  if (!Validations.amount(area)) return "请输入正确的面积";
}

/** What the server is sent for a new or a changed land. */
export function bodyOf(land: LandForm) {
  const { area, area_unit_id, area_unit_name, coordinates, farm_id, farm_name, open_status, color } = land;
  const fields = { area, area_unit_id, area_unit_name, coordinates, farm_id, farm_name, open_status, color };
  return { ...fields, land_parcel_name: land.land_parcel_name ?? "", id: land.land_parcel_id ?? land.id ?? "" };
}
