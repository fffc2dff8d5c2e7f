import { useRef, useState } from "react";
import { fetchComments, navigate, useAppEvent, usePagedList, useParams } from "@/common";
import { Line, Page, PagedList } from "@/components";
import { ChatInputer, type ChatInputerHandle, CommentItem, useCommentPraise } from "@/components/conversation";
import type { CommentRecord } from "@/records";
import { askAndDelete, isAmong, sendComment } from "./commenting";

export function CommentList() {
  const target = useParams("CommentList");
  const comments = usePagedList<CommentRecord>((page_no) => fetchComments(target, { page_no, page_size: 20 }), {
    keyOf: (comment) => comment.id,
    query: target,
  });
  const bar = useRef<ChatInputerHandle>(null);
  // The list starts at its top again after each comment sent, for that is where it stands.
  const [sentCount, setSentCount] = useState(0);
  const togglePraise = useCommentPraise(target.type, comments.update);
  useAppEvent("refresh_comment_list", comments.reload);

  const open = (messageID: string) => navigate("CommentDetail", { ...target, messageID });

  const onCommentDelete = async (id: string) => {
    if (await askAndDelete(target, id)) comments.remove(id);
  };

  const onSend = async (text: string) => {
    const sent = await sendComment(target, text);
    if (sent) void comments.refresh().then(() => setSentCount((count) => count + 1));
    return sent;
  };

  return (
    <Page title="评论">
      <PagedList
        key={sentCount}
        list={comments}
        pull={false}
        empty="还没有评论，来说两句吧"
        onDrag={() => bar.current?.hideEmojiPicker()}
        renderItem={(comment) => (
          <>
            <CommentItem
              message={comment}
              onPress={open}
              onReplyPress={open}
              onPraisePress={() => togglePraise(comment)}
              onDeletePress={onCommentDelete}
            />
            <Line inset={62} />
          </>
        )}
      />
      <ChatInputer
        ref={bar}
        placeholder="我也说两句"
        onSend={onSend}
        hasArrived={(text, since) => isAmong(comments.rows, text, since)}
      />
    </Page>
  );
}
