import { Constants } from "@/common";
import type { BoardFigure } from "../FigureBoard";
import { namesOf } from "../names";
import type { Summary } from "./summaries";

const { RAIN, WIND_AVG_SPEED, WIND_MAX_SPEED } = Constants;

/** A summary's figures with their units and captions, from left to right. */
export function boardOf({ type, figures: { sum, avg, max, min } }: Summary): BoardFigure[] {
  const { name, unit } = namesOf(type);
  const figure = (value: number | null | undefined, caption: string, own = unit) =>
    value === undefined ? [] : [{ value: value?.toFixed(1) ?? "--", unit: own, caption }];
  return [
    ...figure(sum, `总${name}`),
    ...figure(avg, type === WIND_AVG_SPEED ? name : `平均${name}`),
    ...(type === RAIN
      ? figure(max, "最大雨强", "mm/15min")
      : figure(max, type === WIND_MAX_SPEED ? name : `最大${name}`)),
    ...figure(min, `最小${name}`),
  ];
}
