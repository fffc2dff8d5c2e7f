import type { PictureKey } from "@/assets";
import { Utils } from "@/common";

type Verdict = readonly [text: string, icon: PictureKey];

const good = (text: string): Verdict => [text, "StatusRight"];
const doubtful = (text: string): Verdict => [text, "StatusWarn"];
const bad = (text: string): Verdict => [text, "StatusError"];

const WORKS_OR_NOT = [good("正常"), bad("异常")];

type Item = { title: string; verdictOf: (code: number) => Verdict | undefined };
const byCode = (title: string, verdicts: Verdict[]): Item => ({ title, verdictOf: (code) => verdicts[code] });

const ITEMS = new Map<string, Item>([
  ["recharge_status", byCode("充电状态", [good("充电中"), good("充电完成"), bad("充电异常"), bad("未充电")])],
  ["battery_level", byCode("电池状态", WORKS_OR_NOT)],
  ["rssi", byCode("信号", [good("好"), doubtful("差")])],
  ["data_status", byCode("传感数据", WORKS_OR_NOT)],
  ["config_status", byCode("配置状态", [doubtful("未配置"), doubtful("配置中"), good("生效"), bad("失败")])],
  ["location_status", byCode("定位功能", WORKS_OR_NOT)],
  [
    "photovoltaic_voltage_update_time",
    {
      title: "光伏板更新时间",
      verdictOf: (seconds) =>
        seconds > 0 ? good(Utils.formatDate(new Date(seconds * 1000)).fullDateWithoutSecond) : undefined,
    },
  ],
]);

/** How one answer of the health check reads; the server may examine more than the app knows. */
export function findingOf(key: string, code: number | null) {
  const item = ITEMS.get(key);
  const [verdict, icon] = item?.verdictOf(code ?? -1) ?? doubtful("未知");
  return { title: item?.title ?? "检测项", verdict, icon };
}
