import { callback, type Row, row } from "./row";
import { deviceRef } from "./samples";

const device = deviceRef("D010001");
const land = { landID: "L101", landName: "1号番茄地", farmID: "F1" };
const heat = {
  symptom: "高温",
  data_type_defined_list: [{ data_type: 1, name: "空气温度", unit: "℃", set_min_range: 35, set_max_range: 80 }],
  time_setting_list: [{ start_month: 5, end_month: 9 }],
};
const rule = { id: "W1", name: "棚内高温", value_setting: [heat] };
const difference = { type_represent: 1, type_name: "空气温度", check_value: "5", current_Value: "21.5" };
const neighbour = { ...deviceRef("D010009"), device_name: "气象监测点" };
const value = { ...device, type_represent: 1, callback };

export const warning: Row[] = [
  row("AddLandForewarning", {
    shows: "有效时间：5月~9月",
    params: { ...land, mode: "add", template: rule },
  }),
  row("LandForewarnAudienceSelector", { shows: "阿麦", params: { farmID: "F1", initAudience: [{ user_id: "2" }] } }),
  row("WarnTemplateSelector", { shows: "番茄高温预警", params: { farmID: "F1", callback } }),
  row("ForewarningPushList", { shows: "黄瓜温度预警", params: { land_id: "L103", mode: 1 } }),
  row("ThresholdType", { shows: "空气湿度", params: { warnType: 1, threshold_type_list: [1, 2, 4, 45], callback } }),
  row("InstantWarnThresholdForm", {
    shows: "空气温度(0℃)",
    params: { initFormData: heat, latestCollectData: { 1: 0 }, callback },
  }),
  row("WarningValSetting", { shows: "当前采集值：", params: { ...value, form_type: 1, max_value: 30 } }),
  row("WarningValSetting", {
    variant: "around",
    shows: "气象监测点",
    params: { ...value, form_type: 2, target_device_list: [neighbour] },
  }),
  row("ReferenceDevice", { shows: "D010002", params: { ...value, selIds: ["D010002"] } }),
  row("DeviceForewarningList", { shows: "棚内高温", params: device }),
  row("DeviceWarnAudienceSelector", { shows: "小禾", params: { deviceID: "D010001" } }),
  row("AddDeviceForewarning", { shows: "小禾", params: { ...device, warnType: 1, data: rule } }),
  row("AddDeviceForewarning", {
    variant: "comparative",
    shows: "最近采集值：21.5℃",
    params: { ...device, warnType: 2, data: { id: "W0", warn_name: "温差", threshold_target_list: [difference] } },
  }),
  row("DeviceForewarningLog", {
    shows: "示范棚监测仪触发“温湿度异常”：空气温度35.6℃，请打开风口，拉上遮阳网",
    params: { ...device, initWarnId: "W3" },
  }),
  row("DateSelectModal", {
    shows: "2024年3月5日",
    params: { defaultDate: { year: 2024, month: 3, date: 5, hour: 0, minute: 0 } },
  }),
];
