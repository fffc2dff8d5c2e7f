import { Constants, parseDate } from "@/common";
import { type PlotSpec, type RingSpec, toColumns } from "@/components/chart";
import type { ProductionCostPointRecord, ProductionCostShareRecord } from "@/records";
import type { ThemeMode } from "@/store";
import { amountOf, percentOf, sumOf } from "./figures";

const { INPUTS, MACHINE, WORKER_SALARY, LAND_RENT } = Constants.PROD_COST_TYPE;

const COLORS: Record<number, string> = {
  [INPUTS]: "#2B9A4E",
  [MACHINE]: "#CDD530",
  [WORKER_SALARY]: "#6BBF59",
  [LAND_RENT]: "#073B3A",
};

/** The rent's own colour would vanish on a dark card. */
const DARK_COLORS: typeof COLORS = { ...COLORS, [LAND_RENT]: "#3E9C99" };

/** The lines take these in turn, whichever types have costs. */
const LINE_COLORS = [INPUTS, WORKER_SALARY, MACHINE].map((type) => COLORS[type]);

export type CostPoint = ProductionCostPointRecord & { type: number };

/** A line for each type of cost; nothing without points. */
export function costLines(points: CostPoint[]): PlotSpec | undefined {
  const { at, columns } = toColumns(
    points.map(({ date, total_price, type }) => ({
      date: parseDate(date)?.getTime() ?? Number.NaN,
      value: total_price,
      type: Constants.PROD_COST_TYPE_TXT[type],
    })),
  );
  if (at.length === 0) return undefined;
  return {
    title: "开销成本统计",
    x: { at },
    y: { min: 0, unit: "总价(元)" },
    series: columns.map((column, index) => ({ ...column, color: LINE_COLORS[index] ?? "", width: 1 })),
    legend: "right",
    tip: { cross: true },
  };
}

/** The types' shares, of which the last takes what rounding has left of 100; nothing while no money was spent. */
export function costPie(shares: ProductionCostShareRecord[], mode: ThemeMode): RingSpec | undefined {
  const prices = shares.map(({ total_price }) => amountOf(total_price));
  const sum = sumOf(prices);
  if (sum <= 0) return undefined;
  const percents = prices.slice(0, -1).map((price) => percentOf(price, sum));
  const slices = shares.map(({ type }, index) => {
    const value = percents[index] ?? 100 - sumOf(percents);
    const color = (mode === "dark" ? DARK_COLORS : COLORS)[type];
    return { name: Constants.PROD_COST_TYPE_TXT[type] ?? "其他", value, text: `${value}%`, color };
  });
  return { title: "开销类型统计", slices, inner: 0, legend: true };
}
