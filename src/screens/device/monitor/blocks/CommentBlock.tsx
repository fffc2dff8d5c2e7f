import { StyleSheet, View } from "react-native";
import {
  confirm,
  deleteComment,
  fetchComments,
  navigate,
  space,
  Utils,
  useAppEvent,
  useInFlight,
  useLoad,
  write,
} from "@/common";
import { LoadState, Section, SectionLink } from "@/components";
import { CommentItem, useCommentPraise } from "@/components/conversation";
import type { DeviceRef } from "@/records";

const targetOf = ({ device_id, device_type }: DeviceRef) =>
  ({ type: "device", deviceID: device_id, deviceType: device_type }) as const;

export const openComments = (device: DeviceRef) => navigate("CommentList", targetOf(device));

/** The first comment on the device, and the way to all of them. */
export function CommentBlock({ device }: { device: DeviceRef }) {
  const first = useLoad(() => fetchComments(targetOf(device), { page_no: 0, page_size: 1 }), {
    query: device.device_id,
  });
  const [comment] = Utils.rowsOf(first.data?.data_list);
  useAppEvent("refresh_comment_list", first.reload);

  const open = (messageID: string) => navigate("CommentDetail", { ...targetOf(device), messageID });

  const togglePraise = useCommentPraise("device", (id, patch) =>
    first.update((page) => ({
      ...page,
      data_list: Utils.rowsOf(page.data_list).map((row) => (row.id === id ? { ...row, ...patch } : row)),
    })),
  );

  const [remove] = useInFlight(async (id: string) => {
    if (!(await confirm("是否删除此条评论?"))) return;
    if (!(await write(deleteComment("device", id), { cover: false }))) return;
    // Should the next one fail to load, the deleted one must not stay.
    first.update((page) => ({ ...page, data_list: [] }));
    await first.reload();
  });

  return (
    <Section title="设备评论" accessory={<SectionLink title="查看评论" onPress={() => openComments(device)} />}>
      {comment ? (
        <View style={styles.row}>
          <CommentItem
            message={comment}
            index={0}
            onPress={open}
            onReplyPress={open}
            onPraisePress={() => togglePraise(comment)}
            onDeletePress={remove}
          />
        </View>
      ) : (
        <LoadState load={first} isEmpty empty="暂无评论" size="line" />
      )}
    </Section>
  );
}

// The row brings margins of its own.
const styles = StyleSheet.create({ row: { marginHorizontal: -space.l, marginTop: -space.s, marginBottom: -space.m } });
