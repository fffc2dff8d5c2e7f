import { inTurn, range, tableOf, userIds } from "./lists";
import type { Setting } from "./setting";
import { DAY, HOUR } from "./time";
import { MAIN_USER, NEIGHBOUR, type WithUsers } from "./users";

interface ChannelMessage {
  userId: string;
  /** A JSON text of `type` and `content`, or whatever a client has sent. */
  content: string;
  sendTime: number;
}

export interface Channel {
  id: string;
  name: string;
  /** Null for a system channel, of which everybody is a member. */
  creator: string | null;
  members: string[];
  pinnedBy: string[];
  /** Oldest first. */
  messages: ChannelMessage[];
  /** How many of the messages each user has seen. */
  seen: Map<string, number>;
}

const TALK = [
  "今天棚里最高到了三十二度，顶风口全开了。",
  "我这边也一样，下午补了一遍水。",
  "叶背有白粉虱，大家都用什么办法？",
  "先挂黄板，三天看一次。",
  "好，明早就去挂。",
];

const text = (content: string) => JSON.stringify({ type: "text", content });

export function newChannel(id: string, name: string, creator: string | null, fields: Partial<Channel> = {}): Channel {
  return {
    id,
    name,
    creator,
    members: creator ? [creator] : [],
    pinnedBy: [],
    messages: [],
    seen: new Map(),
    ...fields,
  };
}

/** Gaps of 180 and 181 seconds in turn; near the end a picture, and a text that is no JSON. */
function longTalk(world: Setting): ChannelMessage[] {
  const special: Record<number, string> = {
    2: JSON.stringify({ type: "image", content: world.media("channel-C2.jpg") }),
    3: "明天上午九点在一号棚集合",
  };
  const messages = range(0, 119).map((back) => ({
    userId: inTurn([NEIGHBOUR, MAIN_USER, "2"], back),
    content: special[back] ?? text(back === 119 ? "频道开张了，欢迎大家。" : inTurn(TALK, 4 - back)),
    sendTime: world.seededAt - HOUR - 180 * back - Math.floor(back / 2),
  }));
  return messages.reverse();
}

export function seedChannels(world: Setting): Map<string, Channel> {
  const said = (userId: string, words: string, ago: number) => [
    { userId, content: text(words), sendTime: world.seededAt - ago },
  ];
  const channels = [
    newChannel("C1", "澄垄大家庭", null, {
      members: userIds(1, 60),
      messages: said("7", "欢迎来到澄垄农场！", 3 * DAY),
    }),
    newChannel("C2", "青禾种植交流", MAIN_USER, {
      members: [MAIN_USER, "2", NEIGHBOUR, ...userIds(10, 13)],
      messages: longTalk(world),
      seen: new Map([[MAIN_USER, 120]]),
    }),
    newChannel("C3", "蓝莓种植互助", NEIGHBOUR, {
      members: [NEIGHBOUR, MAIN_USER, "2"],
      messages: said(NEIGHBOUR, "头茬果下周可以摘了。", DAY),
    }),
    newChannel("C4", "农机调度", MAIN_USER),
    newChannel("C5", "番茄种植技术", NEIGHBOUR, { members: [NEIGHBOUR, ...userIds(14, 17)] }),
    newChannel("C6", "病虫害防治", "10", { members: userIds(10, 11) }),
    newChannel("C7", "农产品产销对接", "20", { members: userIds(20, 31) }),
    ...range(8, world.large ? 1007 : 0).map((n) =>
      newChannel(`C${n}`, `种植小组${n}`, NEIGHBOUR, { members: [NEIGHBOUR, MAIN_USER] }),
    ),
  ];
  return tableOf(channels, ({ id }) => id);
}

export const isMember = (channel: Channel, userId: string) =>
  channel.creator === null || channel.members.includes(userId);

/** A user's `owner` in a channel: 0 its creator, 1 a member, null neither. */
export function roleIn(channel: Channel, userId: string) {
  if (channel.creator === userId) return 0;
  return isMember(channel, userId) ? 1 : null;
}

/** A message as the history and the socket give it. */
export function messageRecord(world: WithUsers, channel: Channel, message: ChannelMessage) {
  const { nick_name, head_picture } = world.user(message.userId);
  const sender = { userName: nick_name ?? "", avatar: head_picture ?? "", owner: roleIn(channel, message.userId) ?? 1 };
  return { ...message, ...sender, channelId: channel.id };
}
