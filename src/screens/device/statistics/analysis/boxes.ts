import { Constants, Utils } from "@/common";
import type { BoardFigure } from "../FigureBoard";
import { type Figures, NO_FIGURES } from "../figures";
import { namesOf } from "../names";
import type { Topic } from "./topics";

/** The figures that say something of a data type, each with the word before the type's name. */
type Labels = Partial<Record<keyof Figures, string>>;

const USUAL: Labels = { avg: "平均", max: "最大", min: "最小" };
const SPECIAL: Record<number, Labels> = {
  [Constants.RAIN]: { sum: "总", max: "最大" },
  [Constants.WIND_MAX_SPEED]: { max: "" },
  [Constants.WIND_AVG_SPEED]: { avg: "" },
  [Constants.WIND_MIN_SPEED]: { min: "" },
  [Constants.WIND_LEVEL]: { max: "最大", min: "最小" },
  [Constants.WIND_DIRECTION]: {},
};

/** The boxes above the chart; without a topic, the usual three are empty. */
export function boxesOf(topic: Topic | undefined): BoardFigure[] {
  const { name = "", unit = "" } = topic ? namesOf(topic.type) : {};
  const figures = topic?.figures ?? NO_FIGURES;
  return Object.entries((topic && SPECIAL[topic.type]) ?? USUAL).map(([key, label]) => ({
    value: String(Utils.fixNumber(figures[key as keyof Figures], 2) ?? ""),
    unit,
    caption: label + name,
  }));
}
