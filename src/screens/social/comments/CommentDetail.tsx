import { useState } from "react";
import { Dimensions, ScrollView, StyleSheet, View } from "react-native";
import { emit, rem, rowsOf, space, useColors, useLoad, useParams } from "@/common";
import { Line, LoadState, PopView, SheetHead, Text, useOverlay } from "@/components";
import { ChatInputer, CommentItem, useCommentPraise } from "@/components/conversation";
import type { CommentRecord } from "@/records";
import { askAndDelete, fetchThread, isAmong, sendComment } from "./commenting";

const repliesOf = (root?: CommentRecord) => rowsOf(root?.back);

/** A stray tap beside the sheet must not throw away a half-written answer. */
const stayOpen = () => {};

export function CommentDetail() {
  const { messageID, ...target } = useParams("CommentDetail");
  const { frame, leave } = useOverlay();
  const { fill } = useColors();
  const thread = useLoad(() => fetchThread(target, messageID), { query: messageID, live: true });
  const [chosenID, setChosenID] = useState<string>();

  const root = thread.data?.id ? thread.data : undefined;
  const replies = repliesOf(root);
  const findReply = (id?: string | null) => replies.find((reply) => reply.id === id);
  const replyingTo = findReply(chosenID) ?? root;

  const togglePraise = useCommentPraise(target.type, (id, patch) => {
    const patched = (comment: CommentRecord) => (comment.id === id ? { ...comment, ...patch } : comment);
    thread.update((loaded) => ({ ...patched(loaded), back: repliesOf(loaded).map(patched) }));
  });

  const onCommentDelete = async (id: string) => {
    if (!(await askAndDelete(target, id))) return;
    if (id !== root?.id)
      return thread.update((loaded) => ({ ...loaded, back: repliesOf(loaded).filter((reply) => reply.id !== id) }));
    leave();
    emit("refresh_comment_list");
  };

  const onSend = async (text: string) => {
    if (!(await sendComment(target, text, replyingTo?.id))) return false;
    // Whoever was chosen while the text was on its way is meant for the next one.
    setChosenID((now) => (now === chosenID ? undefined : now));
    void thread.reload();
    return true;
  };

  // The chosen one is shaded: a typed text hides the placeholder that names its author.
  const item = (comment: CommentRecord) => (
    <View key={comment.id} style={comment.id === chosenID && { backgroundColor: fill }}>
      <CommentItem
        message={comment}
        hostMessageID={root?.id}
        replyToMessage={findReply(comment.parent_id)}
        showReplyOverview={false}
        onReplyPress={setChosenID}
        onPraisePress={() => togglePraise(comment)}
        onDeletePress={onCommentDelete}
      />
    </View>
  );

  return (
    <PopView
      {...frame}
      label="评论详情"
      height={Dimensions.get("window").height}
      onMaskPress={stayOpen}
      style={styles.sheet}
    >
      <SheetHead title="评论详情" onClose={leave} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.thread}>
        <LoadState load={thread} isEmpty={!root} empty="评论已不存在">
          {root && item(root)}
          <ReplyHeader />
          {replies.map(item)}
          {replies.length === 0 && (
            <Text tone="textSub" center style={styles.noReply}>
              暂无回复
            </Text>
          )}
        </LoadState>
      </ScrollView>
      {replyingTo && (
        <ChatInputer
          placeholder={`回复${replyingTo.nick_name ?? ""}:`}
          onSend={onSend}
          hasArrived={(text, since) => isAmong(replies, text, since)}
        />
      )}
    </PopView>
  );
}

const ReplyHeader = () => (
  <View style={styles.replyHeader}>
    <Line style={styles.dash} />
    <Text role="heading" aria-level={2} tone="textSub">
      全部回复
    </Text>
    <Line style={styles.dash} />
  </View>
);

const styles = StyleSheet.create({
  // The bar keeps the bottom inset free by itself.
  sheet: { paddingBottom: 0 },
  thread: { flex: 1 },
  replyHeader: { flexDirection: "row", justifyContent: "center", gap: space.m, paddingVertical: space.s },
  dash: { width: rem(40), alignSelf: "center" },
  noReply: { paddingVertical: space.xxl },
});
