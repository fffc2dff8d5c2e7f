/** A chat channel. */
export interface ChannelRecord {
  id: string;
  name: string;
  /** 0 creator, 1 member, null not joined. */
  owner?: number | null;
  is_top?: number;
  /** 1 for a system channel, which nobody can leave. */
  is_sys_default?: number;
  /** The pictures of members, with commas between them. */
  header_picture?: string | null;
  /** The last message, its sender's name, and its time in epoch seconds. */
  content?: string | null;
  nick_name?: string | null;
  send_time?: number | null;
  unread_count?: number | null;
}

export interface ChannelMessageRecord {
  userId?: string | null;
  sender_id?: string | null;
  userName?: string | null;
  avatar?: string | null;
  /** The JSON text of a `ChannelMessageContent`. */
  content?: string | null;
  /** Epoch seconds: its own, and those of the message before it. */
  sendTime?: number | null;
  lastSendTime?: number | null;
  /** The sender's number for it, by which they know the server's echo. */
  randomNum?: number;
}

/** A text, or the address of a stored picture. */
export type ChannelMessageContent = ChatInputRecord;

export interface ChannelMemberRecord {
  user_id: string;
  nick_name?: string | null;
  avatar?: string | null;
}

/** The recording of a live. */
export interface LiveVideoRecord {
  id: string;
  live_id?: string;
  video_path?: string;
  /** Epoch seconds. */
  collect_time?: number | null;
}

/** A comment that was sent during a live, so many seconds after its start. */
export interface DanmuRecord {
  video_time: number;
  content?: string | null;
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

/** What is commented on. */
export type CommentTarget = { type: "device"; deviceID: string; deviceType: number } | { type: "farm"; farmID: string };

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

/** An entry of the message centre. */
export interface MessageLogRecord {
  id: string;
  /** Epoch seconds. */
  collect_time?: number | null;
  /** Who caused it: a user's id, "system" or "linkage". */
  operation_user_id?: string | null;
  nick_name?: string | null;
  phone?: string | null;
  head_picture?: string | null;
  message?: string | null;
  /** A JSON text that names what the message is about. */
  extra?: string | null;
}

/** The letters between the user and one other, by the last of them. */
export interface PrivateLetterSessionRecord {
  session_id: string;
  /** The other one, whose name and picture follow. */
  user_id: string;
  nick_name?: string | null;
  head_picture?: string | null;
  content?: string | null;
  /** Epoch seconds. */
  create_at?: number | null;
  un_read_count?: number | null;
}

export interface PrivateLetterRecord {
  id?: string | number;
  content?: string | null;
  /** Epoch seconds. */
  create_at?: number | null;
  /** The author, whose name and picture follow. */
  f_user_id?: string | number | null;
  f_nick_name?: string | null;
  f_header_picture?: string | null;
  /** Of the share robot's notices: a JSON text that says what was shared, and where it lies. */
  parameter?: string | null;
}

/** What everybody may see of a user. */
export interface PublicProfileRecord {
  nick_name?: string | null;
  sex?: number | null;
  head_picture?: string | null;
  /** Epoch seconds. */
  create_at?: number | null;
  /** How many they share. */
  farm_count?: number | null;
  device_count?: number | null;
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

/** An entry of the home tab's message bar. */
export interface HomeMessageRecord {
  id: string;
  title?: string | null;
  message?: string | null;
  /** A category of the message centre, or 14 for a policy notice. */
  message_type: number;
  /** For a policy notice, the JSON text of the policy's `id`, `href` and `title`. */
  extra?: string | null;
  /** Taken out of `extra` by the app. */
  href?: string;
}

/** By category of `MESSAGE_LOG_TYPE`; one without unread messages may be missing. */
export type UnreadCountsRecord = Partial<Record<string, number | null>>;
