import type { PictureKey } from "@/assets";
import { inHours, numberOf, rowsOf, Utils } from "@/common";
import type { PlantingModelRecord, TemperatureSummaryRecord } from "@/records";

/** What the model reckons, by its key. */
export const QUANTITIES: Record<string, { name: string; unit: string }> = {
  plant_height: { name: "株高", unit: "cm" },
  plant_leaf: { name: "叶片数", unit: "片" },
  plant_leaf_area: { name: "叶面积系数", unit: "系数" },
};

export interface StatRow {
  icon?: PictureKey;
  name: string;
  time?: string | null;
  value?: number | string | null;
  unit?: string | null;
}

const WARMTH = "CollectDataTypeAirTemp";

function temperatureRows(summary: TemperatureSummaryRecord): StatRow[] {
  const rowOf = (name: string, value?: number | null, seconds?: number | null): StatRow => {
    const time = Utils.parseTime(seconds && new Date(seconds * 1000), "{y}-{m}-{d} {h}:{i}");
    return { icon: WARMTH, name, time, value, unit: "°C" };
  };
  return [
    rowOf("最大温度", summary.max_air_tem, summary.max_air_tem_collect_time),
    rowOf("最小温度", summary.min_air_tem, summary.min_air_tem_collect_time),
  ];
}

/** The statistics of the land's surroundings, in the answer's order. */
export function statRows(model: PlantingModelRecord | undefined): StatRow[] {
  return rowsOf(model?.basic_accumulated_info).flatMap(({ key, name, value, unit }) => {
    if (key === "temp_summary") return temperatureRows((typeof value === "object" && value) || {});
    const row = { name, unit, value: typeof value === "object" ? null : value };
    if (key === "accumulated_temp") return { ...row, icon: WARMTH };
    if (key !== "total_light_time") return row;
    return { ...row, icon: "CollectDataTypeLight", value: inHours(numberOf(value), 0) };
  });
}
