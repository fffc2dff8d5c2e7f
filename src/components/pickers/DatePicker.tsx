import { useState } from "react";
import { useParams } from "@/common/navigation";
import { useColors } from "@/common/theme";
import { createCalendarObject } from "../calendars/days";
import { MonthCalendar } from "../calendars/MonthCalendar";
import { pressDay, rangeOf } from "../calendars/ranges";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";

const PERIOD_COLOR = "#1DAFF2";

export function DatePicker() {
  const { type, initDay, start, end, minDate, maxDate, callback } = useParams("DatePicker");
  const { frame, leave, answer } = useOverlay();
  const color = useColors();
  const single = type !== "range";
  const [range, setRange] = useState(() =>
    rangeOf(createCalendarObject(single ? initDay : start), createCalendarObject(single ? initDay : end)),
  );

  const confirm = () => answer(() => range.length === 2 && callback?.(...range));

  return (
    <PopView {...frame} label="选择日期">
      {/* Today is green too, and would be taken for chosen. */}
      <SheetHead onCancel={leave} onConfirm={confirm} disabled={range.length === 0} />
      <MonthCalendar
        range={range}
        markColor={single ? color.greenGround : PERIOD_COLOR}
        todayColor={color.textActive}
        min={createCalendarObject(minDate)}
        max={createCalendarObject(maxDate)}
        onDayPress={(day) => setRange((chosen) => pressDay(chosen, day, single))}
      />
    </PopView>
  );
}
