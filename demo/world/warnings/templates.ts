import { inTurn, range } from "../lists";
import { FROST, GLOOM, HEAT, HYPOXIA, MOULD, type Threshold } from "./thresholds";

/** It belongs to a farm, for the rules of its lands, or to a user, for those of devices. */
interface WarnTemplate {
  id: string;
  name: string;
  crop_sub_classify_name: string;
  value_setting: Threshold[];
  farm_id?: string;
  user_id?: string;
}

const CROPS = ["番茄", "草莓", "黄瓜", "甜椒", "生菜", "玉米", "小麦", "葡萄", "西瓜", "大豆", "油菜"];
const KINDS: [name: string, thresholds: Threshold[]][] = [
  ["高温", [HEAT]],
  ["霜冻", [FROST]],
  ["灰霉病", [MOULD]],
  ["弱光", [GLOOM]],
  ["全季", [HEAT, FROST, MOULD]],
];

const UNFIT = { name: "鱼塘缺氧预警", crop_sub_classify_name: "草鱼", value_setting: [HYPOXIA, HEAT] };

function template(n: number) {
  if (n === 3) return UNFIT;
  const crop = inTurn(CROPS, n - 1);
  const [kind, value_setting] = inTurn(KINDS, n - 1);
  return { name: `${crop}${kind}预警`, crop_sub_classify_name: crop, value_setting };
}

export const seedWarnTemplates = (): WarnTemplate[] => [
  ...range(1, 55).map((n) => ({ id: `WF${n}`, farm_id: "F1", ...template(n) })),
  ...range(1, 31).map((n) => ({ id: `WU${n}`, user_id: "1", ...template(n) })),
];
