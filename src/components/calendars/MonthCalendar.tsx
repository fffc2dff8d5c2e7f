import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { addMonths, localDay, type Month } from "./days";
import { type DayChoice, GRID_MARGIN, MonthGrid, WeekdayRow } from "./MonthGrid";
import { MonthHead } from "./MonthHead";

/** One month at a time, starting with that of the first chosen day, else with the current one. */
export function MonthCalendar({ arrowColor, ...choice }: DayChoice & { arrowColor?: string }) {
  const [month, setMonth] = useState<Month>(() => choice.range[0] ?? localDay());
  return (
    <View style={styles.calendar}>
      <MonthHead month={month} tint={arrowColor} onTurn={(months) => setMonth((shown) => addMonths(shown, months))} />
      <WeekdayRow />
      <MonthGrid month={month} {...choice} />
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { paddingHorizontal: GRID_MARGIN, paddingTop: space.xs } });
