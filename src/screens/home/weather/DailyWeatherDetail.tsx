import { WeatherIcons } from "@/assets";
import { useParams } from "@/common";
import type { WeatherDailyRecord } from "@/records";
import { monthAndDay } from "../cards/weather/ForecastDaily";
import { fieldOf, WeatherDetail, type WeatherValue, windAndWater } from "./WeatherDetail";

const valuesOf = (day: Partial<WeatherDailyRecord>): WeatherValue[] => [
  fieldOf(day, "sr", "日出时间"),
  fieldOf(day, "ss", "日落时间"),
  fieldOf(day, "mr", "月出时间"),
  fieldOf(day, "ms", "月落时间"),
  fieldOf(day, "tmp_max", "最高温度", "℃"),
  fieldOf(day, "tmp_min", "最低温度", "℃"),
  { name: "白天天气状况", value: day.cond_txt_d, icon: WeatherIcons[day.cond_code_d ?? ""] },
  { name: "晚间天气状况", value: day.cond_txt_n, icon: WeatherIcons[day.cond_code_n ?? ""] },
  ...windAndWater(day),
  fieldOf(day, "uv_index", "紫外线强度", "级"),
  fieldOf(day, "vis", "能见度", "km"),
];

export function DailyWeatherDetail() {
  const { dailyForecast, selDate } = useParams("DailyWeatherDetail");
  return (
    <WeatherDetail
      title="未来3~10天天气预报"
      forecast={dailyForecast}
      momentOf={(day) => day.date}
      firstMoment={selDate}
      shorten={monthAndDay}
      valuesOf={valuesOf}
    />
  );
}
