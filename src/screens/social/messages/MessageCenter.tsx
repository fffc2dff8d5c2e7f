import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import {
  Constants,
  fetchUnreadCounts,
  hasMessageNotRead,
  NotificationService,
  openMessageCategory,
  palettes,
  radius,
  rem,
  request,
  space,
  useLoad,
  useReturn,
  write,
} from "@/common";
import { NavButton, Page, Picture, Press, ROW_LAYOUT, RowArrow, RowGroup, Text } from "@/components";
import { setMessageFlag, store } from "@/store";

/** The categories, card by card. */
const CARDS = [
  [0, 10, 13],
  [6, 5],
  [8, 7, 12, 11],
  [4, 2, 3, 1],
];

export function MessageCenter() {
  const counts = useLoad(fetchUnreadCounts, { live: true });
  const anyUnread = counts.data && hasMessageNotRead(counts.data);
  useReturn(counts.reload);

  useEffect(() => {
    if (counts.data) store.dispatch(setMessageFlag(hasMessageNotRead(counts.data)));
  }, [counts.data]);

  const setAllRead = async () => {
    if (!(await write(request("setAllMessageRead"), { cover: false }))) return;
    NotificationService.clearBadges();
    // The effect above no longer runs for a user who has left meanwhile.
    store.dispatch(setMessageFlag(false));
    counts.update(() => ({}));
  };

  return (
    <Page title="消息中心" right={anyUnread && <NavButton label="全部已读" onPress={setAllRead} />} scroll padded>
      {CARDS.map((types) => (
        <RowGroup key={types[0]} style={styles.card}>
          {types.map((type) => (
            <RowItem key={type} type={type} unread={Number(counts.data?.[type]) || 0} />
          ))}
        </RowGroup>
      ))}
    </Page>
  );
}

function RowItem({ type, unread }: { type: number; unread: number }) {
  const { title = "", icon } = Constants.MESSAGE_LOG_TYPE[type] ?? {};
  return (
    <Press
      label={unread ? `${title} ${unread} 条未读` : title}
      onPress={() => openMessageCategory(type)}
      style={styles.row}
    >
      <Picture name={icon} size={32} />
      <Text size="lead" bold style={styles.title}>
        {title}
      </Text>
      {unread > 0 && (
        <View style={styles.badge}>
          <Text size="caption" bold tone="onColor">
            {unread}
          </Text>
        </View>
      )}
      <RowArrow />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.m },
  row: { ...ROW_LAYOUT, paddingVertical: space.m },
  title: { flex: 1 },
  badge: {
    minWidth: rem(20),
    minHeight: rem(20),
    paddingHorizontal: space.xs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radius.full,
    // The red of the dots is too light under a number.
    backgroundColor: palettes.light.danger,
  },
});
