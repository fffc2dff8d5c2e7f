import { useState } from "react";
import { FlatList, View } from "react-native";
import { pixel, rem, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Text } from "../base/Text";
import { addMonths, localDay, monthTitle } from "./days";
import { type DayChoice, GRID_HEIGHT, GRID_MARGIN, MonthGrid, WeekdayRow } from "./MonthGrid";

/** The months before the current one, and at most as many after it. */
const REACH = 50;
const TITLE_HEIGHT = Math.round(rem(48));
const MONTH_HEIGHT = TITLE_HEIGHT + GRID_HEIGHT;

const monthsAroundToday = () =>
  Array.from({ length: 2 * REACH + 1 }, (_, index) => addMonths(localDay(), index - REACH));

/** Months one under the other, opening at the current one; none is listed after that of `max`. */
export function MonthList(choice: DayChoice) {
  const styles = useStyles();
  const { max } = choice;
  const [months] = useState(() => monthsAroundToday().filter((first) => !max || first.timestamp <= max.timestamp));
  return (
    <>
      <View style={styles.weekdays}>
        <WeekdayRow />
      </View>
      <FlatList
        data={months}
        extraData={choice.range}
        keyExtractor={(month) => month.dateString}
        initialScrollIndex={Math.min(REACH, months.length - 1)}
        initialNumToRender={3}
        windowSize={3}
        getItemLayout={(_, index) => ({ index, length: MONTH_HEIGHT, offset: index * MONTH_HEIGHT })}
        showsVerticalScrollIndicator={false}
        renderItem={({ item: month }) => (
          <View style={styles.month}>
            <Text size="lead" bold center role="heading" style={styles.title}>
              {monthTitle(month)}
            </Text>
            <MonthGrid month={month} {...choice} />
          </View>
        )}
      />
    </>
  );
}

const useStyles = themed((color) => ({
  weekdays: {
    padding: space.xs,
    paddingHorizontal: GRID_MARGIN,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
  },
  month: { height: MONTH_HEIGHT, paddingHorizontal: GRID_MARGIN },
  title: { lineHeight: TITLE_HEIGHT },
}));
