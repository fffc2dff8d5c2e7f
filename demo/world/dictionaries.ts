interface DataType {
  type: number;
  name: string;
  unit: string;
  min_range: number;
  max_range: number;
}

// 45 is left out on purpose: one camera unit reports it, so the app meets a type it has no name for.
const DATA_TYPE_ROWS: [type: number, name: string, unit: string, min: number, max: number][] = [
  [0, "采集时间", "", 0, 0],
  [1, "空气温度", "℃", -40, 80],
  [2, "空气湿度", "%", 0, 100],
  [3, "大气压", "hPa", 300, 1100],
  [4, "光照", "lx", 0, 100000],
  [5, "降雨量", "mm", 0, 200],
  [6, "风向", "°", 0, 360],
  [7, "风速", "m/s", 0, 60],
  [8, "露点", "℃", -40, 60],
  [9, "土壤温度", "℃", -40, 80],
  [10, "土壤湿度", "%", 0, 100],
  [11, "照片", "", 0, 0],
  [12, "视频", "", 0, 0],
  [13, "电导率", "μS/cm", 0, 10000],
  [14, "开关状态", "", 0, 1],
  [15, "盐分", "mg/L", 0, 5000],
  [16, "酸碱度", "pH", 0, 14],
  [17, "溶解氧", "mg/L", 0, 20],
  [18, "上棚干球温度", "℃", 0, 100],
  [19, "上棚湿球温度", "℃", 0, 100],
  [20, "下棚干球温度", "℃", 0, 100],
  [21, "下棚湿球温度", "℃", 0, 100],
  [22, "光照时长", "h", 0, 86400],
  [23, "弱光时长", "h", 0, 86400],
  [24, "普通光时长", "h", 0, 86400],
  [25, "强光时长", "h", 0, 86400],
  [26, "极强光时长", "h", 0, 86400],
  [27, "干球温度", "℃", 0, 100],
  [28, "湿球温度", "℃", 0, 100],
  [29, "风向角度", "°", 0, 360],
  [30, "实时风速", "m/s", 0, 60],
  [31, "瞬时风速", "m/s", 0, 60],
  [32, "最大风速", "m/s", 0, 60],
  [33, "平均风速", "m/s", 0, 60],
  [34, "风力等级", "级", 0, 17],
  [35, "风力描述", "", 0, 0],
  [36, "最小风速", "m/s", 0, 60],
  [37, "氧饱和度", "%", 0, 200],
  [38, "二氧化碳", "ppm", 0, 2000],
  [39, "氨氮", "mg/L", 0, 10],
  [40, "亚硝酸盐", "mg/L", 0, 5],
  [41, "氨气", "ppm", 0, 100],
  [42, "PM2.5", "μg/m³", 0, 1000],
  [43, "重量", "kg", 0, 200],
  [44, "液位距离", "cm", 0, 500],
  [47, "失水率", "%", 0, 100],
  [48, "失水速率", "%/h", 0, 10],
];

export const DATA_TYPES = new Map<number, DataType>(
  DATA_TYPE_ROWS.map(([type, name, unit, min_range, max_range]) => [type, { type, name, unit, min_range, max_range }]),
);

// Type 3 is left out on purpose, like data type 45.
export const DEVICE_TYPE_NAMES = new Map([
  [1, "田间监测仪"],
  [2, "全景监测仪"],
  [4, "网关"],
  [5, "电池节点"],
  [6, "供电节点"],
  [9, "测风仪"],
  [10, "作物相机"],
  [11, "多功能相机"],
  [12, "视频监控"],
  [13, "虫情灯"],
  [14, "气象站"],
  [15, "控制器"],
]);

/** `unit_type` 3 measures areas, 4 prices. */
export const UNITS = [
  { id: "U1", name: "亩", unit_type: 3 },
  { id: "U2", name: "平方米", unit_type: 3 },
  { id: "U3", name: "公顷", unit_type: 3 },
  { id: "U4", name: "平方千米", unit_type: 3 },
  { id: "U5", name: "千克", unit_type: 4 },
  { id: "U6", name: "斤", unit_type: 4 },
  { id: "U7", name: "元/千克", unit_type: 4 },
];

export const MU = "U1";

export const unitName = (id: string | undefined) => UNITS.find((unit) => unit.id === id)?.name;
