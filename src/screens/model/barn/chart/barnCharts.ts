import { Constants, numberOf, Utils } from "@/common";
import type { PlotSpec, Series } from "@/components/chart";
import type { BarnChartRecord } from "@/records";

interface BarnChartKind {
  title: string;
  /** The data types of the left and of the right value axis. */
  left: number[];
  right: number[];
  /** The right group has a time axis of its own. */
  twoTimes: boolean;
  /** For the series that are there, in turn. */
  colors: string[];
}

export const TEMPERATURES: BarnChartKind = {
  title: "温度与重量",
  left: [Constants.DRY_TEM, Constants.WET_TEM],
  right: [Constants.WEIGHT],
  twoTimes: true,
  colors: ["#2B9A4E", "#95D47B", "#FFD710"],
};

export const WATER_LOSS: BarnChartKind = {
  title: "失水",
  left: [Constants.WATER_LOSS_RATE],
  right: [Constants.WATER_LOSS_SPD],
  twoTimes: false,
  colors: ["#7BD4C2", "#5BB8FF"],
};

function groupOf(answer: BarnChartRecord | undefined, types: number[]) {
  return types.flatMap((type) => {
    const pairs = answer?.[type];
    if (!Array.isArray(pairs)) return [];
    return { ...Utils.getDataTypeInfo(type), pairs: pairs.filter((pair) => numberOf(pair?.[0]) !== null) };
  });
}

const timeAxis = (pairs: [number, number][] = []) => ({
  at: pairs.map(([time]) => time * 1000),
  labels: 4,
  format: "{h}:{i}",
  tipFormat: "{y}-{m}-{d} {h}:{i}",
});

/** One chart of a layer. Unless both of its groups are there, it has no times, and draws its legend and units alone. */
export function barnChartOf(answer: BarnChartRecord | undefined, kind: BarnChartKind): PlotSpec {
  const [left, right] = [groupOf(answer, kind.left), groupOf(answer, kind.right)];
  const series = [...left, ...right].map(
    ({ name, pairs }, position): Series => ({
      name,
      color: kind.colors[position] ?? "",
      values: pairs.map(([, value]) => numberOf(value)),
      width: 1.8,
      area: { opacity: 0.38, fade: 0.8 },
      ...(position >= left.length && { y: "y2", x: kind.twoTimes ? "x2" : "x" }),
    }),
  );
  return {
    title: kind.title,
    x: timeAxis(right.length > 0 ? left[0]?.pairs : []),
    x2: kind.twoTimes ? timeAxis(right[0]?.pairs) : undefined,
    y: { unit: left[0]?.unit, dashed: true },
    y2: { unit: right[0]?.unit },
    series,
    legend: "spread",
    tip: { cross: true, stay: true },
    zoom: { from: 0, to: 0.1 },
  };
}
