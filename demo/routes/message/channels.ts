import { fieldsOf, numberIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { type Channel, isMember, messageRecord, newChannel, roleIn } from "../../world/channels";
import { setMember } from "../../world/lists";

const namedChannel = ({ world, params }: Call<"id">) => world.channels.get(params.id) ?? refuse(404, "频道不存在");

function joinedChannel(call: Call<"id">) {
  const channel = namedChannel(call);
  return isMember(channel, call.user.user_id) ? channel : refuse(403, "权限不足");
}

function nameIn(body: unknown) {
  const { name } = fieldsOf<Channel>(body);
  if (typeof name !== "string" || !name.trim()) refuse(400, "频道名称不能为空");
  return name.length <= 50 ? name : refuse(400, "频道名称不能超过50字");
}

function channelRecord({ world, user: { user_id } }: Call, channel: Channel) {
  const { id, name, members, creator } = channel;
  const messages = isMember(channel, user_id) ? channel.messages : [];
  const last = messages.at(-1);
  return {
    id,
    name,
    user_id: creator,
    owner: roleIn(channel, user_id),
    header_picture: members.flatMap((member) => world.user(member).head_picture ?? []).join(","),
    is_sys_default: Number(creator === null),
    is_top: Number(channel.pinnedBy.includes(user_id)),
    is_no_notification: 0,
    unread_count: messages.length - (last ? (channel.seen.get(user_id) ?? 0) : 0),
    ...(last && { content: last.content, nick_name: world.user(last.userId).nick_name, send_time: last.sendTime }),
  };
}

const pin = (pinned: boolean) => (call: Call<"id">) =>
  setMember(joinedChannel(call).pinnedBy, call.user.user_id, pinned);

export const channelRoutes = [
  route("GET /message/channel/channel/list/complex", (call) => {
    const joined = [...call.world.channels.values()].filter((channel) => isMember(channel, call.user.user_id));
    const records = joined.map((channel) => channelRecord(call, channel));
    return page(
      records.sort((a, b) => b.is_top - a.is_top),
      call.query,
    );
  }),

  route("GET /message/channel/channel/search", (call) =>
    [...call.world.channels.values()]
      .filter(({ name }) => name.includes(call.query.get("search_str") ?? ""))
      .map((channel) => channelRecord(call, channel)),
  ),

  route("POST /message/channel/create", ({ world, user, body }) => {
    const name = nameIn(body);
    const id = world.newId("C");
    world.channels.set(id, newChannel(id, name, user.user_id));
  }),

  route("POST /message/channel/enter/:id", (call) => setMember(namedChannel(call).members, call.user.user_id, true)),

  route("POST /message/channel/channel/top/:id", pin(true)),
  route("DELETE /message/channel/channel/top/:id", pin(false)),

  route("PUT /message/channel/channel/profile/:id", (call) => {
    const channel = namedChannel(call);
    if (channel.creator !== call.user.user_id) refuse(403, "权限不足");
    channel.name = nameIn(call.body);
  }),

  route("GET /message/channel/channel/member/list/:id", (call) =>
    joinedChannel(call).members.map((member) => {
      const { user_id, nick_name, head_picture } = call.world.user(member);
      return { user_id, nick_name, avatar: head_picture };
    }),
  ),

  route("GET /message//channel/chat/record/listBySendTime/:id", (call) => {
    const channel = joinedChannel(call);
    const before = numberIn(call.query, "send_time");
    return channel.messages
      .filter(({ sendTime }) => sendTime < before)
      .reverse()
      .slice(0, numberIn(call.query, "limit"))
      .map((message) => messageRecord(call.world, channel, message));
  }),
];
