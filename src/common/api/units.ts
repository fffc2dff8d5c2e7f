import { request } from "../request";

/** The units of one kind, such as `AREA_UNIT_TYPE`. */
export const fetchUnits = (unit_type: number) => request("getUnits", { query: { unit_type } });
