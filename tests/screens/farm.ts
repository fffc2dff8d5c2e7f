import { callback, type Row, row } from "./row";

export const farm: Row[] = [
  row("FarmSwitchPage", { shows: "河湾新农场" }),
  row("LandInfoEdit", { shows: "地块颜色", params: { mode: "add", landInfo: { farm_id: "F1" }, callback } }),
];
