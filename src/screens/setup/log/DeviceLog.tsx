import { StyleSheet, View } from "react-native";
import { request, space, Utils, useFilter, usePagedList, useParams } from "@/common";
import { type DayRange, DayRangeFilter, FilterBar, Line, Page, PagedList, Text } from "@/components";
import type { DeviceLogRecord } from "@/records";

const fetchLog = (device_id: string, page_no: number, range: DayRange) =>
  request("getDeviceLog", { query: { device_id, page_no, page_size: 100, ...range } });

/** What the server has noted about a device, for all time or for a range of days. */
export function DeviceLog() {
  const { deviceID, deviceName } = useParams("DeviceLog");
  const range = useFilter<DayRange>({ start_time: "", end_time: "" });
  const log = usePagedList((page_no) => fetchLog(deviceID, page_no, range.value), {
    query: [deviceID, range],
    keyOf: (entry) => entry.id,
  });

  return (
    <Page title={deviceName ? `设备日志(${deviceName})` : "设备日志"}>
      <FilterBar>
        <DayRangeFilter onChoose={range.choose} />
      </FilterBar>
      <Line />
      <PagedList list={log} pull={false} header={COLUMN_TITLES} empty="暂无日志" renderItem={renderEntry} />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "baseline",
    gap: space.l,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  message: { flex: 1 },
});

const COLUMN_TITLES = (
  <View style={styles.row}>
    <Text tone="textSub" style={styles.message}>
      消息
    </Text>
    <Text tone="textSub">时间</Text>
  </View>
);

function renderEntry({ message: text, collect_time }: DeviceLogRecord) {
  return (
    <>
      <Line inset={16} />
      <View accessible style={styles.row}>
        <Text bold style={styles.message}>
          {String(text ?? "").trim()}
        </Text>
        <Text size="caption" tone="textSub">
          {collect_time ? Utils.formatDate(new Date(collect_time * 1000)).completeDateStr : ""}
        </Text>
      </View>
    </>
  );
}
