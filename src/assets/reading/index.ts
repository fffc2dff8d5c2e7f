// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import CollectDataTypeAirDampness from "./air_dampness.png";
import CollectDataTypeAirPressure from "./air_pressure.png";
import CollectDataTypeAirTemp from "./air_temp.png";
import CollectDataTypeCO2 from "./co2.png";
import CollectDataTypeEC from "./ec.png";
import CollectDataTypeLight from "./light.png";
import CollectDataTypeLiquidDepth from "./liquid_depth.png";
import CollectDataTypeLiquidDistance from "./liquid_distance.png";
import CollectDataTypeNaNo2 from "./na_no2.png";
import CollectDataTypeNH3 from "./nh3.png";
import CollectDataTypeNH3N from "./nh3_n.png";
import CollectDataTypeOxygen from "./oxygen.png";
import CollectDataTypePH from "./ph.png";
import CollectDataTypePM25 from "./pm25.png";
import CollectDataTypeRain from "./rain.png";
import CollectDataTypeSalinity from "./salinity.png";
import CollectDataTypeSoilDampness from "./soil_dampness.png";
import CollectDataTypeSoilTemp from "./soil_temp.png";
import CollectDataTypeSwitchOff from "./switch_off.png";
import CollectDataTypeSwitchOn from "./switch_on.png";
import CollectDataTypeWaterLossRate from "./water_loss_rate.png";
import CollectDataTypeWaterLossSpd from "./water_loss_spd.png";
import WeatherCloud from "./weather_cloud.png";
import WeatherHum from "./weather_hum.png";
import WeatherMoonDown from "./weather_moon_down.png";
import WeatherMoonRaise from "./weather_moon_raise.png";
import WeatherPressure from "./weather_pressure.png";
import WeatherRain from "./weather_rain.png";
import WeatherSunDown from "./weather_sun_down.png";
import WeatherSunRaise from "./weather_sun_raise.png";
import WeatherTmp from "./weather_tmp.png";
import WeatherTmpMax from "./weather_tmp_max.png";
import WeatherTmpMin from "./weather_tmp_min.png";
import WeatherUvIndex from "./weather_uv_index.png";
import WeatherVisibility from "./weather_visibility.png";
import WeatherWindDeg from "./weather_wind_deg.png";
import WeatherWindDir from "./weather_wind_dir.png";
import WeatherWindLevel from "./weather_wind_level.png";
import WeatherWindSpd from "./weather_wind_spd.png";
import CollectDataTypeWeight from "./weight.png";
import CollectDataTypeWind from "./wind.png";

/**
 * Two families of keys share this table and relate to their files differently. `CollectDataType`
 * keys drop the prefix in the file name, so `CollectDataTypeAirTemp` comes from air_temp.png,
 * while `Weather` keys keep it, so `WeatherTmp` comes from weather_tmp.png. The prefixes stop both
 * families from colliding: `CollectDataTypeRain` and `WeatherRain` are different pictures. The
 * `Weather` keys here are looked up by name through `ImageAssets`, unlike the separate
 * `WeatherIcons` table, which is indexed by condition code. `CollectDataTypeNH3` and
 * `CollectDataTypeNH3N` differ by one letter but are distinct keys. A switch has two pictures, one
 * for each state. No key here has a `Dark` partner.
 */
export const readings = {
  CollectDataTypeAirTemp,
  CollectDataTypeAirDampness,
  CollectDataTypeAirPressure,
  CollectDataTypeLight,
  CollectDataTypeRain,
  CollectDataTypeWind,
  CollectDataTypeSoilTemp,
  CollectDataTypeSoilDampness,
  CollectDataTypeEC,
  CollectDataTypeSwitchOff,
  CollectDataTypeSwitchOn,
  CollectDataTypeSalinity,
  CollectDataTypePH,
  CollectDataTypeOxygen,
  CollectDataTypeCO2,
  CollectDataTypeNH3N,
  CollectDataTypeNaNo2,
  CollectDataTypeNH3,
  CollectDataTypePM25,
  CollectDataTypeWeight,
  CollectDataTypeLiquidDistance,
  CollectDataTypeLiquidDepth,
  CollectDataTypeWaterLossRate,
  CollectDataTypeWaterLossSpd,
  WeatherSunRaise,
  WeatherSunDown,
  WeatherMoonRaise,
  WeatherMoonDown,
  WeatherTmp,
  WeatherTmpMax,
  WeatherTmpMin,
  WeatherWindDeg,
  WeatherWindDir,
  WeatherWindLevel,
  WeatherWindSpd,
  WeatherHum,
  WeatherRain,
  WeatherPressure,
  WeatherUvIndex,
  WeatherVisibility,
  WeatherCloud,
} as const;
