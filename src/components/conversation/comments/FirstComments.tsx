import { StyleSheet, View } from "react-native";
import { deleteComment, fetchComments } from "@/common/api/comments";
import { emit, useAppEvent } from "@/common/events";
import { space } from "@/common/layout";
import { useInFlight } from "@/common/loading/useInFlight";
import { useLoad } from "@/common/loading/useLoad";
import { navigate } from "@/common/navigation";
import { confirmRemoval } from "@/common/overlays";
import { write } from "@/common/request";
import { rowsOf } from "@/common/utils/values";
import type { CommentRecord, CommentTarget } from "@/records";
import { LoadState } from "../../states/LoadState";
import { Section, SectionLink } from "../../surfaces/Section";
import { CommentItem } from "./CommentItem";
import { useCommentPraise } from "./useCommentPraise";

interface FirstCommentsProps {
  title: string;
  target: CommentTarget;
  count: number;
  empty: string;
}

/** A section with the first comments on a device or a farm, and the way to all of them. */
export function FirstComments({ title, target, count, empty }: FirstCommentsProps) {
  const first = useLoad(() => fetchComments(target, { page_no: 0, page_size: count }), { query: target, live: true });
  const comments = rowsOf(first.data?.data_list).slice(0, count);
  useAppEvent("commentsChanged", first.reload);

  const change = (rows: (shown: CommentRecord[]) => CommentRecord[]) =>
    first.update((page) => ({ ...page, data_list: rows(rowsOf(page.data_list)) }));

  const open = (messageID: string) => navigate("CommentDetail", { ...target, messageID });

  const togglePraise = useCommentPraise(target.type, (id, patch) =>
    change((rows) => rows.map((row) => (row.id === id ? { ...row, ...patch } : row))),
  );

  const [remove] = useInFlight(async (id: string) => {
    if (!(await confirmRemoval("是否删除此条评论?"))) return;
    if (!(await write(deleteComment(target.type, id), { cover: false }))) return;
    // Should the next one fail to load, the deleted one must not stay.
    change((rows) => rows.filter((row) => row.id !== id));
    emit("commentsChanged");
  });

  return (
    <Section title={title} accessory={<SectionLink title="查看评论" onPress={() => navigate("CommentList", target)} />}>
      <LoadState load={first} isEmpty={comments.length === 0} empty={empty} size="line">
        <View style={styles.rows}>
          {comments.map((comment) => (
            <CommentItem
              key={comment.id}
              message={comment}
              onPress={open}
              onReplyPress={open}
              onPraisePress={() => togglePraise(comment)}
              onDeletePress={remove}
            />
          ))}
        </View>
      </LoadState>
    </Section>
  );
}

// The rows bring margins of their own.
const styles = StyleSheet.create({ rows: { marginHorizontal: -space.l, marginTop: -space.s, marginBottom: -space.m } });
