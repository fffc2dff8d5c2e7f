// What the list of comments and the sheet of one thread do alike.
import { Constants, confirmRemoval, deleteComment, emitIfDone, request, toast, write } from "@/common";
import type { CommentRecord, CommentTarget, ResultRecord } from "@/records";

/** One comment with all its replies. */
export const fetchThread = ({ type }: CommentTarget, id: string) =>
  request(type === "device" ? "getCommentAndBackById" : "getFarmCommentDetailByID", { path: [id] });

const postComment = (target: CommentTarget, message: string, parentID: string) =>
  target.type === "device"
    ? request("commentDevice", {
        body: { device_id: target.deviceID, device_type: target.deviceType, message, parent_id: parentID },
      })
    : request("submitFarmComment", { body: { farm_id: target.farmID, message, review_id: parentID } });

const changeComments = (sending: Promise<ResultRecord>, message?: string) =>
  emitIfDone("commentsChanged", write(sending, { cover: false, message }));

/** Tells whether the text was sent; without `parentID` it begins a thread of its own. */
export async function sendComment(target: CommentTarget, text: string, parentID = ""): Promise<boolean> {
  if (text.length <= Constants.MAX_WRITTEN_LENGTH) return changeComments(postComment(target, text, parentID));
  toast("评论内容不能超过150字");
  return false;
}

/** Whether the user's text stands among these comments since that time, in epoch seconds. */
export const isAmong = (comments: readonly CommentRecord[], text: string, since: number) =>
  comments.some(({ owner, message, create_at }) => owner === 1 && message === text && Number(create_at) >= since);

/** Asks first, and tells whether the comment is gone. */
export async function askAndDelete({ type }: CommentTarget, id: string): Promise<boolean> {
  if (!(await confirmRemoval("是否删除此评论?", "操作提示"))) return false;
  return changeComments(deleteComment(type, id), "删除成功");
}
