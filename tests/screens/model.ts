import type { GrowthAnalysisRecord } from "@/records";
import { dateText, startOfDay } from "../../demo/world/time";
import { callback, type Row, row } from "./row";
import { deviceRef } from "./samples";

const daysAgo = (days: number) => dateText(startOfDay(Date.now() / 1000, -days));

const REPORT: GrowthAnalysisRecord = {
  id: "A1",
  farm_id: "",
  name: "示范棚番茄",
  start_time: daysAgo(20),
  end_time: "",
  data_cycle_date_items: [{ name: "苗期", color: "#6BBF59", day_range: 12 }],
  data_cycle_devices: [{ ...deviceRef("D050001"), device_name: "示范棚节点" }],
};
const PLANTING = { landID: "L102", life_cycle_id: "L102-cycle" };

const barn = (room_id: string, room_name: string) => ({ room_id, room_name, farm_id: "F1" });
const BAKING = { status: 1, start_drying_time: Date.now() - 100 * 3_600_000 };
const LAYER = { room_id: "H4", layer_id: "H4-0", layer_name: "上层设备" };
const RUN = { start_drying_time: Date.UTC(2024, 6, 1), stop_drying_time: Date.UTC(2024, 6, 2) };

export const model: Row[] = [
  row("Tools", { shows: "工具箱" }),

  row("GrowthAnalysisList", { shows: "示范棚番茄" }),
  row("GrowthAnalysis", { params: { data: REPORT }, shows: "空气温度℃" }),
  row("GrowthAnalysisConfig", { variant: "new", shows: "尚未设置数据采集设备" }),
  row("GrowthAnalysisConfig", { params: { initConfig: REPORT }, shows: "示范棚节点" }),

  row("TobaccoLandList", { shows: "北京市朝阳区小红门乡" }),
  row("TobaccoModelAnalysis", { params: PLANTING, shows: "最大温度" }),
  row("TobaccoModelAnalysis", {
    variant: "chart",
    params: PLANTING,
    presses: ["数据分析"],
    shows: "逐点查看模型与采集数据",
  }),
  row("TobaccoLandPhoto", { params: { landID: "L102" }, shows: `${daysAgo(1)} 12:30` }),

  row("BarnList", { shows: "一号烤房" }),
  row("BarnList", { variant: "managing", presses: ["菜单", "管理烤房"], shows: "编辑一号烤房" }),
  row("BarnMonitor", { params: { baseInfo: { ...barn("H2", "二号烤房"), ...BAKING } }, shows: "干球温度" }),
  row("BarnMonitor", {
    variant: "guide",
    params: { baseInfo: barn("H5", "五号烤房") },
    presses: ["烘烤操作指南"],
    shows: "干筋阶段",
  }),
  row("BarnEditor", { variant: "new", shows: "请添加烤房上层设备" }),
  row("BarnEditor", { variant: "no farm", user: 3, shows: "无农场数据" }),
  row("BarnEditor", { params: { id: "H1" }, shows: "电池节点31" }),
  row("BarnDeviceSelect", { params: { callback }, shows: "示范棚节点" }),
  row("BarnLog", { params: { barnInfo: barn("H4", "四号烤房") }, shows: "烘烤时长：188h" }),
  row("BarnChart", { params: { ...LAYER, ...RUN }, shows: "逐点查看失水" }),
];
