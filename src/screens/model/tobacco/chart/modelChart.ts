import { dayText, numberOf, rowsOf, Utils } from "@/common";
import type { Band, PlotSpec } from "@/components/chart";
import type { ModelStageRecord, PlantingModelRecord, StatisticsRecord } from "@/records";
import { dailySeries, statTypesOf } from "../../dailySeries";
import { QUANTITIES } from "../modelRows";

export const MODEL_COLOR = "#2B9A4E";
export const LAND_COLOR = "#95D47B";

const CURVE = { smooth: true, width: 1.5, area: { opacity: 0.38, fade: 1 } };

/** A band for each stage, from its first to its last day among `days`. None starts before the one before has ended. */
export function stageBands(days: readonly number[], stages: readonly ModelStageRecord[]): Band[] {
  const texts = days.map(dayText);
  let cursor = 0;
  const reach = (day = "") => {
    while (cursor < texts.length && (texts[cursor] ?? "") < day) cursor++;
    return Math.min(cursor, texts.length - 1);
  };
  return stages.map(({ node_name, cycle_time_duration: duration }) => ({
    from: reach(duration?.start_time),
    to: reach(duration?.end_time),
    x: "x2",
    label: node_name,
  }));
}

function modelDays(model: PlantingModelRecord | undefined, key: string) {
  const entries = rowsOf(model?.chart_list?.[key]).flatMap((day) => Object.entries(day));
  return entries.map(([seconds, day]) => ({ ...day, at: Number(seconds) * 1000 }));
}

/** One quantity of the model against one collected data type; nothing unless both have days. */
export function modelChartOf(
  model: PlantingModelRecord | undefined,
  modelKey: string | undefined,
  land: StatisticsRecord | undefined,
  landKey: string | undefined,
): PlotSpec | undefined {
  if (modelKey === undefined || landKey === undefined) return undefined;
  const dataType = Number(landKey);
  const reckoned = modelDays(model, modelKey);
  const collected = dailySeries(land, { dataType, statType: statTypesOf(dataType)[0], hourDecimals: 0 });
  if (reckoned.length === 0 || collected.at.length === 0) return undefined;

  const { name, unit } = Utils.getDataTypeInfo(dataType);
  const warmth = reckoned.map((day) => day.basic_accumulated_data ?? null);
  return {
    title: "模型与采集数据",
    x: { at: reckoned.map(({ at }) => at), labels: 5 },
    x2: { at: collected.at, labels: 5 },
    y: { unit: QUANTITIES[modelKey]?.unit, dashed: true },
    y2: { unit },
    series: [
      {
        ...CURVE,
        name: QUANTITIES[modelKey]?.name ?? "",
        color: MODEL_COLOR,
        // The two greens alone are hard to tell apart in the sun.
        dashed: true,
        values: reckoned.map(({ value }) => numberOf(value)),
        notes: [{ name: "积温", color: "#FFD710", values: warmth }],
      },
      { ...CURVE, name, color: LAND_COLOR, values: collected.values, x: "x2", y: "y2" },
    ],
    bands: stageBands(collected.at, rowsOf(model?.cycle_info_list)),
    tip: { cross: true, stay: true },
  };
}
