import { View } from "react-native";
import { pixel, radius, rem, request, safePaddingTop, space, themed, Utils, usePagedList, useParams } from "@/common";
import { byDay, Page, PagedList, Picture, Text, ThemeBackgroundContainer } from "@/components";
import type { LinkageLogRecord } from "@/records";

const DAYS = byDay((entry: LinkageLogRecord) => entry.collect_time);

const renderEntry = (entry: LinkageLogRecord, index: number) => <LinkageLogItem entry={entry} first={index === 0} />;

/** When a rule has fired, day by day; without an id, all rules. */
export function LinkageLog() {
  const { id, name } = useParams("LinkageLog");
  const styles = useStyles();
  const log = usePagedList(
    (page_no) => request("getLinkageLog", { query: { page_no, page_size: 50, config_id: id } }),
    { keyOf: (entry) => entry.id },
  );

  const list = <PagedList list={log} sections={DAYS} empty="暂无数据" renderItem={renderEntry} />;
  if (name === undefined) return <ThemeBackgroundContainer style={styles.bare}>{list}</ThemeBackgroundContainer>;
  return <Page title={`${name}日志`}>{list}</Page>;
}

function LinkageLogItem({
  entry: { name, content, collect_time },
  first,
}: {
  entry: LinkageLogRecord;
  first: boolean;
}) {
  const styles = useStyles();
  return (
    <View accessible style={styles.row}>
      <View style={styles.timeline}>
        <View style={styles.thread} />
        <View style={styles.dot} />
      </View>
      <View style={[styles.entry, !first && styles.parted]}>
        <View style={styles.head}>
          <Picture name="IconLinkageFill" size={18} />
          <Text bold numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text size="caption" tone="textSub">
            {collect_time ? Utils.formatDate(new Date(collect_time * 1000)).timeStr : ""}
          </Text>
        </View>
        <Text tone="textSub">{content}</Text>
      </View>
    </View>
  );
}

const DOT = rem(6);
const HEAD = rem(20);

const useStyles = themed((color) => ({
  bare: { paddingTop: safePaddingTop },
  row: { flexDirection: "row", paddingLeft: space.s, backgroundColor: color.card },
  timeline: { width: rem(30), alignItems: "center" },
  thread: { flex: 1, width: rem(2), backgroundColor: color.hairline },
  dot: {
    position: "absolute",
    top: space.m + (HEAD - DOT) / 2,
    width: DOT,
    height: DOT,
    borderRadius: radius.full,
    backgroundColor: color.textTip,
  },
  entry: { flex: 1, gap: space.xs, paddingVertical: space.m, paddingRight: space.l },
  parted: { borderTopWidth: pixel, borderColor: color.hairline },
  head: { minHeight: HEAD, flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flex: 1 },
}));
