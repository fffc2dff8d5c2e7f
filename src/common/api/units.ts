import type { UnitRecord } from "@/records";
import { request } from "../request";

/** The units of one kind, such as `AREA_UNIT_TYPE`. */
export const fetchUnits = (unit_type: number) => request<UnitRecord[]>("GET", "getUnits", { query: { unit_type } });
