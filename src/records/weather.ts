export interface WeatherDailyRecord {
  /** YYYY-MM-DD */
  date: string;
}

export interface WeatherHourlyRecord {
  /** YYYY-MM-DD HH:mm */
  time: string;
}
