import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { Constants, chooseOne, rem, space, Utils, useFilter, usePagedList, useParams } from "@/common";
import { DayRangeFilter, FilterBar, FilterBarItem, Line, Page, PagedList, Text } from "@/components";
import type { ControllerOperationLogRecord } from "@/records";
import { fetchOperationLog, type LogFilter } from "./requests";

/** Which output of a controller was switched on or off, and when. */
export function ControllerOperationLog() {
  const { deviceID, deviceName, buttons } = useParams("ControllerOperationLog");
  const filter = useFilter<LogFilter>({ start_time: "", end_time: "", route: "" });
  const log = usePagedList((page_no) => fetchOperationLog(deviceID, page_no, filter.value), {
    query: filter,
    keyOf: (entry) => entry.id,
  });

  const buttonOf = useCallback(
    (output: number | string) => buttons.find((button) => String(button.route) === String(output)),
    [buttons],
  );
  const renderEntry = useCallback(
    (entry: ControllerOperationLogRecord) => <OperationLogRow entry={entry} name={buttonOf(entry.route)?.alias_name} />,
    [buttonOf],
  );

  const chosen = buttonOf(filter.value.route);
  const chooseOutput = () =>
    chooseOne(
      [null, ...buttons],
      (button) => (button ? (button.alias_name ?? "") : "全部"),
      chosen ?? null,
      (button) => filter.choose({ route: String(button?.route ?? "") }),
    );

  return (
    <Page title={deviceName ? `操作记录(${deviceName})` : "操作记录"}>
      <FilterBar>
        <FilterBarItem title={chosen?.alias_name || "全部开关"} active={Boolean(chosen)} onPress={chooseOutput} />
        <DayRangeFilter onChoose={filter.choose} />
      </FilterBar>
      <Line />
      <PagedList
        list={log}
        pull={false}
        header={<OperationLogColumns />}
        empty="暂无操作记录"
        renderItem={renderEntry}
      />
    </Page>
  );
}

function OperationLogColumns() {
  return (
    <View style={styles.row}>
      <Text tone="textSub" style={styles.name}>
        开关
      </Text>
      <Text tone="textSub" style={styles.status}>
        开关状态
      </Text>
      <Text tone="textSub" style={styles.time}>
        时间
      </Text>
    </View>
  );
}

function OperationLogRow({
  entry: { status, collect_time },
  name,
}: {
  entry: ControllerOperationLogRecord;
  name?: string;
}) {
  const on = status === Constants.SWITCH_STATUS_CODE.OPEN;
  return (
    <>
      <Line inset={16} />
      <View accessible style={styles.row}>
        <Text bold style={styles.name}>
          {name}
        </Text>
        <Text bold={on} tone={on ? "textActive" : "textSub"} style={styles.status}>
          {on ? "开" : "关"}
        </Text>
        <Text size="caption" tone="textSub" style={styles.time}>
          {collect_time ? Utils.formatDate(new Date(collect_time * 1000)).fullDateWithoutSecond : ""}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  name: { flex: 1 },
  status: { width: rem(72), textAlign: "center" },
  time: { flex: 1, textAlign: "right" },
});
