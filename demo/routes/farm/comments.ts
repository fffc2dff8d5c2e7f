import { fieldsOf } from "../../input";
import { route } from "../../route";
import { commentsOn } from "../comments";
import { farmAsSubject } from "../subjects";
import { visibleFarm } from "./visible";

const comments = commentsOn((call, id) => farmAsSubject(visibleFarm(call, id)));

export const farmCommentRoutes = [
  route("GET /farm/review/list/:farm_id", (call) => comments.page(call, call.params.farm_id)),
  route("GET /farm/review/:id", comments.thread),

  route("POST /farm/review/farm", (call) => {
    const { farm_id, message, review_id } = fieldsOf<Record<string, string>>(call.body);
    comments.add(call, farm_id, message, review_id);
  }),
  route("DELETE /farm/review/farm/cancel/:id", comments.remove),

  route("POST /farm/like/review", (call) => {
    const comment = comments.find(call, fieldsOf<{ review_reply_id: string }>(call.body).review_reply_id);
    comments.setLike(call, comment, !comment.liked_by.includes(call.user.user_id));
  }),
];
