import { type Query, request } from "../request";

/** The farms that the user owns or may see; all of them without a filter. */
export const fetchFarms = (filter?: Query) => request("getRelativeFarms", { query: filter });

/** A farm's base record, which says `is_owner` and `principal_name` where lists say `owner` and `principal`. */
export const fetchFarm = (farmID: string) => request("getFarmBaseInfo", { path: [farmID] });
