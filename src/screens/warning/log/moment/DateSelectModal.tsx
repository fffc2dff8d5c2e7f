import { useState } from "react";
import { View } from "react-native";
import { type CalendarDay, pixel, rem, space, themed, touch, twoDigits, useColors, useParams } from "@/common";
import { localDay, MonthList, NavButton, Pager, PopView, Press, Text, useOverlay, Wheel, WheelRow } from "@/components";
import { momentOf } from "./moment";

const [DATE_PAGE, TIME_PAGE] = [0, 1];
const numbersBelow = (count: number) => Array.from({ length: count }, (_, value) => String(value));
const [HOURS, MINUTES] = [numbersBelow(24), numbersBelow(60)];

/** Asks for a day up to today, then for a time of that day. */
export function DateSelectModal() {
  const { defaultDate, callback } = useParams("DateSelectModal");
  const styles = useStyles();
  const colors = useColors();
  const { frame, answer } = useOverlay();
  const [moment, setMoment] = useState(() => momentOf(defaultDate));
  const { year, month, date, hour, minute } = moment;
  const [timeLabel, setTimeLabel] = useState(`${twoDigits(hour)}:${twoDigits(minute)}`);
  const [marked, setMarked] = useState<CalendarDay>();
  const [page, setPage] = useState(DATE_PAGE);

  const takeDay = (day: CalendarDay) => {
    setMarked(day);
    setMoment({ ...moment, year: day.year, month: day.month, date: day.day });
    setPage(TIME_PAGE);
  };

  const takeTime = (time: { hour: number; minute: number }) => {
    setMoment({ ...moment, ...time });
    setTimeLabel(`${time.hour}:${twoDigits(time.minute)}`);
  };

  const tab = (own: number, title: string) => (
    <Press
      role="tab"
      aria-selected={page === own}
      label={title}
      onPress={() => setPage(own)}
      style={[styles.tab, page === own && styles.activeTab]}
    >
      <Text size="lead" tone={page === own ? "textMain" : "textSub"}>
        {title}
      </Text>
    </Press>
  );

  return (
    <PopView {...frame} label="选择日期和时间">
      <View style={styles.bar}>
        <View role="tablist" style={styles.tabs}>
          {tab(DATE_PAGE, `${year}年${month}月${date}日`)}
          {tab(TIME_PAGE, timeLabel)}
        </View>
        <NavButton label="确定" bold onPress={() => answer(() => callback?.(moment))} />
      </View>
      <Pager page={page} onPage={setPage} dots="none">
        <View key="date" style={styles.page}>
          <MonthList
            range={marked ? [marked, marked] : []}
            markColor={colors.greenGround}
            todayColor={colors.textGreen}
            max={localDay()}
            onDayPress={takeDay}
          />
        </View>
        <View key="time" style={[styles.page, styles.wheels]}>
          <WheelRow>
            <Wheel label="小时" items={HOURS} index={hour} onChange={(turned) => takeTime({ hour: turned, minute })} />
            <Wheel
              label="分钟"
              items={MINUTES}
              index={minute}
              onChange={(turned) => takeTime({ hour, minute: turned })}
            />
            <View aria-hidden style={styles.units}>
              <Text size="caption" tone="textActive" center style={styles.unit}>
                时
              </Text>
              <Text size="caption" tone="textActive" center style={styles.unit}>
                分
              </Text>
            </View>
          </WheelRow>
        </View>
      </Pager>
    </PopView>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: touch(48),
    flexDirection: "row",
    paddingLeft: space.l,
    paddingRight: space.xs,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
  },
  tabs: { flex: 1, flexDirection: "row", gap: space.xl },
  tab: { justifyContent: "center", borderBottomWidth: 2, borderColor: "transparent" },
  activeTab: { borderColor: color.themeColor },
  page: { height: touch(44) * 8 },
  wheels: { justifyContent: "center" },
  units: { position: "absolute", left: rem(24), right: -rem(24), flexDirection: "row", pointerEvents: "none" },
  unit: { flex: 1 },
}));
