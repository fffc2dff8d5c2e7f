import type { RouteTable } from "@/common";
import type { ChannelRecord, CommentTarget, DeviceRef, LiveRoomRecord } from "@/records";
import type { ContactSource } from "./contacts/requests";

interface Params {
  MessageCenter: undefined;
  MessageList: { type: number; title?: string };
  PrivateLetter: undefined;
  ChatRoom: { target_user_id: string; target_name: string; session_id?: string; callback?: (content: string) => void };
  Contacts: ContactSource & { title?: string };
  CommentList: CommentTarget;
  CommentDetail: CommentTarget & { messageID: string };
  PersonalInfo: { user_id: string | number; no_private_btn?: boolean };
  ShareMenu: { options?: { menuItems?: string[]; onSelect?: (key: string) => void } };
  ShareConfig: {
    deviceID: string;
    deviceType: number;
    deviceName: string;
    owner: number;
    /** Absent while it is not known. */
    openRange?: number | null;
    whereToShare: "session" | "timeline";
  };
  VideoPage: {
    data: Partial<DeviceRef> & { videoPath?: string; poster?: string; danmuMode?: boolean; live_id?: string };
  };
  Collection: undefined;
  LiveRoom: { roomInfo: LiveRoomRecord };
  LiveRecord: { device_id: string };
  ChannelList: undefined;
  ChannelSearch: undefined;
  ChannelRoom: { channel: ChannelRecord };
  ChannelInfo: { channel: ChannelRecord };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const socialRoutes: RouteTable<Params> = {
  MessageCenter: { load: () => import("./messages/MessageCenter") },
  MessageList: { id: (p) => p.type, load: () => import("./messages/MessageList") },
  PrivateLetter: { load: () => import("./letters/PrivateLetter") },
  ChatRoom: { id: (p) => p.target_user_id, load: () => import("./letters/ChatRoom") },
  Contacts: { id: "each", load: () => import("./contacts/Contacts") },
  CommentList: {
    id: (p) => (p.type === "device" ? p.deviceID : p.farmID),
    load: () => import("./comments/CommentList"),
  },
  CommentDetail: { kind: "overlay", id: (p) => p.messageID, load: () => import("./comments/CommentDetail") },
  PersonalInfo: { id: (p) => p.user_id, load: () => import("./person/PersonalInfo") },
  ShareMenu: { kind: "overlay", id: "each", load: () => import("./share/ShareMenu") },
  ShareConfig: { id: "each", load: () => import("./share/ShareConfig") },
  VideoPage: { id: (p) => p.data.videoPath, load: () => import("./video/VideoPage") },
  Collection: { load: () => import("./collection/Collection") },
  LiveRoom: { id: (p) => p.roomInfo.device_id, load: () => import("./live/LiveRoom") },
  LiveRecord: { id: (p) => p.device_id, load: () => import("./video/LiveRecord") },
  ChannelList: { load: () => import("./channels/ChannelList") },
  ChannelSearch: { load: () => import("./channels/ChannelSearch") },
  ChannelRoom: { id: (p) => p.channel.id, load: () => import("./channels/ChannelRoom") },
  ChannelInfo: { id: (p) => p.channel.id, load: () => import("./channels/ChannelInfo") },
};
