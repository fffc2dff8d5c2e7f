import { memo, use, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import {
  Collected,
  collectedAt,
  collectedValue,
  collectedValues,
  dayText,
  isSilent,
  rem,
  rowsOf,
  space,
  Utils,
  useDictionaries,
  useLoad,
  wholeDays,
} from "@/common";
import { DeviceStatus, LatestValue, Line, LoadState, Picture, StateTag, Text } from "@/components";
import type { DeviceRef } from "@/records";
import { LatestValueGrid } from "../LatestValueGrid";
import { fetchLatest } from "../requests";
import { CURVE_HEIGHT, TodayCurve } from "./TodayCurve";
import { mainTypeOf, todayOf } from "./today";

/** A day has no more rows than seconds. */
const WHOLE_DAY = { page_no: 0, page_size: 86_400 };

function sinceMidnight() {
  const now = new Date();
  return { ...wholeDays(now), end_time: Utils.formatDate(now).completeDateStr };
}

/** The latest main value with its age, today's course of it, and the other latest values. */
export const CollectDataBlock = memo(function CollectDataBlock({ device }: { device: DeviceRef }) {
  const { device_id, device_type } = device;
  const status = use(DeviceStatus);
  useDictionaries();
  const load = useLoad(() => fetchLatest(device), { query: device_id, live: true });
  const latest = load.data;
  const samples = useLoad(() => Collected.history(device, sinceMidnight(), WHOLE_DAY), {
    query: device_id,
    live: true,
  });
  const rows = samples.data?.data_list;
  const today = useMemo(() => todayOf(rowsOf(rows), device_type), [rows, device_type]);

  const mainType = mainTypeOf(latest, device_type);
  if (mainType === undefined)
    return <LoadState load={load} isEmpty={load.loading || Boolean(load.error)} size="line" />;
  const main = collectedValue(mainType, latest?.[mainType]);
  const reportedAt = collectedAt(latest);
  const age = Utils.getRelativeDateStr(reportedAt?.getTime());
  const reportedToday = reportedAt && dayText(reportedAt) === dayText(Date.now());

  return (
    <View role="group" aria-label="最新数据" style={styles.block}>
      <View>
        <View style={styles.main}>
          <LatestValue size="figure" numberOfLines={1} style={styles.value}>
            {main.text}
            <LatestValue size="lead">{main.unit && ` ${main.unit}`}</LatestValue>
          </LatestValue>
          <Text tone="textSub" numberOfLines={1} style={styles.name}>
            {main.name}
          </Text>
          {isSilent(status) && (
            <View style={styles.state}>
              <StateTag status={status} />
            </View>
          )}
        </View>
        <View style={styles.row}>
          <Text size="caption" tone="textSub" style={styles.age}>
            {age && `${age} 更新`}
          </Text>
          {today && <Extreme label="今日最高" icon="IconMax" type={today.type} value={today.max} />}
          {today && <Extreme label="今日最低" icon="IconMin" type={today.type} value={today.min} />}
        </View>
      </View>
      {(today || reportedToday) && (
        <LoadState load={samples} isEmpty={!today} empty={null} coverHeight={0} style={styles.curve}>
          {today && <TodayCurve today={today} />}
        </LoadState>
      )}
      <LatestValueGrid values={collectedValues(latest).filter(({ type }) => type !== mainType)} />
      <Line style={styles.line} />
    </View>
  );
});

function Extreme({ label, icon, type, value }: { label: string; icon: PictureKey; type: number; value: number }) {
  const { textWithUnit } = collectedValue(type, value);
  return (
    <View accessible role="img" aria-label={`${label} ${textWithUnit}`} style={styles.extreme}>
      <Text>{textWithUnit}</Text>
      <Picture name={icon} size={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.l, paddingBottom: space.s, gap: space.s },
  main: { flexDirection: "row", alignItems: "baseline", gap: space.s },
  value: { flexShrink: 0, lineHeight: rem(46) },
  name: { flexShrink: 1 },
  state: { marginLeft: "auto", alignSelf: "center" },
  row: { height: rem(22), flexDirection: "row", alignItems: "center", gap: space.m },
  age: { flex: 1 },
  curve: { height: CURVE_HEIGHT },
  extreme: { flexDirection: "row", alignItems: "center", gap: space.xs },
  line: { marginTop: space.s },
});
