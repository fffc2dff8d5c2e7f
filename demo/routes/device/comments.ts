import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import type { DeviceComment } from "../../world/deviceComments";
import { setMember } from "../../world/lists";
import { readableDevice } from "./readable";

const commentsWhere = ({ world }: Call, test: (comment: DeviceComment) => boolean) =>
  [...world.deviceComments.values()].filter(test);

const repliesTo = (call: Call, { id }: DeviceComment) => commentsWhere(call, ({ host_id }) => host_id === id);

function commentOf(call: Call<"id">) {
  const comment = call.world.deviceComments.get(call.params.id) ?? refuse(404, "评论不存在");
  readableDevice(call, comment.device_id);
  return comment;
}

function commentRow({ world, user }: Call, { id, parent_id, user_id, message, create_at, liked_by }: DeviceComment) {
  const { nick_name, head_picture } = world.user(user_id);
  return {
    id,
    parent_id,
    user_id,
    nick_name,
    head_picture,
    message,
    create_at,
    praise_count: liked_by.length,
    has_praise: Number(liked_by.includes(user.user_id)),
    owner: Number(user_id === user.user_id),
  };
}

export const deviceCommentRoutes = [
  route("GET /device/interaction/message/:device_id", (call) => {
    const { device_id } = readableDevice(call, call.params.device_id);
    const hosts = commentsWhere(call, (comment) => comment.device_id === device_id && comment.host_id === null);
    const { data_list, ...paging } = page(
      hosts.sort((a, b) => b.create_at - a.create_at),
      call.query,
    );
    const withReplies = (host: DeviceComment) => ({
      ...commentRow(call, host),
      back: repliesTo(call, host).map((reply) => commentRow(call, reply)),
    });
    return { data_list: data_list.map(withReplies), ...paging };
  }),

  route("POST /device/interaction/message/:id", (call) => setMember(commentOf(call).liked_by, call.user.user_id, true)),

  route("DELETE /device/interaction/message/praise/:id", (call) =>
    setMember(commentOf(call).liked_by, call.user.user_id, false),
  ),

  route("DELETE /device/interaction/message/:id", (call) => {
    const comment = commentOf(call);
    if (comment.user_id !== call.user.user_id) refuse(403, "只能删除自己的评论");
    for (const { id } of [comment, ...repliesTo(call, comment)]) call.world.deviceComments.delete(id);
  }),
];
