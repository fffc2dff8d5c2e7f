import type { CollectDataRecord, DeviceRef } from "./device";

export interface GrowthStageRecord {
  name: string;
  color: string;
  /** The stage's length in whole days. */
  day_range: number;
}

/** A device as growth reports and barns hold it. */
export interface NamedDeviceRef extends DeviceRef {
  device_name: string;
}

/** A report on a crop's growth. It belongs to a user, not to a farm. Days are texts such as "2021-03-07". */
export interface GrowthAnalysisRecord {
  /** Empty until it is saved. */
  id: string;
  name: string;
  start_time: string;
  /** Empty for "until today". */
  end_time: string;
  farm_id: "";
  data_cycle_date_items?: GrowthStageRecord[] | null;
  data_cycle_devices?: NamedDeviceRef[] | null;
}

/** A data type that has statistics. */
export interface SummaryFieldRecord {
  data_type: number;
  name: string;
}

/** A land with a planting model. */
export interface TobaccoLandRecord {
  id: string;
  farm_id: string;
  land_parcel_name: string;
  life_cycle_id: string;
  /** In epoch milliseconds. */
  transplanting_time?: number | null;
  province_name?: string | null;
  city_name?: string | null;
  county_name?: string | null;
  town_name?: string | null;
}

export interface ModelValueRecord<Value = number | string> {
  key: string;
  name: string;
  value?: Value | null;
  unit?: string | null;
}

/** The value of the key "temp_summary"; its times are epoch seconds. */
export type TemperatureSummaryRecord = Partial<
  Record<"max_air_tem" | "max_air_tem_collect_time" | "min_air_tem" | "min_air_tem_collect_time", number | null>
>;

/** Its only key is the day's moment in epoch seconds. */
type ModelDayRecord = Record<string, { value: number; basic_accumulated_data: number; unit: string } | null>;

export interface ModelStageRecord {
  node_name: string;
  cycle_time_duration?: { start_time: string; end_time: string } | null;
}

/** A land's planting model over some days: one answer has the first two fields, another the daily series. */
export interface PlantingModelRecord {
  accumulated_model_info?: ModelValueRecord[] | null;
  basic_accumulated_info?: ModelValueRecord<number | string | TemperatureSummaryRecord>[] | null;
  chart_list?: Record<string, ModelDayRecord[] | null> | null;
  cycle_info_list?: ModelStageRecord[] | null;
}

/** A curing barn. Lists call its id `room_id`; the detail calls it `id`, and alone has the layers. */
export interface BarnRecord {
  id?: string;
  room_id?: string;
  room_name: string;
  room_desc?: string | null;
  farm_id?: string | null;
  /** 0 idle, 1 baking. */
  status?: number | null;
  /** Of the present run, in epoch milliseconds; missing or 0 without one. */
  start_drying_time?: number | null;
  /** Of the last run that has ended. */
  stop_drying_time?: number | null;
  layer_list?: BarnLayerRecord[] | null;
}

export interface BarnLayerRecord {
  id: string;
  layer_name: string;
  /** 0 is the upper layer. */
  order_value: number;
  device_list?: BarnDeviceRef[] | null;
}

export type BarnDeviceRef = NamedDeviceRef;

/** By layer id, what the layer's devices collected last. */
export type BarnLayerDataMap = Record<string, CollectDataRecord | null | undefined>;

/** A finished run; its times are epoch milliseconds. */
export interface BarnHistoryRecord {
  id: string;
  room_id: string;
  start_drying_time?: number | null;
  stop_drying_time?: number | null;
  /** The `BarnLayerDataMap` of the moment of the stop, as JSON text. */
  history_data?: string | null;
}

/** By data type, pairs of a moment in epoch seconds and a value. */
export type BarnChartRecord = Record<string, [time: number, value: number][] | null>;
