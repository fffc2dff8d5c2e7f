import { useEffect, useRef, useState } from "react";
import { Constants, fetchUnits, type ParamsOf, request, toast, Utils, useAppEvent, withLoading } from "@/common";
import type { LandParcelRecord, UnitRecord } from "@/records";
import { type LandForm, withMeasuredArea } from "./landForm";

export const NEW_LAND_COLOR = "#92C41D";

async function getAreaUnits(): Promise<UnitRecord[]> {
  const { code, msg, data } = await fetchUnits(Constants.AREA_UNIT_TYPE);
  if (code !== 200) toast(msg);
  return code === 200 ? Utils.rowsOf(data) : [];
}

async function getLand(id: string | undefined): Promise<LandParcelRecord | undefined> {
  const { code, msg, data } = await withLoading(
    request<{ land_parcel?: LandParcelRecord }>("GET", "getLandInfoByID", { path: [id] }),
  );
  if (code === 200 && data?.land_parcel) return data.land_parcel;
  toast((code !== 200 && msg) || "未找到该地块");
}

/** The form's own copy of a land: the server's newest record of an old one, or a new one with its measured area. */
export function useLandForm({ mode, landInfo }: ParamsOf<"LandInfoEdit">) {
  const [land, setLand] = useState<LandForm>({ color: NEW_LAND_COLOR, ...landInfo });
  const units = useRef<UnitRecord[]>([]);

  /** Asks the server only until it has given some. */
  const areaUnits = async () => {
    if (units.current.length === 0) units.current = await getAreaUnits();
    return units.current;
  };

  const measure = async () => {
    const [first] = await areaUnits();
    if (first) setLand((held) => withMeasuredArea(held, first));
  };
  useAppEvent("connectionRestored", () => mode === "add" && measure());

  const init = async () => {
    if (mode === "add") return measure();
    const { land_parcel_id, farm_id, farm_name } = landInfo;
    const newest = await getLand(land_parcel_id);
    // An answer without the ids must not make the save miss its land or its farm.
    if (newest) setLand({ farm_id, farm_name, ...newest, land_parcel_id });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once
  useEffect(() => void init(), []);

  return {
    land,
    setLand,
    change: (fields: Partial<LandForm>) => setLand((held) => ({ ...held, ...fields })),
    areaUnits,
  };
}
