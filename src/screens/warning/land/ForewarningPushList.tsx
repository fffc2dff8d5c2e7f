import { useEffect } from "react";
import { View } from "react-native";
import { pixel, radius, rem, space, themed, toast, Utils, useDictionaries, usePagedList, useParams } from "@/common";
import { byDay, EmptyTip, FixedTheme, Page, PagedList, Picture, Text } from "@/components";
import type { WarningPushRecord } from "@/records";
import { describePush } from "./pushText";
import { fetchLatestPushes, fetchPastPushes } from "./requests";

const DAYS = byDay<WarningPushRecord>((push) => push.collect_time);
const renderPush = (push: WarningPushRecord, index: number) => <WarningItem push={push} first={index === 0} />;

/** The warnings of one land day by day: the latest ones, or all of them page by page. */
export function ForewarningPushList() {
  const { land_id, mode } = useParams("ForewarningPushList");
  const pushes = usePagedList<WarningPushRecord>(
    (page_no) => (mode ? fetchLatestPushes(land_id) : fetchPastPushes(land_id, page_no)),
    { query: [land_id, mode], enabled: Boolean(land_id), keyOf: ({ id }) => id },
  );
  useEffect(() => {
    if (!land_id) toast("地块id为空");
  }, [land_id]);

  return (
    <FixedTheme mode="light">
      <Page title={mode ? "最新警报" : "历史警报"}>
        <PagedList
          list={pushes}
          sections={DAYS}
          pull={false}
          empty={<EmptyTip icon="WarningEmpty" subTip="暂无警报" />}
          endText={null}
          renderItem={renderPush}
        />
      </Page>
    </FixedTheme>
  );
}

function WarningItem({ push, first }: { push: WarningPushRecord; first: boolean }) {
  const styles = useStyles();
  useDictionaries();
  const description = describePush(push, Utils.getDataTypeInfo(push.type_represent).unit ?? "");
  const time = push.collect_time ? Utils.formatDate(new Date(push.collect_time * 1000)).timeStr : "--";

  return (
    <View accessible style={styles.row}>
      <View style={styles.rail}>
        <View style={styles.dot} />
      </View>
      <View style={[styles.texts, !first && styles.parted]}>
        <View style={styles.heading}>
          <Picture name="IconWarning" size={18} />
          <Text size="lead" bold numberOfLines={1} style={styles.name}>
            {push.warn_name}
          </Text>
          <Text tone="textSub">{time}</Text>
        </View>
        <Text size="caption" tone="textSub">
          {push.land_parcel_name}
        </Text>
        {description ? <Text>{description}</Text> : null}
      </View>
    </View>
  );
}

const DOT = rem(9);

const useStyles = themed((color) => ({
  row: { flexDirection: "row", backgroundColor: color.card },
  rail: {
    width: 1,
    marginLeft: space.l + rem(6),
    marginRight: space.l,
    alignItems: "center",
    backgroundColor: color.hairline,
  },
  dot: { width: DOT, height: DOT, marginTop: rem(19), borderRadius: radius.full, backgroundColor: "#C4CACF" },
  texts: { flex: 1, gap: space.xs, paddingVertical: space.m, paddingRight: space.l },
  parted: { borderTopWidth: pixel, borderColor: color.hairline },
  heading: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flex: 1 },
}));
