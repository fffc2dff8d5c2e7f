// The weather feed writes every value as a text, numbers too.

interface WeatherValues {
  hum?: string;
  pcpn?: string;
  pop?: string;
  pres?: string;
  vis?: string;
  wind_deg?: string;
  wind_dir?: string;
  wind_sc?: string;
  wind_spd?: string;
}

interface WeatherAtMoment extends WeatherValues {
  cond_code?: string;
  cond_txt?: string;
  tmp?: string;
  cloud?: string;
}

export interface WeatherNowRecord extends WeatherAtMoment {
  /** YYYY-MM-DD HH:mm */
  collect_time?: string;
}

export interface WeatherHourlyRecord extends WeatherAtMoment {
  /** YYYY-MM-DD HH:mm */
  time: string;
}

export interface WeatherDailyRecord extends WeatherValues {
  /** YYYY-MM-DD */
  date: string;
  /** When sun and moon rise and set. */
  sr?: string;
  ss?: string;
  mr?: string;
  ms?: string;
  /** The condition by day and by night. */
  cond_code_d?: string;
  cond_txt_d?: string;
  cond_code_n?: string;
  cond_txt_n?: string;
  tmp_max?: string;
  tmp_min?: string;
  uv_index?: string;
}

/** The feed's answer: the place, and the part that was asked for. */
export interface WeatherReportRecord {
  basic?: { location?: string; parent_city?: string; admin_area?: string } | null;
  now?: WeatherNowRecord | null;
  hourly?: WeatherHourlyRecord[] | null;
  daily_forecast?: WeatherDailyRecord[] | null;
}
