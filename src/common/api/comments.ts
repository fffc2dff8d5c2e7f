import type { CommentTarget } from "@/records";
import { request } from "../request";

type Kind = CommentTarget["type"];

/** A page of the comments on a device or a farm, each with its replies. */
export const fetchComments = (target: CommentTarget, query: { page_no: number; page_size: number }) =>
  target.type === "device"
    ? request("getDeviceComment", { path: [target.deviceID], query })
    : request("getCommentsOfFarm", { path: [target.farmID], query });

/** Deletes one of the user's own comments, with its replies. */
export const deleteComment = (type: Kind, id: string) =>
  request(type === "device" ? "delDeviceComment" : "delFarmComment", { path: [id] });

/** Likes a comment or takes the like back. For a farm's comment the server only knows how to toggle. */
export function saveCommentPraise(type: Kind, id: string, on: boolean) {
  if (type === "farm") return request("updateFarmCommentPraiseStatus", { body: { review_reply_id: id } });
  return on ? request("praiseDeviceComment", { path: [id] }) : request("cancelPraiseDeviceComment", { path: [id] });
}
