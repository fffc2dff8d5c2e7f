import type { Demo } from "../demo";
import { setMember } from "../world/lists";
import { LIVE_DEVICE, RUNNING_LIVE } from "../world/live";
import type { Line } from ".";
import type { Frame } from "./frames";
import type { Handler } from "./handler";

const DANMU = 0;
const JOINED = 1;

const inRoom = (line: Line) => line.room === LIVE_DEVICE;

function roomUser({ world }: Demo, userId: string | null) {
  const { user_id, nick_name, head_picture } = world.user(userId);
  return { userId: user_id, nickName: nick_name ?? "", userHeaderImage: head_picture ?? "" };
}

const tellRoom = (demo: Demo, frame: () => Frame) => demo.later(() => demo.sockets.tell(inRoom, frame()));

function announce(demo: Demo, userId: string, type: number, content: string) {
  const message = { ...roomUser(demo, userId), content, type, time: Math.floor(demo.now() / 1000) };
  tellRoom(demo, () => ({ type: "S10006", message }));
}

function tellWhoIsThere(demo: Demo) {
  tellRoom(demo, () => {
    const connected = demo.sockets.lines.filter(inRoom).map((line) => line.user_id);
    const userInfoList = [...new Set([...demo.world.roomGuests, ...connected])].map((id) => roomUser(demo, id));
    return { type: "S10007", message: { userInfoList } };
  });
}

/** A connection that leaves its room, by saying so or by closing. */
export function leaveRoom(demo: Demo, line: Line) {
  if (inRoom(line)) tellWhoIsThere(demo);
  line.room = null;
}

/** Somebody for whom the control side acts has no connection that would keep them in the room. */
const isGuest = (demo: Demo, line: Line) => !demo.sockets.lines.includes(line);

export const roomHandlers: Record<string, Handler> = {
  S10004: function enter(demo, line, { roomId }) {
    // Also for a room that does not exist: the connection is not the app-wide one, and gets no pushes.
    if (line.user_id) line.room = String(roomId);
    if (!line.user_id || !inRoom(line)) return { status: 0 };
    if (isGuest(demo, line)) setMember(demo.world.roomGuests, line.user_id, true);
    announce(demo, line.user_id, JOINED, "加入了直播间");
    tellWhoIsThere(demo);
    return { status: 1, roomOwner: roomUser(demo, demo.world.device(LIVE_DEVICE).owner_id) };
  },

  S10005: function leave(demo, line, { roomId }) {
    if (line.user_id && isGuest(demo, line) && roomId === LIVE_DEVICE) {
      setMember(demo.world.roomGuests, line.user_id, false);
      tellWhoIsThere(demo);
    }
    leaveRoom(demo, line);
    return { status: 1 };
  },

  S10008: function say(demo, { user_id }, { roomId, content, videoTime = 0 }) {
    if (!user_id || roomId !== LIVE_DEVICE || !content) return { status: 0 };
    demo.world.danmu.get(RUNNING_LIVE)?.push({ video_time: Number(videoTime), content: String(content) });
    announce(demo, user_id, DANMU, String(content));
    return { status: 1 };
  },
};
