import { callback, type Row, row } from "./row";
import { deviceRef, PICTURE } from "./samples";

const detail = (variant: string, deviceID: string, shows: string) =>
  row("DeviceDetail", { variant, shows, params: { deviceID, deviceType: deviceRef(deviceID).device_type } });

export const setup: Row[] = [
  row("QRCodeScanner", { shows: "从相册选择" }),
  row("EsptouchConfig", { shows: "KOLMIRA-Demo" }),
  row("HardwareTest", { shows: "田间监测仪5001", user: 4 }),
  detail("of a monitor", "D010001", "SN24010001"),
  detail("of a gateway", "D040001", "示范棚节点"),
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
    params: { ...deviceRef("D015001"), platform_status: 0, start_qa_time: 1709600000, qa_time_period: 2, callback },
  }),
];
