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
