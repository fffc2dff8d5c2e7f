import { fieldsOf } from "../../input";
import { route } from "../../route";
import { setMember } from "../../world/lists";
import { commentsOn } from "../comments";
import { visibleFarm } from "./visible";

const comments = commentsOn(visibleFarm);

export const farmCommentRoutes = [
  route("GET /farm/review/list/:farm_id", (call) => comments.page(call, call.params.farm_id)),
  route("GET /farm/review/:id", comments.thread),

  route("POST /farm/review/farm", (call) => {
    const { farm_id, message, review_id } = fieldsOf<Record<string, string>>(call.body);
    comments.add(call, farm_id, message, review_id);
  }),
  route("DELETE /farm/review/farm/cancel/:id", comments.remove),

  route("POST /farm/like/review", (call) => {
    const { liked_by } = comments.find(call, fieldsOf<{ review_reply_id: string }>(call.body).review_reply_id);
    setMember(liked_by, call.user.user_id, !liked_by.includes(call.user.user_id));
  }),
];
