import { useRef, useState } from "react";
import { View } from "react-native";
import { radius, rem, space } from "@/common/layout";
import { usePressGuard } from "@/common/loading/usePressGuard";
import type { CalendarDay } from "@/common/overlays";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";
import { addMonths, dayIn, daysOfMonth, localDay, WEEKDAYS, weekdayOf } from "./days";
import { MonthHead } from "./MonthHead";
import { Strip, type StripHandle } from "./Strip";

/** The days of a month in one strip. It starts at today and reports every change, but not that start. */
export function SlideCalendar({ onChange }: { onChange?: (year: number, month: number, day: number) => void }) {
  const styles = useStyles();
  const [chosen, setChosen] = useState(() => localDay());
  const strip = useRef<StripHandle>(null);
  const weekday = (day: number) => WEEKDAYS[weekdayOf(dayIn(chosen, day))];

  const [choose, resting] = usePressGuard((day: CalendarDay) => {
    if (day.month === chosen.month) strip.current?.centre(day.day);
    setChosen(day);
    onChange?.(day.year, day.month, day.day);
  }, 500);

  return (
    <View aria-disabled={resting} style={styles.calendar}>
      <MonthHead month={chosen} onTurn={(months) => choose(dayIn(addMonths(chosen, months), chosen.day))} />
      <Strip
        ref={strip}
        labels={daysOfMonth(chosen).map(({ year, month, day }) => `${year}年${month}月 星期 ${weekday(day)} ${day}日`)}
        chosen={chosen.day}
        onChoose={(day) => choose(dayIn(chosen, day))}
        cellStyle={styles.cell}
        renderCell={(day, selected) => (
          <>
            <Text size="caption" tone="textSub" allowFontScaling={false}>
              {weekday(day)}
            </Text>
            <View style={[styles.circle, selected && styles.selected]}>
              <Text size="lead" tone={selected ? "onColor" : "textSub"} bold={selected} allowFontScaling={false}>
                {day}
              </Text>
            </View>
          </>
        )}
      />
    </View>
  );
}

const useStyles = themed((color) => ({
  calendar: { backgroundColor: color.modal },
  cell: { paddingBottom: space.m, gap: space.s },
  circle: {
    width: rem(32),
    height: rem(32),
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
  },
  selected: { backgroundColor: color.greenGround },
}));
