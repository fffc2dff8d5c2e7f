import { Constants, numberOf, type Palette } from "@/common";
import type { Series } from "@/components/chart";

/** One field of a forecast that a card can draw. */
export interface ForecastSeries<Item> {
  key: keyof Item;
  text: string;
  unit: string;
  drawnAs: "line" | "area" | "bars";
}

const [GREEN, LIGHT_GREEN] = Constants.CHART_COLORS;

/** One field of every item of a forecast, as the chart draws it. */
export function seriesOf<Item>(
  items: readonly Item[],
  { key, text, drawnAs }: ForecastSeries<Item>,
  color: Palette,
): Series {
  const values = items.map((item) => numberOf(item[key]));
  if (drawnAs === "bars") return { name: text, values, type: "bar", color: LIGHT_GREEN };
  return {
    name: text,
    values,
    color: GREEN,
    dots: true,
    ...(drawnAs === "area" && { area: { color: color.chartArea } }),
  };
}
