import { StyleSheet, View } from "react-native";
import { WeatherIcons } from "@/assets";
import { space, useParams } from "@/common";
import { Picture, Text } from "@/components";
import type { WeatherHourlyRecord } from "@/records";
import { fieldOf, WeatherDetail, windAndWater } from "./WeatherDetail";

export function HourlyWeatherDetail() {
  const { hourlyForecast, selDate } = useParams("HourlyWeatherDetail");
  return (
    <WeatherDetail
      title="逐小时预报"
      forecast={hourlyForecast}
      momentOf={(hour) => hour.time}
      firstMoment={selDate}
      shorten={(time) => time.slice(time.indexOf(" ") + 1)}
      headOf={(hour) => <CondRow hour={hour} />}
      valuesOf={(hour) => [...windAndWater(hour), fieldOf(hour, "cloud", "云量", "%")]}
    />
  );
}

function CondRow({ hour: { cond_code, cond_txt, time, tmp } }: { hour: Partial<WeatherHourlyRecord> }) {
  const icon = WeatherIcons[cond_code ?? ""];
  return (
    <View style={styles.row}>
      {icon !== undefined && <Picture source={icon} size={44} tint="textActive" />}
      <View style={styles.condition}>
        <Text size="title" bold>
          {cond_txt}
        </Text>
        <Text size="caption" tone="textSub">
          {time}
        </Text>
      </View>
      <Text size="figure" bold>
        {tmp}
        <Text size="lead">℃</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.m, padding: space.l },
  condition: { flex: 1, gap: space.xs },
});
