import { navigate, parseDate, Utils } from "@/common";
import type { WeatherHourlyRecord } from "@/records";
import type { CardProps } from "../card";
import { type Forecast, ForecastCard } from "./ForecastCard";

const CHANCE_OF_RAIN = { key: "pop", text: "降水概率", unit: "%", drawnAs: "bars" } as const;

const HOURLY: Forecast<WeatherHourlyRecord> = {
  title: "逐小时预报",
  endpoint: "getFarmHourlyWeather",
  itemsOf: (report) => report.hourly,
  labelOf: ({ time }) => Utils.parseTime(parseDate(time), "{h}:{i}") ?? "",
  choices: [
    { key: "hum", text: "相对湿度", unit: "%", drawnAs: "line" },
    CHANCE_OF_RAIN,
    { key: "pres", text: "大气压强", unit: "hPa", drawnAs: "area" },
    { key: "wind_spd", text: "风速", unit: "km/h", drawnAs: "area" },
    { key: "tmp", text: "温度", unit: "℃", drawnAs: "line" },
    { key: "cloud", text: "云量", unit: "%", drawnAs: "bars" },
  ],
  firstChoice: CHANCE_OF_RAIN,
  openDetail: (hourlyForecast, { time }) => navigate("HourlyWeatherDetail", { hourlyForecast, selDate: time }),
};

export const ForecastHourly = (card: CardProps) => <ForecastCard card={card} forecast={HOURLY} />;
