import { fieldsOf } from "../../input";
import { type Call, route } from "../../route";
import { commentsOn } from "../comments";
import { deviceAsSubject } from "../subjects";
import { readableDevice } from "./readable";

const comments = commentsOn((call, id) => deviceAsSubject(readableDevice(call, id)));

const setLike = (call: Call<"id">, likes: boolean) =>
  comments.setLike(call, comments.find(call, call.params.id), likes);

export const deviceCommentRoutes = [
  route("GET /device/interaction/message/:device_id", (call) => comments.page(call, call.params.device_id)),
  route("GET /device/interaction/message/child/:id", comments.thread),

  route("POST /device/interaction/message", (call) => {
    const { device_id, message, parent_id } = fieldsOf<Record<string, string>>(call.body);
    comments.add(call, device_id, message, parent_id);
  }),
  route("DELETE /device/interaction/message/:id", comments.remove),

  route("POST /device/interaction/message/:id", (call) => setLike(call, true)),
  route("DELETE /device/interaction/message/praise/:id", (call) => setLike(call, false)),
];
