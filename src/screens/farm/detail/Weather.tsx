import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { WeatherIcons } from "@/assets";
import { parseDate, rem, request, rowsOf, silently, space, Utils, useLoad } from "@/common";
import { Line, LoadFailed, LoadState, Picture, Text } from "@/components";
import type { WeatherDailyRecord, WeatherHourlyRecord } from "@/records";
import { dayLabel } from "./dayLabel";
import { Strip } from "./Strip";

const useReport = (endpoint: "getFarmDailyWeather" | "getFarmHourlyWeather", farmID: string) =>
  useLoad(() => request(endpoint, { path: [farmID] }), { query: farmID, onError: silently });

const degrees = (value?: string | null) => `${value ?? "--"}℃`;
const rangeOf = ({ tmp_max, tmp_min }: WeatherDailyRecord) => `${degrees(tmp_max)} / ${degrees(tmp_min)}`;

/** The weather at the farm: now, by hour and by day. */
export function Weather({ farmID }: { farmID: string }) {
  const daily = useReport("getFarmDailyWeather", farmID);
  const hourly = useReport("getFarmHourlyWeather", farmID);
  const days = rowsOf(daily.data?.daily_forecast);
  const hours = rowsOf(hourly.data?.hourly);
  const awaited = daily.loading ? daily : hourly;
  if (awaited.loading) return <LoadState load={awaited} isEmpty size="card" />;

  return (
    <View style={styles.parts}>
      {days[0] ? (
        <Summary place={daily.data?.basic?.location} today={days[0]} now={hours[0]} />
      ) : (
        <Text tone="textSub">未获取到信息</Text>
      )}
      {(daily.error || hourly.error) && (
        <LoadFailed inLine onRetry={() => Promise.all([daily.reload(), hourly.reload()])} />
      )}
      {hours.length > 0 && (
        <>
          <Line />
          <Strip label="逐小时天气">
            {hours.map((hour) => (
              <View key={hour.time} style={styles.hour}>
                <Text size="caption" tone="textSub">
                  {Utils.parseTime(parseDate(hour.time), "{h}:{i}")}
                </Text>
                <Condition code={hour.cond_code} name={hour.cond_txt} />
                <Text>{degrees(hour.tmp)}</Text>
              </View>
            ))}
          </Strip>
        </>
      )}
      {days.map((day) => (
        <Fragment key={day.date}>
          <Line />
          <View style={styles.line}>
            <Text style={styles.wide}>{dayLabel(day.date)}</Text>
            <Condition code={day.cond_code_d} name={day.cond_txt_d} />
            <Text style={[styles.wide, styles.atEnd]}>{rangeOf(day)}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

function Summary({ place, today, now }: { place?: string; today: WeatherDailyRecord; now?: WeatherHourlyRecord }) {
  return (
    <View style={styles.line}>
      <Text size="figure" bold>
        {now?.tmp ?? "--"}
        <Text size="title">℃</Text>
      </Text>
      <View style={styles.details}>
        <View style={styles.line}>
          <Picture name="IconLocation2" size={14} tint="textActive" />
          <Text bold>{place}</Text>
        </View>
        <Text tone="textSub">{rangeOf(today)}</Text>
        <Text tone="textSub">
          {[now?.cond_txt, now?.wind_dir, now?.wind_sc && `${now.wind_sc}级`].filter(Boolean).join(" ")}
        </Text>
      </View>
    </View>
  );
}

/** Keeps its room also for a condition that has no picture. */
function Condition({ code, name }: { code?: string; name?: string }) {
  const source = WeatherIcons[code ?? ""];
  return (
    <View style={styles.condition}>{source && <Picture source={source} size={25} label={name || undefined} />}</View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: space.m },
  line: { flexDirection: "row", alignItems: "center", gap: space.xs },
  details: { flex: 1, alignItems: "flex-end", gap: space.xxs },
  hour: { alignItems: "center", gap: space.s },
  condition: { width: rem(25), height: rem(25) },
  wide: { flex: 1 },
  atEnd: { textAlign: "right" },
});
