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

export const control: Row[] = [
  row("ControllerDetail", { shows: "滴灌阀", params: { deviceID: "D150001" } }),
  row("ControllerButtonConfig", { shows: "周一、三、五", params: { deviceInfo, usedIOList: [0, 21], config: BLIND } }),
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
];
