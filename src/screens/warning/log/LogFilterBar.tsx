import { useState } from "react";
import { daySpan, showActionSheet, showDatePicker } from "@/common";
import { FilterBar, FilterBarItem } from "@/components";
import { type LogFilter, type Period, READ, type Side, UNREAD, withDay } from "./filter";

const STATUSES = [
  { title: "全部", read_status: "" },
  { title: "已读", read_status: READ },
  { title: "未读", read_status: UNREAD },
] as const;

/** Narrows the log by whether it was read, and by days. */
export function LogFilterBar({ onFilterChange }: { onFilterChange: (change: Partial<LogFilter>) => void }) {
  const [status, setStatus] = useState<(typeof STATUSES)[number]>();
  const [period, setPeriod] = useState<Period>();
  const chosenDay = (side: Side) => (period?.filledIn === side ? undefined : period?.[side]);
  const [start, end] = [chosenDay("start"), chosenDay("end")];

  const chooseStatus = () =>
    showActionSheet(STATUSES, { title: "取消" }, (_, chosen) => {
      setStatus(chosen);
      onFilterChange({ read_status: chosen.read_status });
    });

  const chooseDay = (side: Side) =>
    showDatePicker({ type: "single", initDay: start }, ({ dateString }) => {
      const next = withDay(period, side, dateString);
      setPeriod(next);
      onFilterChange(daySpan(next.start, next.end));
    });

  return (
    <FilterBar>
      <FilterBarItem
        title={status?.title ?? "状态"}
        active={status && status.read_status !== ""}
        onPress={chooseStatus}
      />
      <FilterBarItem title={start ?? "开始时间"} active={Boolean(start)} onPress={() => chooseDay("start")} />
      <FilterBarItem title={end ?? "结束时间"} active={Boolean(end)} onPress={() => chooseDay("end")} />
    </FilterBar>
  );
}
