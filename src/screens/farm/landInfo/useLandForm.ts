import { useState } from "react";
import { type ParamsOf, useLoad } from "@/common";
import { useAreaUnits } from "../useAreaUnits";
import { areaIn, type LandForm, withMeasuredArea } from "./landForm";
import { fetchLand } from "./requests";

export const NEW_LAND_COLOR = "#92C41D";

/** A land as the form shows it: the user's changes lie over what is loaded, so that no late answer undoes them. */
export function useLandForm({ mode, landInfo }: ParamsOf<"LandInfoEdit">) {
  const isNew = mode === "add";
  const { land_parcel_id, farm_id, farm_name } = landInfo;
  const newest = useLoad(() => fetchLand(land_parcel_id), { enabled: !isNew, cover: true });
  const { units, chooseUnit } = useAreaUnits((unit) => change(areaIn(land, unit)), !isNew);
  const [changes, setChanges] = useState<Partial<LandForm>>({});

  const given: LandForm = { color: NEW_LAND_COLOR, ...landInfo };
  // An answer without the ids must not make the save miss its land or its farm.
  const stored = newest.data ? { farm_id, farm_name, ...newest.data, land_parcel_id } : given;
  const start = isNew && units[0] ? withMeasuredArea(given, units[0]) : stored;

  const land: LandForm = { ...start, ...changes };
  const change = (fields: Partial<LandForm>) => setChanges((before) => ({ ...before, ...fields }));
  return { land, change, chooseUnit };
}
