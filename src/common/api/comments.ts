import type { CommentRecord, CommentTarget, PagedListRecord } from "@/records";
import { request } from "../request";

type Kind = CommentTarget["type"];

/** A page of the comments on a device or a farm, each with its replies. */
export const fetchComments = (target: CommentTarget, query: { page_no: number; page_size: number }) =>
  target.type === "device"
    ? request<PagedListRecord<CommentRecord>>("GET", "getDeviceComment", { path: [target.deviceID], query })
    : request<PagedListRecord<CommentRecord>>("GET", "getCommentsOfFarm", { path: [target.farmID], query });

/** Deletes one of the user's own comments, with its replies. */
export const deleteComment = (type: Kind, id: string) =>
  request("DELETE", type === "device" ? "delDeviceComment" : "delFarmComment", { path: [id] });

/** Likes a comment or takes the like back. For a farm's comment the server only knows how to toggle. */
export function saveCommentPraise(type: Kind, id: string, on: boolean) {
  if (type === "farm") return request("POST", "updateFarmCommentPraiseStatus", { body: { review_reply_id: id } });
  return on
    ? request("POST", "praiseDeviceComment", { path: [id] })
    : request("DELETE", "cancelPraiseDeviceComment", { path: [id] });
}
