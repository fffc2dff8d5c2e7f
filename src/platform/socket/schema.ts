// The wire format of the live connection: for each field its number, its type and whether it repeats.
// The demo service reads this table too, so it imports nothing.

/** The envelope: the only thing that a WebSocket frame ever holds. */
export const Frame = { messageType: [1, "string"], payload: [2, "bytes"] } as const;

const RoomUserInfo = { userId: [1, "string"], nickName: [2, "string"], userHeaderImage: [3, "string"] } as const;

const ChannelMember = {
  userId: [1, "string"],
  userName: [2, "string"],
  avatar: [3, "string"],
  owner: [4, "string"],
  status: [5, "string"],
} as const;

const Login = { userId: [1, "string"], token: [2, "string"], fromType: [3, "int32"] } as const;
const Status = { status: [1, "int32"] } as const;
const ServerTime = { serverTime: [1, "int32"] } as const;
const UserInRoom = { userId: [1, "string"], roomId: [2, "string"] } as const;
const UserInChannel = { userId: [1, "string"], channelId: [2, "string"] } as const;
const ChannelChange = { userId: [1, "string"], userName: [2, "string"], channelId: [3, "string"] } as const;
const Members = { channelMemberList: [4, ChannelMember, "repeated"] } as const;

/** Every message type with its fields from client to server (`C2S`) and from server to client (`S2C`). */
export const schema = {
  /** Heartbeat; `serverTime` is in epoch seconds. */
  S10001: { C2S: { id: [1, "string"], fromType: [2, "int32"] }, S2C: ServerTime },
  S10002: { C2S: { id: [1, "string"], time: [2, "string"] }, S2C: ServerTime },
  /** Login; `status` 1 means logged in. */
  S10003: { C2S: Login, S2C: Status },
  /** Enter a live room. */
  S10004: { C2S: UserInRoom, S2C: { ...Status, roomOwner: [2, RoomUserInfo] } },
  /** Leave a live room. */
  S10005: { C2S: UserInRoom, S2C: Status },
  /** A message in a live room. */
  S10006: { S2C: { ...RoomUserInfo, content: [4, "string"], time: [5, "int32"], type: [6, "int32"] } },
  /** The users in a live room. */
  S10007: { S2C: { userInfoList: [1, RoomUserInfo, "repeated"] } },
  /** A comment on live video. */
  S10008: {
    C2S: { userId: [1, "string"], content: [2, "string"], roomId: [3, "string"], videoTime: [4, "int32"] },
    S2C: Status,
  },
  S10009: { C2S: Login },
  /** Enter a chat channel. */
  CU001: { C2S: UserInChannel, S2C: { ...ChannelChange, ...Members } },
  /** A message in a chat channel. */
  CU002: {
    C2S: { ...UserInChannel, content: [3, "string"], randomNum: [4, "int64"] },
    S2C: {
      userId: [1, "string"],
      userName: [2, "string"],
      avatar: [3, "string"],
      content: [4, "string"],
      owner: [5, "int32"],
      sendTime: [6, "int64"],
      lastSendTime: [7, "int64"],
      channelId: [8, "string"],
      randomNum: [9, "int64"],
    },
  },
  /** A member quits a channel. */
  CU003: { C2S: UserInChannel, S2C: { ...ChannelChange, ...Members } },
  /** The creator deletes a channel. */
  CU004: { C2S: UserInChannel, S2C: { ...ChannelChange, channelName: [4, "string"] } },
  CU005: { C2S: UserInChannel, S2C: { ...Status, channelId: [2, "string"], userId: [3, "string"] } },
  CU006: { S2C: { channelId: [3, "string"], ...Members } },
  /** A server push: `alert` with its payload `alertParameter`, or the silent payload `sms`; payloads are JSON text. */
  S20004: {
    C2S: {},
    S2C: {
      code: [1, "int32"],
      alert: [2, "string"],
      sms: [3, "string"],
      userId: [4, "string"],
      alertParameter: [5, "string"],
    },
  },
} as const;
