import { callback, type Row, row } from "./row";
import { deviceRef } from "./samples";

const CHART_FLOW = { fromPage: "TabHome", callback } as const;
const FARM = { farmID: "F1" };
const MONITOR = { ...deviceRef("D010001"), device_name: "示范棚监测仪" };
const MONITORS = { device_type: 1, type_name: "田间监测仪", device_count: 30, online_count: 26 };
const BOARD = {
  id: "B1",
  name: "综合",
  chart_config: JSON.stringify([
    { type: 1, config: {}, seq: 0 },
    { type: 4, config: MONITOR, seq: 1 },
    { type: 5, config: { ...MONITOR, period: 2 }, seq: 2 },
  ]),
};
const DAY = { date: "2026-05-06", sr: "05:12", tmp_max: "28", cond_code_d: "100", cond_txt_d: "晴", hum: "61" };
const HOUR = { time: "2026-05-06 14:00", tmp: "26", cond_code: "101", cond_txt: "多云", wind_sc: "3", hum: "58" };

export const home: Row[] = [
  row("TabHome", { shows: "今日任务" }),
  row("TabHome", { variant: "with device cards", presses: ["看板 设备"], shows: "查看照片" }),
  row("TabHome", { variant: "with statistics", presses: ["看板 统计"], shows: "4号甜椒地，预警次数 3" }),
  row("BoardManager", { shows: "重点设备的数据" }),
  row("BoardEditor", { shows: "已选图表", params: { mode: "EDIT", boardInfo: BOARD } }),
  row("ChartTypeSelect", { shows: "实时天气", params: { ...CHART_FLOW, addedChartSet: new Set() } }),
  row("ChartConfig", { shows: "请选择设备", params: { ...CHART_FLOW, type: 1 } }),
  row("DeviceFilter", { shows: "电池节点", params: {} }),
  row("DailyWeatherDetail", { shows: "28℃", params: { dailyForecast: [DAY], selDate: DAY.date } }),
  row("HourlyWeatherDetail", { shows: "多云", params: { hourlyForecast: [HOUR], selDate: HOUR.time } }),
  row("FarmWarning", { shows: "系统", params: FARM }),
  row("WarnStatDetail", {
    shows: "系统",
    params: { type: "land", landList: [{ land_parcel_id: "L104", land_parcel_name: "4号甜椒地" }], selIndex: 0 },
  }),
  row("LandStatList", {
    shows: "1号番茄地",
    params: { ...FARM, type: 2, stat: { land_amount: 45, in_production_land: 18 } },
  }),
  row("DeviceTypeStatList", { shows: "示范棚监测仪", params: { ...FARM, chartData: [MONITORS], selData: MONITORS } }),
  row("TraceVisitStatDetail", { shows: "逐点查看溯源浏览量", params: FARM }),
  row("FarmShareStatDetail", { shows: "逐点查看农场分享次数统计", params: FARM }),
  row("FarmVisitStatDetail", { shows: "逐点查看农场访问次数统计", params: FARM }),
];
