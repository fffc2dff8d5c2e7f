import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { blue } from "@/common/constants";
import { rem } from "@/common/layout";
import { usePressGuard } from "@/common/loading/usePressGuard";
import { palettes, ThemeModeContext } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { localDate, localDay, WEEKDAYS, weekdayOf } from "./days";
import { MonthCalendar } from "./MonthCalendar";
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

  const confirm = usePressGuard(() => {
    const [first, last] = range.map((day) => localDate(day));
    onConfirm?.(first, isSingle ? undefined : last);
    close();
  });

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
            <Text size={16} tone="textSub">
              取消
            </Text>
          </Press>
          <Press label="确定" style={styles.button} onPress={confirm}>
            <Text size={16} bold>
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
      <Text size={22} tone="onColor" bold center>{`${today.month}月`}</Text>
      <Text size={72} tone="onColor" center allowFontScaling={false} style={styles.day}>
        {today.day}
      </Text>
      <Text size={22} tone="onColor" center>
        {today.year}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: rem(295),
    flexShrink: 1,
    borderRadius: rem(16),
    overflow: "hidden",
    backgroundColor: palettes.light.modal,
  },
  board: { paddingBottom: rem(10), backgroundColor: blue },
  weekday: { paddingVertical: rem(8), marginBottom: rem(10), backgroundColor: "#1998CE" },
  day: { lineHeight: rem(80) },
  buttons: { flexDirection: "row", justifyContent: "flex-end", paddingHorizontal: rem(4) },
  button: { height: rem(48), paddingHorizontal: rem(20), justifyContent: "center" },
});
