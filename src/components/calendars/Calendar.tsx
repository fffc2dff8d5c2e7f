import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { blue } from "@/common/constants";
import { radius, rem, space, TOUCH, textSize, touch } from "@/common/layout";
import { palettes, ThemeModeContext } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { localDate, localDay, WEEKDAYS, weekdayOf } from "./days";
import { MonthCalendar } from "./MonthCalendar";
import { GRID_MARGIN } from "./MonthGrid";
import { type DayRange, pressDay } from "./ranges";

interface CalendarProps {
  close: () => void;
  /** Local midnights. A single day comes alone; with nothing marked, neither comes. */
  onConfirm?: (first?: Date, last?: Date) => void;
  isSingle?: boolean;
  minDateToPick?: Date | null;
  maxDateToPick?: Date | null;
}

/** The date board: today in large type over a month in which to pick a day or a range. It goes into a `Dialog`. */
export function Calendar({ close, onConfirm, isSingle = false, minDateToPick, maxDateToPick }: CalendarProps) {
  const [range, setRange] = useState<DayRange>([]);

  const confirm = () => {
    const [first, last] = range.map((day) => localDate(day));
    onConfirm?.(first, isSingle ? undefined : last);
    close();
  };

  return (
    <ThemeModeContext value="light">
      <View style={styles.panel}>
        <ScrollView bounces={false}>
          <Today />
          <MonthCalendar
            range={range}
            markColor={blue}
            arrowColor={blue}
            min={minDateToPick ? localDay(minDateToPick) : undefined}
            max={maxDateToPick ? localDay(maxDateToPick) : undefined}
            onDayPress={(day) => setRange((chosen) => pressDay(chosen, day, isSingle))}
          />
        </ScrollView>
        <View style={styles.buttons}>
          <Press label="取消" style={styles.button} onPress={() => close()}>
            <Text size="lead" tone="textSub">
              取消
            </Text>
          </Press>
          <Press label="确定" style={styles.button} onPress={confirm}>
            <Text size="lead" bold>
              确定
            </Text>
          </Press>
        </View>
      </View>
    </ThemeModeContext>
  );
}

function Today() {
  const today = localDay();
  return (
    <View style={styles.board}>
      <Text tone="onColor" bold center style={styles.weekday}>{`星期${WEEKDAYS[weekdayOf(today)]}`}</Text>
      <Text size="headline" tone="onColor" bold center>{`${today.month}月`}</Text>
      <Text tone="onColor" center allowFontScaling={false} style={styles.day}>
        {today.day}
      </Text>
      <Text size="headline" tone="onColor" center>
        {today.year}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: 7 * TOUCH + 2 * GRID_MARGIN,
    flexShrink: 1,
    borderRadius: radius.l,
    overflow: "hidden",
    backgroundColor: palettes.light.modal,
  },
  board: { paddingBottom: space.m, backgroundColor: blue },
  weekday: { paddingVertical: space.s, marginBottom: space.s, backgroundColor: "#1998CE" },
  day: { fontSize: textSize.figure, lineHeight: rem(80) },
  buttons: { flexDirection: "row", justifyContent: "flex-end", paddingHorizontal: space.xs },
  button: { height: touch(48), paddingHorizontal: space.l, justifyContent: "center" },
});
