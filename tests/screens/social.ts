import { type Row, row } from "./row";

const MONITOR = { device_id: "D010001", device_type: 1 };
const ON_DEVICE = { type: "device", deviceID: "D010001", deviceType: 1 } as const;
const ON_FARM = { type: "farm", farmID: "F6" } as const;

export const social: Row[] = [
  row("ShareMenu", { shows: "分享", params: { options: {} } }),
  row("Contacts", {
    variant: "of a device",
    shows: "刘春生",
    params: { title: "关注", type: "device_fans", ...MONITOR },
  }),
  row("Contacts", {
    variant: "of a farm",
    shows: "刘春生",
    params: { title: "粉丝", type: "farm_fans", farm_id: "F6" },
  }),
  row("Contacts", {
    variant: "of a live room",
    shows: "共1位",
    params: { title: "观看列表", type: "watchers", list: [{ userId: "8", nickName: "云朵" }] },
  }),
  row("CommentList", { variant: "of a device", shows: "小禾:", params: ON_DEVICE }),
  row("CommentList", { variant: "of a farm", shows: "小禾:", params: ON_FARM }),
  row("CommentDetail", { shows: "全部回复", params: { ...ON_DEVICE, messageID: "N010001-1" } }),
];
