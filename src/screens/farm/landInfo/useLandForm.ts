import { formOfAnswer, type ParamsOf, useRecordForm } from "@/common";
import type { LandParcelRecord } from "@/records";
import { useAreaUnits } from "../useAreaUnits";
import { areaIn, type LandForm, withMeasuredArea } from "./landForm";
import { fetchLand } from "./requests";

export const NEW_LAND_COLOR = "#92C41D";

/** A land as its form shows it. */
export function useLandForm({ mode, landInfo }: ParamsOf<"LandInfoEdit">) {
  const isNew = mode === "add";
  const { land_parcel_id, farm_id, farm_name } = landInfo;
  const { units, chooseUnit } = useAreaUnits((unit) => change(areaIn(land, unit)), !isNew);
  const given: LandForm = { color: NEW_LAND_COLOR, ...landInfo };
  const start = isNew && units[0] ? withMeasuredArea(given, units[0]) : given;

  // An answer without the ids must not make the save miss its land or its farm.
  const withIds = (stored: LandParcelRecord): LandForm => ({ farm_id, farm_name, ...stored, land_parcel_id });
  const fetchNewest = () => formOfAnswer(fetchLand(land_parcel_id), withIds);
  const { form: land, change, settle } = useRecordForm(start, isNew ? undefined : fetchNewest);

  const changeArea = (area: string) => {
    const { area_unit_id, area_unit_name } = land;
    // The number belongs to the unit in which it was typed, whatever another phone has chosen since.
    change(isNew ? { area } : { area, area_unit_id, area_unit_name });
  };
  return { land, change, changeArea, chooseUnit, settle };
}
