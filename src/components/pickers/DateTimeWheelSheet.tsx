import { useState } from "react";
import { parseDate, parseTime } from "@/common/utils/dates";
import { dayIn, daysInMonth, localDate, localDay } from "../calendars/days";
import { SheetHead } from "../overlays/SheetHead";
import { ClockWheels } from "./ClockWheels";
import { Wheel, WheelRow } from "./Wheel";

/** The years offered before the current one, and as many after it. */
const REACH = 20;

const counted = (first: number, count: number, unit: string) =>
  Array.from({ length: count }, (_, index) => `${first + index}${unit}`);

/** The moment of a text; now, for a text that the wheels cannot show. */
function startOf(text?: string | null): Date {
  const now = new Date();
  const given = parseDate(text);
  return given && Math.abs(given.getFullYear() - now.getFullYear()) <= REACH ? given : now;
}

interface DateTimeWheelSheetProps {
  /** Where the wheels stand at first. Both texts are like "2021-03-07 08:05". */
  initTime?: string | null;
  onConfirm: (time: string) => void;
  onCancel: () => void;
}

/** The head row over five wheels, from the year to the minute. */
export function DateTimeWheelSheet({ initTime, onConfirm, onCancel }: DateTimeWheelSheetProps) {
  const [start] = useState(() => startOf(initTime));
  const [firstYear] = useState(() => localDay().year - REACH);
  const [date, setDate] = useState(localDay(start));
  const [time, setTime] = useState({ hour: start.getHours(), minute: start.getMinutes() });
  const { year, month, day } = date;

  return (
    <>
      <SheetHead
        onCancel={onCancel}
        onConfirm={() => onConfirm(parseTime(localDate(date, time.hour, time.minute), "{y}-{m}-{d} {h}:{i}"))}
      />
      <WheelRow>
        <Wheel
          label="年"
          flex={1.3}
          items={counted(firstYear, 2 * REACH + 1, "年")}
          index={year - firstYear}
          onChange={(index) => setDate(dayIn({ year: firstYear + index, month }, day))}
        />
        <Wheel
          label="月"
          items={counted(1, 12, "月")}
          index={month - 1}
          onChange={(index) => setDate(dayIn({ year, month: index + 1 }, day))}
        />
        <Wheel
          label="日"
          items={counted(1, daysInMonth(date), "日")}
          index={day - 1}
          onChange={(index) => setDate(dayIn(date, index + 1))}
        />
        <ClockWheels withUnits time={time} onChange={setTime} />
      </WheelRow>
    </>
  );
}
