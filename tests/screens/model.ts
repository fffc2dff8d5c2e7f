import { callback, type Row, row } from "./row";

const barn = (room_id: string, room_name: string) => ({ room_id, room_name, farm_id: "F1" });
const LAYER = { room_id: "H4", layer_id: "H4-0", layer_name: "上层设备" };
const RUN = { start_drying_time: Date.UTC(2024, 6, 1), stop_drying_time: Date.UTC(2024, 6, 2) };

export const model: Row[] = [
  row("Tools", { shows: "工具箱" }),

  row("BarnList", { shows: "一号烤房" }),
  row("BarnList", { variant: "managing", presses: ["菜单", "管理烤房"], shows: "编辑一号烤房" }),
  row("BarnMonitor", { params: { baseInfo: barn("H2", "二号烤房") }, shows: "定色阶段" }),
  row("BarnMonitor", {
    variant: "guide",
    params: { baseInfo: barn("H5", "五号烤房") },
    presses: ["烘烤操作指南"],
    shows: "干筋阶段",
  }),
  row("BarnEditor", { variant: "new", shows: "请添加烤房上层设备" }),
  row("BarnEditor", { params: { id: "H1" }, shows: "电池节点31" }),
  row("BarnDeviceSelect", { params: { callback }, shows: "示范棚节点" }),
  row("BarnLog", { params: { barnInfo: barn("H4", "四号烤房") }, shows: "烘烤时长：188h" }),
  row("BarnChart", { params: { ...LAYER, ...RUN }, shows: "干球温度" }),
];
