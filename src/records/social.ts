/** A chat channel. */
export interface ChannelRecord {
  id: string;
  name: string;
  /** 0 creator, 1 member, null not joined. */
  owner?: number | null;
  is_top?: number;
}

export interface LiveRoomRecord {
  device_id: string;
  camera1?: string;
  camera2?: string;
  /** 1 live, 0 the device is waking up. */
  status: number;
  /** In minutes. */
  live_time_duration?: number;
  /** In milliseconds. */
  start_time?: number;
}

/** A viewer of a live room. */
export interface RoomUserInfo {
  userId: string;
  nickName?: string;
  userHeaderImage?: string;
}

/** A comment on a device or a farm. */
export interface CommentRecord {
  id: string;
  /** The comment that it answers. */
  parent_id?: string | null;
  user_id?: string;
  nick_name?: string;
  head_picture?: string | null;
  message?: string;
  /** Epoch seconds, or a text that is shown as it is. */
  create_at?: number | string;
  praise_count?: number;
  /** 0 or 1. */
  has_praise?: number;
  /** 1 the viewer's own, 0 another's. */
  owner?: number;
  /** The replies. */
  back?: CommentRecord[] | null;
}

/** What the user gave the chat bar: a text, possibly empty, or the local path of a photo. */
export interface ChatInputRecord {
  type: "text" | "image";
  content: string;
}

/** A text that runs across a video. */
export interface BarrageEntry {
  id: string;
  title: string;
  /** Its track, from 0 at the top. */
  indexOfLine: number;
  /** It has come far enough in for the next text to follow it. */
  isFree: boolean;
}
