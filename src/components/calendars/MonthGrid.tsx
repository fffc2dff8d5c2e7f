import { StyleSheet, View } from "react-native";
import { rem, space, TOUCH, windowWidth } from "@/common/layout";
import type { CalendarDay } from "@/common/overlays";
import { useColors } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { dayIn, daysOfMonth, dayTitle, localDay, type Month, WEEKDAYS, weekdayOf } from "./days";
import { type DayRange, isWithin, periodMark } from "./ranges";

export interface DayChoice {
  range: DayRange;
  /** The colour of the chosen days. */
  markColor: string;
  /** Without it, today looks like any other day. */
  todayColor?: string;
  min?: CalendarDay;
  max?: CalendarDay;
  onDayPress: (day: CalendarDay) => void;
}

const ROW_HEIGHT = Math.round(TOUCH);
const MARK_SIZE = Math.round(rem(34));
/** At the sides of a month: a narrow phone gives it up for the width of the days. */
export const GRID_MARGIN = Math.min(space.m, (windowWidth - 7 * TOUCH) / 2);
/** Every month has room for six weeks, so that nothing jumps when the month turns. */
export const GRID_HEIGHT = 6 * ROW_HEIGHT;

/** The names of the weekdays, to stand over a `MonthGrid`. */
export function WeekdayRow() {
  return (
    <View style={styles.weekdays} aria-hidden>
      {WEEKDAYS.map((name) => (
        <Text key={name} size="caption" tone="textSub" center style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
  );
}

/** The days of one month in rows of a week, Sunday first. */
export function MonthGrid({ month, ...choice }: DayChoice & { month: Month }) {
  const today = localDay();
  return (
    <View style={styles.grid}>
      <View style={{ width: `${weekdayOf(dayIn(month, 1)) * DAY_WIDTH}%` }} />
      {daysOfMonth(month).map((day) => (
        <Day key={day.day} day={day} isToday={day.timestamp === today.timestamp} {...choice} />
      ))}
    </View>
  );
}

function Day({ day, isToday, ...choice }: DayChoice & { day: CalendarDay; isToday: boolean }) {
  const color = useColors();
  const mark = periodMark(day, choice.range);
  const isEnd = mark?.startingDay || mark?.endingDay;
  const allowed = isWithin(day, choice.min, choice.max);
  const plain = (isToday && choice.todayColor) || color.textMain;
  const marked = { backgroundColor: choice.markColor };

  return (
    <Press
      label={dayTitle(day)}
      aria-pressed={mark !== undefined}
      accessibilityState={{ selected: mark !== undefined }}
      disabled={!allowed}
      style={[styles.day, !allowed && !mark && styles.barred]}
      onPress={() => choice.onDayPress(day)}
    >
      {mark && <View style={[styles.band, marked, mark.startingDay && styles.first, mark.endingDay && styles.last]} />}
      <View style={[styles.circle, isEnd && marked]}>
        <Text size="lead" bold={isEnd || plain !== color.textMain} style={{ color: isEnd ? color.onColor : plain }}>
          {day.day}
        </Text>
      </View>
    </Press>
  );
}

/** In percent: a little under a seventh, so that rounding never wraps Saturday into the next row. */
const DAY_WIDTH = 14.26;

const styles = StyleSheet.create({
  weekdays: { flexDirection: "row", paddingVertical: space.xs },
  weekday: { flex: 1 },
  grid: { height: GRID_HEIGHT, flexDirection: "row", flexWrap: "wrap", alignContent: "flex-start" },
  day: { width: `${DAY_WIDTH}%`, height: ROW_HEIGHT, alignItems: "center", justifyContent: "center" },
  barred: { opacity: 0.25 },
  band: { position: "absolute", left: 0, right: 0, height: MARK_SIZE, opacity: 0.22 },
  first: { left: "50%" },
  last: { right: "50%" },
  circle: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
