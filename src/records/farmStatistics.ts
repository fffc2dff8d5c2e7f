// What the home tab's statistics cards and the screens behind them are told. A missing count is 0.

export interface LandStatRecord {
  land_amount?: number | null;
  in_production_land?: number | null;
}

/** A land with the production plan that uses it; an idle one has only its id and name. */
export interface LandProductionRecord {
  land_id: string;
  land_parcel_name: string;
  production_name?: string | null;
  brand_name?: string | null;
  /** In epoch milliseconds. */
  planting_time?: number | null;
  harvest_time?: number | null;
}

export interface CropClassCountRecord {
  crop_main_classify_name?: string | null;
  crop_amount?: number | null;
}

export interface InputsClassCountRecord {
  classify_name?: string | null;
  inputs_amount?: number | null;
}

export interface EmployeeCountRecord {
  men?: number | null;
  women?: number | null;
}

/** A city from which the farm's trace pages were visited. */
export interface HotRegionRecord {
  city_name?: string | null;
  visit_amount?: number | null;
}

/** One day with one of the three counts: views of trace pages, visits to the farm, or its shares. */
export interface DailyCountRecord {
  /** YYYY-MM-DD */
  date: string;
  visit_amount?: number | null;
  visit_num?: number | null;
  share_num?: number | null;
}
