import { useState } from "react";
import { ScrollView, View } from "react-native";
import { radius, rem, space } from "@/common/layout";
import { usePressGuard } from "@/common/loading/usePressGuard";
import type { CalendarDay } from "@/common/overlays";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { addMonths, dayIn, daysOfMonth, localDay, WEEKDAYS, weekdayOf } from "./days";
import { MonthHead } from "./MonthHead";
import { CELL_WIDTH, useStrip } from "./useStrip";

/** The days of a month in one strip. It starts at today and reports every change, but not that start. */
export function SlideCalendar({ onChange }: { onChange?: (year: number, month: number, day: number) => void }) {
  const styles = useStyles();
  const [chosen, setChosen] = useState(() => localDay());
  const strip = useStrip(chosen.day);

  const choose = usePressGuard((day: CalendarDay) => {
    if (day.month === chosen.month) strip.centre(day.day);
    setChosen(day);
    onChange?.(day.year, day.month, day.day);
  }, 500);

  return (
    <View style={styles.calendar}>
      <MonthHead month={chosen} onTurn={(months) => choose(dayIn(addMonths(chosen, months), chosen.day))} />
      <ScrollView ref={strip.ref} horizontal showsHorizontalScrollIndicator={false}>
        {daysOfMonth(chosen).map((day) => {
          const selected = day.day === chosen.day;
          return (
            <Press
              key={day.day}
              label={`${day.year}年${day.month}月 星期 ${WEEKDAYS[weekdayOf(day)]} ${day.day}日`}
              aria-pressed={selected}
              accessibilityState={{ selected }}
              style={styles.cell}
              onPress={() => selected || choose(day)}
            >
              <Text size="caption" tone="textSub" allowFontScaling={false}>
                {WEEKDAYS[weekdayOf(day)]}
              </Text>
              <View style={[styles.circle, selected && styles.selected]}>
                <Text size="lead" tone={selected ? "onColor" : "textSub"} bold={selected} allowFontScaling={false}>
                  {day.day}
                </Text>
              </View>
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
}

const useStyles = themed((color) => ({
  calendar: { backgroundColor: color.modal },
  cell: { width: CELL_WIDTH, paddingBottom: space.m, gap: space.s, alignItems: "center" },
  circle: {
    width: rem(32),
    height: rem(32),
    borderRadius: radius.full,
    alignItems: "center",
    justifyContent: "center",
  },
  selected: { backgroundColor: color.greenGround },
}));
