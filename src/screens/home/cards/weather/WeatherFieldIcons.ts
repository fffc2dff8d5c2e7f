import type { PictureKey } from "@/assets";

/** The picture of each field of the weather feed. */
export const WeatherFieldIcons = {
  sr: "WeatherSunRaise",
  ss: "WeatherSunDown",
  mr: "WeatherMoonRaise",
  ms: "WeatherMoonDown",
  tmp: "WeatherTmp",
  tmp_max: "WeatherTmpMax",
  tmp_min: "WeatherTmpMin",
  wind_deg: "WeatherWindDeg",
  wind_dir: "WeatherWindDir",
  wind_sc: "WeatherWindLevel",
  wind_spd: "WeatherWindSpd",
  hum: "WeatherHum",
  pcpn: "WeatherRain",
  pop: "WeatherRain",
  pres: "WeatherPressure",
  uv_index: "WeatherUvIndex",
  vis: "WeatherVisibility",
  cloud: "WeatherCloud",
} as const satisfies Record<string, PictureKey>;
