import { FlatList, View } from "react-native";
import { pixel, rem } from "@/common/layout";
import { themed } from "@/common/theme";
import type { CommentRecord } from "@/records";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { CommentRow, type CommentRowProps } from "./CommentRow";

/** A comment with its replies in `data`. */
export interface CommentSection extends CommentRecord {
  data: CommentRowProps["data"][];
  showAll?: boolean;
  sectionIndex: number;
}

/** `replyIndex` is absent for the section's own comment. */
type Report = (id: string, sectionIndex: number, replyIndex?: number) => unknown;

interface Callbacks {
  showAllReply?: (sectionIndex: number, show: boolean) => unknown;
  onAvatarPress?: (userID: string | undefined) => unknown;
  onCommentBtnPress?: (id: string, nickName: string | undefined, sectionIndex: number, replyIndex?: number) => unknown;
  onDelCommentBtnPress?: Report;
  onPraiseBtnPress?: Report;
}

interface ListProps extends Callbacks {
  sections?: readonly CommentSection[];
  onEndReached?: () => void;
  onScrollBeginDrag?: () => void;
}

/** Comments with their replies, folded to the first until the screen sets a section's `showAll`. */
export function CommentSectionList({ sections = [], onEndReached, onScrollBeginDrag, ...on }: ListProps) {
  return (
    <FlatList
      data={sections}
      keyExtractor={(section) => section.id}
      renderItem={({ item }) => <Section section={item} on={on} />}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.5}
      onEndReached={onEndReached}
      onScrollBeginDrag={onScrollBeginDrag}
    />
  );
}

function Section({ section, on }: { section: CommentSection; on: Callbacks }) {
  const { data: replies, showAll, sectionIndex } = section;
  const styles = useStyles();
  const fold = showAll ? "收起" : `展开其他${replies.length - 1}条回复`;

  const propsOf = (data: CommentRowProps["data"], replyIndex?: number): CommentRowProps => ({
    data,
    onAvatarPress: () => on.onAvatarPress?.(data.user_id),
    onCommentBtnPress: () => on.onCommentBtnPress?.(data.id, data.nick_name, sectionIndex, replyIndex),
    onDelCommentBtnPress: () => on.onDelCommentBtnPress?.(data.id, sectionIndex, replyIndex),
    onPraiseBtnPress: () => on.onPraiseBtnPress?.(data.id, sectionIndex, replyIndex),
  });

  return (
    <View style={styles.section}>
      <CommentRow {...propsOf(section)} commentCount={replies.length} />
      {(showAll ? replies : replies.slice(0, 1)).map((reply, index) => (
        <CommentRow key={reply.id} type={1} {...propsOf(reply, index)} />
      ))}
      {replies.length > 1 && (
        <Press label={fold} onPress={() => on.showAllReply?.(sectionIndex, !showAll)} style={styles.fold}>
          <Text tone="textActive">{fold}</Text>
        </Press>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  section: { borderBottomWidth: pixel, borderColor: color.hairline },
  fold: { marginLeft: rem(16 + 45), justifyContent: "center" },
}));
