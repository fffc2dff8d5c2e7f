import type { Demo } from "../demo";
import { type Channel, isMember, messageRecord, roleIn } from "../world/channels";
import { setMember } from "../world/lists";
import type { Handler, Message } from "./handler";

type Act = (demo: Demo, channel: Channel, userId: string, message: Message) => Message | undefined;

/** A frame counts only from a member. What `act` returns goes to all who were members before it, the sender too. */
function relayed(type: string, act: Act): Handler {
  return (demo, { user_id }, message) => {
    const channel = demo.world.channels.get(String(message.channelId));
    if (!channel || !user_id || !isMember(channel, user_id)) return;
    const receivers = [...demo.world.users.keys()].filter((id) => isMember(channel, id));
    const news = act(demo, channel, user_id, message);
    if (!news) return;
    const sender = { userId: user_id, userName: demo.world.user(user_id).nick_name ?? "", channelId: channel.id };
    demo.later(() => demo.sockets.tellUsers(receivers, { type, message: { ...sender, ...news } }));
  };
}

const memberList = ({ world }: Demo, channel: Channel) => ({
  channelMemberList: channel.members.map((userId) => {
    const { nick_name, head_picture } = world.user(userId);
    return { userId, userName: nick_name ?? "", avatar: head_picture ?? "", owner: String(roleIn(channel, userId)) };
  }),
});

export const channelHandlers: Record<string, Handler> = {
  CU001: relayed("CU001", function enter(demo, channel, userId) {
    channel.seen.set(userId, channel.messages.length);
    return memberList(demo, channel);
  }),

  CU002: relayed("CU002", function say(demo, channel, userId, { content = "", randomNum }) {
    const lastSendTime = channel.messages.at(-1)?.sendTime ?? 0;
    const message = { userId, content: String(content), sendTime: Math.floor(demo.now() / 1000) };
    channel.seen.set(userId, channel.messages.push(message));
    return { ...messageRecord(demo.world, channel, message), lastSendTime, randomNum };
  }),

  CU003: relayed("CU003", function quit(demo, channel, userId) {
    if (channel.creator === null || channel.creator === userId) return;
    for (const users of [channel.members, channel.pinnedBy]) setMember(users, userId, false);
    return memberList(demo, channel);
  }),

  CU004: relayed("CU004", function remove({ world }, channel, userId) {
    if (channel.creator !== userId) return;
    world.channels.delete(channel.id);
    return { channelName: channel.name };
  }),
};
