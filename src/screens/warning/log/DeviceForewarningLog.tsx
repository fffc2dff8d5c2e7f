import { View } from "react-native";
import {
  emit,
  fetchDeviceWarnings,
  pixel,
  radius,
  request,
  systemAlert,
  themed,
  useFilter,
  usePagedList,
  useParams,
  useTicks,
  write,
} from "@/common";
import { EmptyTip, Nav, PagedList, ThemeBackgroundContainer } from "@/components";
import type { WarnLogRecord } from "@/records";
import { BottomBar } from "./BottomBar";
import { type LogFilter, READ, UNREAD } from "./filter";
import { LogFilterBar } from "./LogFilterBar";
import { WarnItem } from "./WarnItem";

const isUnread = (warning: WarnLogRecord) => warning.read_status === UNREAD;
const idOf = ({ id }: WarnLogRecord) => id;

/** The warnings that a device's rules have raised, to be filtered, marked read and deleted. */
export function DeviceForewarningLog() {
  const { initWarnId = "", callback, ...device } = useParams("DeviceForewarningLog");
  const styles = useStyles();
  const filter = useFilter<LogFilter>({ read_status: "", warn_setting_id: initWarnId, start_time: "", end_time: "" });
  const log = usePagedList((page_no) => fetchDeviceWarnings(device, page_no, filter.value), {
    query: filter,
    keyOf: idOf,
  });
  const ticks = useTicks(log, { query: filter });

  const settle = (noLongerUnread: number) => {
    ticks.clear();
    if (noLongerUnread === 0) return;
    emit("warn_read_count_reduce", noLongerUnread);
    callback?.();
  };

  const markRead = async () => {
    const ids = ticks.listed().filter(isUnread).map(idOf);
    if (ids.length === 0 || !(await write(request("setDeviceForewarningLogRead", { body: ids })))) return;
    for (const id of ids) log.update(id, { read_status: READ });
    if (filter.value.read_status === UNREAD) log.unlist(...ids);
    settle(ids.length);
  };

  const remove = async (warnings: WarnLogRecord[]) => {
    const ids = warnings.map(idOf);
    if (!(await write(request("delDeviceForewarningLog", { body: ids })))) return;
    log.remove(...ids);
    settle(warnings.filter(isUnread).length);
  };

  const askToRemove = () => {
    const warnings = ticks.listed();
    if (warnings.length === 0) return;
    systemAlert("提示", `是否删除这${warnings.length}条日志`, [
      { text: "取消", style: "cancel" },
      { text: "确定", style: "destructive", onPress: () => void remove(warnings) },
    ]);
  };

  return (
    <ThemeBackgroundContainer>
      <View style={styles.head}>
        <Nav title="设备预警日志" look="plain" />
        <LogFilterBar onFilterChange={filter.choose} />
      </View>
      <PagedList
        list={log}
        pull={false}
        empty={<EmptyTip icon="WarningEmpty" subTip="-- 空 --" />}
        endText="-- 没有更多了 --"
        renderItem={(warning) => (
          <WarnItem warning={warning} selected={ticks.has(warning)} onPress={() => ticks.toggle(warning)} />
        )}
      />
      <BottomBar all={ticks.all} onCheckAll={ticks.setAll} onDelete={askToRemove} onSetRead={markRead} />
    </ThemeBackgroundContainer>
  );
}

const useStyles = themed((color) => ({
  head: {
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
}));
