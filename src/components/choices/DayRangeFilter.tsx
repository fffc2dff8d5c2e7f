import { useState } from "react";
import { message } from "@/common/feedback";
import { showDatePicker } from "@/common/overlays";
import { daySpan } from "@/common/utils/dates";
import { FilterBarItem } from "./FilterBarItem";

/** From the first second of one day to the last of another, as local texts; both are empty for all time. */
export type DayRange = { start_time: string; end_time: string };

/** The entries "开始日期" and "结束日期" of a `FilterBar`. It reports once both are chosen and in order. */
export function DayRangeFilter({ onChoose }: { onChoose: (range: DayRange) => void }) {
  const [days, setDays] = useState<{ start?: string; end?: string }>({});

  const chooseDay = (which: "start" | "end") =>
    showDatePicker({ type: "single", initDay: days[which] }, ({ dateString }) => {
      const chosen = { ...days, [which]: dateString };
      setDays(chosen);
      const { start, end } = chosen;
      if (!start || !end) return;
      if (start > end) message("结束时间不能小于开始时间");
      else onChoose(daySpan(start, end));
    });

  return (
    <>
      <FilterBarItem title={days.start ?? "开始日期"} active={Boolean(days.start)} onPress={() => chooseDay("start")} />
      <FilterBarItem title={days.end ?? "结束日期"} active={Boolean(days.end)} onPress={() => chooseDay("end")} />
    </>
  );
}
