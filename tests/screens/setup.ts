import type { SensorConfigRecord } from "@/records";
import { callback, type Row, row } from "./row";
import { deviceRef, PICTURE } from "./samples";

const detail = (variant: string, deviceID: string, shows: string) =>
  row("DeviceDetail", { variant, shows, params: { deviceID, deviceType: deviceRef(deviceID).device_type } });

const AIR = { id: "C1", sensor_name: "空气温湿度传感器", sensor_type: 7, sensor_hardware_version: 1 };
const HEIGHT = { component: "input", name: "安装高度", required: 1, unit: "cm" };
const air = { ...AIR, sensor_id: "C1", config_name: "棚内温湿度", sensor_version: 100001 };
const valve = { sensor_id: "K1", sensor_name: "电磁阀", sensor_type: 8, config_name: "滴灌阀", sensor_version: 110006 };
const WHEN_HOT = { sensor_version: 100001, represent_key: 1, protocol_location: 0, control: 0, threshold_value: 30 };
const MORNING = { start_hour: 6, start_minute: 30, last_time: 20 };

const onNode = (id: string, version = 1) => ({
  deviceInfo: { ...deviceRef(id), version },
  allConfigList: [air],
  callback,
});

const controlForm = (variant: string, node: ReturnType<typeof onNode>, settings: Partial<SensorConfigRecord>) =>
  row("NodeFeatureConfig", {
    variant,
    shows: "06:30",
    params: { ...node, mode: "ALTER", initConfig: { ...valve, ...settings } },
  });

export const setup: Row[] = [
  row("QRCodeScanner", { shows: "从相册选择" }),
  row("EsptouchConfig", { shows: "KOLMIRA-Demo" }),
  row("HardwareTest", { shows: "田间监测仪5001", user: 4 }),
  detail("of a monitor", "D010001", "SN24010001"),
  detail("of a gateway", "D040001", "示范棚节点"),
  detail("of a node", "D060052", "滴灌阀"),
  detail("of a camera unit", "D110001", "番茄长势"),
  row("NodeFeatureList", {
    shows: "电磁阀",
    params: {
      ...onNode("D060006"),
      mode: "ADD",
      spare: { sensor_type_7_1: true, sensor_type_7_2: false, sensor_type_8: true },
    },
  }),
  row("NodeFeatureConfig", {
    variant: "for collecting",
    shows: "采集间隔时间",
    params: { ...onNode("D060006"), mode: "ADD", selSensor: { ...AIR, form_design_list: [HEIGHT] } },
  }),
  controlForm("on a battery node", onNode("D050001"), { time_config: [MORNING], threshold_config: WHEN_HOT }),
  controlForm("on a powered node", onNode("D060052"), {
    time_config: [{ ...MORNING, end_hour: 18, end_minute: 0, interval_time: 120 }],
    threshold_config: WHEN_HOT,
  }),
  controlForm("with work modes", onNode("D060053", 2), {
    on_time_control: 1,
    time_config: [MORNING, { ...MORNING, start_hour: 17 }],
  }),
  row("ZFeatureList", { shows: "长势相机", params: { callback } }),
  row("ZFeatureConfig", {
    shows: "安装高度",
    params: { mode: "ADD", selSensor: { ...AIR, form_design_list: [HEIGHT] }, callback },
  }),
  row("BindedNodeList", { shows: "示范棚节点", params: { gatewayID: "D040001", nodeType: 5 } }),
  row("DeviceLog", { shows: "全部加载完毕", params: { deviceID: "D150001", deviceName: "控制器1" } }),
  row("DeviceLocationScene", {
    shows: "上传设备安装图片",
    params: { imgList: [PICTURE], deviceID: "D010001", deviceType: 1, callback },
  }),
  row("DeviceAuthManager", { shows: "授权时间： --/--", params: { ...deviceRef("D010001"), name: "示范棚监测仪" } }),
  row("DeviceAuthing", { shows: "授权对象", params: deviceRef("D010001") }),
  row("PlatformStatusManage", {
    shows: "质保年限",
    user: 4,
    params: { ...deviceRef("D010001"), platform_status: 0, start_qa_time: 1709600000, qa_time_period: 2, callback },
  }),
];
