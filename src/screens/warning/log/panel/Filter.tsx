import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { pixel, space, TOUCH, themed } from "@/common";
import { Picture, Press, Text } from "@/components";
import { type LogFilter, READ, UNREAD } from "../filter";
import { momentText } from "../moment/moment";
import { ALL, DropDown, FilterOptionList, type Option } from "./parts";
import { type TimeRange, TimeRangeFilter } from "./TimeRangeFilter";

const STATUSES = [ALL, { name: "未读", id: UNREAD }, { name: "已读", id: READ }];

type Tab = "rule" | "status" | "time";

interface FilterProps {
  warnInfoList: readonly Option[];
  initWarnId?: number | string;
  onFilterChange: (change: Partial<LogFilter>) => void;
}

/** A panel over the log that also narrows by rule and to the minute. The log itself uses `LogFilterBar`. */
export function Filter({ warnInfoList, initWarnId, onFilterChange }: FilterProps) {
  const styles = useStyles();
  const [rules] = useState([ALL, ...warnInfoList]);
  const [rule, setRule] = useState(() => rules.find(({ id }) => String(id) === String(initWarnId)) ?? ALL);
  const [status, setStatus] = useState(ALL);
  const [range, setRange] = useState<TimeRange>();
  const [open, setOpen] = useState<Tab>();

  const report = (change: Partial<LogFilter>) => {
    setOpen(undefined);
    onFilterChange(change);
  };
  const chooseRule = (chosen: Option) => {
    setRule(chosen);
    report({ warn_setting_id: chosen === ALL ? "" : chosen.id });
  };
  const chooseStatus = (chosen: Option) => {
    setStatus(chosen);
    report({ read_status: chosen.id === READ || chosen.id === UNREAD ? chosen.id : "" });
  };
  const chooseRange = (chosen?: TimeRange) => {
    setRange(chosen);
    report({
      start_time: chosen ? `${momentText(chosen.start)}:00` : "",
      end_time: chosen ? `${momentText(chosen.end)}:59` : "",
    });
  };

  const tab = (own: Tab, title: string) => {
    const tone = open === own ? "textActive" : "textSub";
    return (
      <Press
        label={title}
        aria-expanded={open === own}
        onPress={() => setOpen(open === own ? undefined : own)}
        style={styles.tab}
      >
        <Text tone={tone} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Picture name="IconDownSelect" size={12} tint={tone} />
      </Press>
    );
  };

  return (
    <View style={styles.panel}>
      <View style={styles.bar}>
        {tab("rule", rule === ALL ? "全部预警" : rule.name)}
        {tab("status", status === ALL ? "全部状态" : status.name)}
        {tab("time", "时间筛选")}
      </View>
      {open && (
        <DropDown onClose={() => setOpen(undefined)}>
          {open === "rule" && <FilterOptionList list={rules} selected={rules.indexOf(rule)} onSelect={chooseRule} />}
          {open === "status" && (
            <FilterOptionList list={STATUSES} selected={STATUSES.indexOf(status)} onSelect={chooseStatus} />
          )}
          {open === "time" && <TimeRangeFilter confirmed={range} onSelect={chooseRange} />}
        </DropDown>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  panel: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: "box-none" },
  bar: {
    height: TOUCH,
    flexDirection: "row",
    borderBottomWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
  tab: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.xs,
    paddingHorizontal: space.s,
  },
  title: { flexShrink: 1 },
}));
