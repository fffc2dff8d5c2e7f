import { navigate, parseDate } from "@/common";
import type { WeatherDailyRecord } from "@/records";
import type { CardProps } from "../card";
import { type Forecast, ForecastCard } from "./ForecastCard";

const HIGHS = { key: "tmp_max", text: "最高气温", unit: "℃", drawnAs: "line" } as const;

/** "2026-05-06" as "5/6". */
export function monthAndDay(date: string) {
  const day = parseDate(date);
  return day ? `${day.getMonth() + 1}/${day.getDate()}` : "";
}

const DAILY: Forecast<WeatherDailyRecord> = {
  title: "未来3~10天天气预报",
  endpoint: "getFarmDailyWeather",
  itemsOf: (report) => report.daily_forecast,
  labelOf: ({ date }) => monthAndDay(date),
  choices: [
    { key: "hum", text: "相对湿度", unit: "%", drawnAs: "line" },
    { key: "pcpn", text: "降雨量", unit: "mm", drawnAs: "bars" },
    { key: "pres", text: "大气压强", unit: "hPa", drawnAs: "area" },
    { key: "wind_spd", text: "风速", unit: "km/h", drawnAs: "area" },
    HIGHS,
    { key: "tmp_min", text: "最低气温", unit: "℃", drawnAs: "line" },
    { key: "uv_index", text: "紫外线强度指数", unit: "", drawnAs: "area" },
  ],
  firstChoice: HIGHS,
  openDetail: (dailyForecast, { date }) => navigate("DailyWeatherDetail", { dailyForecast, selDate: date }),
};

export const ForecastDaily = (card: CardProps) => <ForecastCard card={card} forecast={DAILY} />;
