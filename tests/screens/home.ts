import { callback, type Row, row } from "./row";

const CHART_FLOW = { fromPage: "TabHome", callback } as const;

export const home: Row[] = [
  row("TabHome", { shows: "今日任务" }),
  row("TabHome", { variant: "with device cards", presses: ["看板 设备"], shows: "查看照片" }),
  row("ChartTypeSelect", { shows: "实时天气", params: { ...CHART_FLOW, addedChartSet: new Set() } }),
  row("ChartConfig", { shows: "请选择设备", params: { ...CHART_FLOW, type: 1 } }),
  row("DeviceFilter", { shows: "电池节点", params: {} }),
];
