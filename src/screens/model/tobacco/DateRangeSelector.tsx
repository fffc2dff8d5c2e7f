import { View } from "react-native";
import { daysAfter, dayText, type Filter, radius, showDatePicker, space, themed, useFilter } from "@/common";
import { FilterBarItem, Text } from "@/components";
import type { DayRange, Planting } from "./requests";

/** From the transplanting, or else from 30 days ago, until today. */
export const useDayRange = ({ transplanting_time }: Planting) =>
  useFilter<DayRange>({
    start: dayText(transplanting_time || daysAfter(Date.now(), -30)),
    end: dayText(Date.now()),
  });

/** Two days, each picked by itself. They are not compared, so that a range can be moved from either end. */
export function DateRangeSelector({ range }: { range: Filter<DayRange> }) {
  const pick = (which: keyof DayRange) =>
    showDatePicker({ type: "single", initDay: range.value[which] }, (day) => range.choose({ [which]: day.dateString }));
  return (
    <View style={useStyles().box}>
      <FilterBarItem title={range.value.start} onPress={() => pick("start")} />
      <Text tone="textSub">~</Text>
      <FilterBarItem title={range.value.end} onPress={() => pick("end")} />
    </View>
  );
}

const useStyles = themed((color) => ({
  box: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    paddingHorizontal: space.m,
    borderRadius: radius.s,
    borderWidth: 1,
    borderColor: color.hairline,
  },
}));
