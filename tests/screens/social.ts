import { type Row, row, SERVICE } from "./row";

const MONITOR = { device_id: "D010001", device_type: 1 };
const ON_DEVICE = { type: "device", deviceID: "D010001", deviceType: 1 } as const;
const ON_FARM = { type: "farm", farmID: "F6" } as const;
const SHARE = { deviceName: "示范棚节点", owner: 1, whereToShare: "session" } as const;
const CHANNEL = { channel: { id: "C2", name: "青禾种植交流", owner: 0 } };
const RECORDING = { device_id: "D020001", live_id: "live-1", videoPath: `${SERVICE}/oss/demo/recording-V1.mp4` };
const LIVE = { device_id: "D020001", camera1: `${SERVICE}/live/D020001_one`, status: 1 };

export const social: Row[] = [
  row("ShareMenu", {
    shows: "分享到朋友圈",
    params: { options: { menuItems: ["edit", "download", "wx_friend", "wx_timeline"] } },
  }),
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
  row("VideoPage", { shows: "00:00/01:15", params: { data: { ...RECORDING, danmuMode: true } } }),
  row("VideoPage", { variant: "without a video", shows: "暂无视频", params: { data: { device_type: 2 } } }),
  row("LiveRecord", { shows: "最新录像", params: { device_id: "D020001" } }),
  row("LiveRoom", { shows: "小禾", params: { roomInfo: LIVE } }),
  row("ChannelList", { shows: "蓝莓种植互助" }),
  row("ChannelSearch", { shows: "输入频道名称搜索" }),
  row("ChannelRoom", { shows: "好，明早就去挂。", params: CHANNEL }),
  row("ChannelInfo", { shows: "云朵", params: CHANNEL }),
  row("Contacts", {
    variant: "of a channel",
    shows: "云朵",
    params: { title: "频道成员", type: "channel_members", channelId: "C2" },
  }),
];
