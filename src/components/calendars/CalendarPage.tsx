import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { blue } from "@/common/constants";
import { navHeight, pixel, rem, safePaddingBottom, space } from "@/common/layout";
import { useNav, useParams } from "@/common/navigation";
import type { CalendarDay } from "@/common/overlays";
import { palettes, ThemeModeContext } from "@/common/theme";
import { Text } from "../base/Text";
import { Button } from "../buttons/Button";
import { Nav } from "../frame/Nav";
import { NavButton } from "../frame/NavButton";
import { GradientBGView } from "../surfaces/GradientBGView";
import { addMonths, localDay, monthTitle } from "./days";
import { GRID_HEIGHT, GRID_MARGIN, MonthGrid, WeekdayRow } from "./MonthGrid";
import { rangeOf } from "./ranges";

/** The months before the current one, and as many after it. */
const REACH = 50;
const TITLE_HEIGHT = Math.round(rem(48));
const MONTH_HEIGHT = TITLE_HEIGHT + GRID_HEIGHT;

const monthsAroundToday = () =>
  Array.from({ length: 2 * REACH + 1 }, (_, index) => addMonths(localDay(), index - REACH));

export function CalendarPage() {
  const { data } = useParams("Calendar");
  const { close } = useNav();
  const [months] = useState(monthsAroundToday);
  const [day, setDay] = useState<CalendarDay>();

  const confirm = () => day && close(() => data.callback?.(day.timestamp));

  return (
    <ThemeModeContext value="light">
      <View style={styles.page}>
        <GradientBGView colors={["#60D2C8", "#52acc5"]} style={styles.band}>
          <Nav title="选择日期" look="over" left={null} right={<NavButton label="取消" onPress={close} />} />
        </GradientBGView>
        <View style={styles.weekdays}>
          <WeekdayRow />
        </View>
        <FlatList
          data={months}
          extraData={day}
          keyExtractor={(month) => month.dateString}
          initialScrollIndex={REACH}
          initialNumToRender={3}
          windowSize={3}
          getItemLayout={(_, index) => ({ index, length: MONTH_HEIGHT, offset: index * MONTH_HEIGHT })}
          showsVerticalScrollIndicator={false}
          renderItem={({ item: month }) => (
            <View style={styles.month}>
              <Text size="lead" bold center role="heading" style={styles.title}>
                {monthTitle(month)}
              </Text>
              <MonthGrid
                month={month}
                range={rangeOf(day, day)}
                markColor={blue}
                todayColor={blue}
                onDayPress={setDay}
              />
            </View>
          )}
        />
        <Button title="确定" disabled={!day} onPress={confirm} style={[styles.button, day && styles.active]} />
      </View>
    </ThemeModeContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palettes.light.card },
  band: { height: navHeight },
  weekdays: {
    padding: space.xs,
    paddingHorizontal: GRID_MARGIN,
    borderBottomWidth: pixel,
    borderColor: palettes.light.hairline,
  },
  month: { height: MONTH_HEIGHT, paddingHorizontal: GRID_MARGIN },
  title: { lineHeight: TITLE_HEIGHT },
  button: { margin: space.l, marginBottom: space.l + safePaddingBottom },
  active: { backgroundColor: blue },
});
