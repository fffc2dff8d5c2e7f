import { type ParamsOf, type Query, request } from "@/common";

/** Two days such as "2021-03-07". */
export interface DayRange {
  start: string;
  end: string;
}

export type Planting = ParamsOf<"TobaccoModelAnalysis">;

const askModel =
  (endpoint: "getModelDataByDateRange" | "getModelStatData") =>
  ({ landID, life_cycle_id }: Planting, { start, end }: DayRange) =>
    request(endpoint, { path: [landID, life_cycle_id], query: { start_planting_time: start, end_planting_time: end } });

export const fetchModelValues = askModel("getModelDataByDateRange");
export const fetchModelDays = askModel("getModelStatData");

export const fetchLandDays = (landID: string, { start, end }: DayRange) =>
  request("getLandStatData", { path: [landID], query: { start_time: start, end_time: end } });

export const fetchLandPhotos = (landID: string, query: Query) => request("getLandPhotoList", { path: [landID], query });
