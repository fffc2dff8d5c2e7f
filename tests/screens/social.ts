import { type Row, row } from "./row";

const MONITOR = { device_id: "D010001", device_type: 1 };
const ON_DEVICE = { type: "device", deviceID: "D010001", deviceType: 1 } as const;
const ON_FARM = { type: "farm", farmID: "F6" } as const;
const SHARE = { deviceName: "示范棚节点", owner: 1, whereToShare: "session" } as const;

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
  row("MessageCenter", { shows: "全部已读" }),
  row("MessageList", { shows: "徐雨晴", params: { title: "评论", type: 3 } }),
  row("PrivateLetter", { shows: "云朵" }),
  row("ChatRoom", { shows: "十二度上下。", params: { session_id: "S8", target_user_id: "8", target_name: "云朵" } }),
  row("ChatRoom", {
    variant: "without a session",
    shows: "阿麦",
    params: { target_user_id: "2", target_name: "阿麦" },
  }),
  row("PersonalInfo", { shows: "云朵", params: { user_id: 8 } }),
  row("PersonalInfo", { variant: "with farms", shows: "溪口农场", params: { user_id: 8 }, presses: ["共享农场 22"] }),
  row("ShareConfig", { shows: "分享设备", params: { deviceID: "D050001", deviceType: 5, ...SHARE } }),
  row("Collection", { shows: "共享农场7" }),
  row("Collection", { variant: "choosing a type", shows: "全部", presses: ["农场", "设备"] }),
  row("Collection", { variant: "choosing a relation", shows: "关系", presses: ["筛选"] }),
];
