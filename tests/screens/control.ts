import { callback, type Row, row } from "./row";

const deviceInfo = { device_id: "D150001" };
const WEEK = [1, 0, 1, 0, 1, 0, 0];
const PUMP = {
  id: "O1",
  route: 1,
  alias_name: "一号水泵",
  control_model: 0,
  open_pin: 0,
  close_pin: 0,
  open_status: 0,
};
const BLIND = {
  ...PUMP,
  id: "O2",
  route: 2,
  alias_name: "东棚卷帘",
  close_pin: 21,
  open_status: 1,
  fixed_time_config: [{ time: { hour: 6, minute: 30 }, duration: 600, week: WEEK }],
};
const buttons = [PUMP, BLIND];

const group = { id: "G3", group_name: "泵房" };
const initData = {
  id: "K1",
  name: "高温通风",
  status: 1,
  last_time: 600,
  control_device_list: ['{"device_id":"D060057","name":"供电节点57"}'],
  collection_device_list: [{ device_id: "D050001", device_type: 5, device_name: "示范棚节点" }],
  threshold_list: [{ type_represent: 1, type_name: "空气温度", min_value: 0, max_value: 28 }],
};

export const control: Row[] = [
  row("ControllerDetail", { shows: "滴灌阀", params: { deviceID: "D150001" } }),
  row("ControllerButtonConfig", {
    shows: "周一、三、五",
    params: { deviceInfo, usedIOList: [0, 21], config: { ...BLIND, id: "O6", open_pin: 5, close_pin: 5 } },
  }),
  row("ControllerIOConfig", { shows: "选择IO", params: { initIO: 0, usedIOList: [1, 2], callback } }),
  row("ControllerButtonSelectPage", {
    shows: "一号水泵",
    params: { title: "添加按钮到分组", list: buttons, asyncTask: callback },
  }),
  row("ControllerGroupDetail", {
    shows: "东棚卷帘",
    params: {
      deviceInfo,
      group: { id: "E1", name: "喷灌", route_id_list: [1, "2"] },
      rawConfig: buttons,
      buttonsNotInGroup: [],
    },
  }),
  row("ControllerOperationLog", { shows: "一号水泵", params: { deviceID: "D150001", deviceName: "控制器1", buttons } }),
  row("ControlGroup", { shows: "供电节点56", params: { group } }),
  row("ControlGroup", { variant: "users", shows: "刘春生", params: { group, tab: "users" } }),
  row("ControlGroupDeviceSelector", { shows: "供电节点56", params: { groupID: "G2" } }),
  row("ControlGroupAuthing", { shows: "授权对象", params: { groupID: "G2" } }),
  row("LinkageProfile", { shows: "供电节点57", params: { mode: "alter", initData } }),
  row("LinkageProfile", {
    variant: "duration",
    shows: "设置持续时间",
    params: { mode: "add" },
    presses: ["持续时间 请选择"],
  }),
  row("LinkageDeviceSelector", { shows: "示范棚监测仪", params: { type: "collectDevice", callback } }),
  row("LinkageLog", { shows: "15:05", params: { id: "K1", name: "高温通风" } }),
  row("IntelligenceControl", { shows: "联动控制" }),
  row("IntelligenceRegionManage", { shows: "大棚区" }),
  row("IntelligenceRegionDevice", { shows: "xx区设备" }),
  row("LinkageControlList", { shows: "大棚联动1" }),
  row("LinkageControlDetail", { shows: "联动策略" }),
  row("LinkageControlEdit", { shows: "选择策略" }),
];
