import type { PictureKey } from "@/assets";
import * as DataType from "./dataTypes";

/** The picture of a data type; the switch has a pair, off and on. */
export const MONITOR_DATA_ICON: Record<number, PictureKey | readonly [off: PictureKey, on: PictureKey]> = {
  [DataType.TEMPERATURE]: "CollectDataTypeAirTemp",
  [DataType.WETNESS]: "CollectDataTypeAirDampness",
  [DataType.PRESSURE]: "CollectDataTypeAirPressure",
  [DataType.LIGHT]: "CollectDataTypeLight",
  [DataType.RAIN]: "CollectDataTypeRain",
  [DataType.WIND_DIRECTION]: "CollectDataTypeWind",
  [DataType.WIND_SPEED]: "CollectDataTypeWind",
  [DataType.SOILD_TEMPERATURE]: "CollectDataTypeSoilTemp",
  [DataType.SOILD_WETNESS]: "CollectDataTypeSoilDampness",
  [DataType.EC]: "CollectDataTypeEC",
  [DataType.SWITCH_STATUS]: ["CollectDataTypeSwitchOff", "CollectDataTypeSwitchOn"],
  [DataType.SALINITY]: "CollectDataTypeSalinity",
  [DataType.PH]: "CollectDataTypePH",
  [DataType.OXYGEN]: "CollectDataTypeOxygen",
  [DataType.UPPER_CANOPY_DRY_TEM]: "CollectDataTypeAirTemp",
  [DataType.UPPER_CANOPY_WET_TEM]: "CollectDataTypeAirTemp",
  [DataType.LOWER_CANOPY_DRY_TEM]: "CollectDataTypeAirTemp",
  [DataType.LOWER_CANOPY_WET_TEM]: "CollectDataTypeAirTemp",
  [DataType.LIGHT_DURATION]: "CollectDataTypeLight",
  [DataType.WEEK_LIGHT_DURATION]: "CollectDataTypeLight",
  [DataType.COMMON_LIGHT_DURATION]: "CollectDataTypeLight",
  [DataType.STRONG_LIGHT_DURATION]: "CollectDataTypeLight",
  [DataType.EXTREME_LIGHT_DURATION]: "CollectDataTypeLight",
  [DataType.DRY_TEM]: "CollectDataTypeAirTemp",
  [DataType.WET_TEM]: "CollectDataTypeAirTemp",
  [DataType.WIND_DIR_ANGLE]: "CollectDataTypeWind",
  [DataType.WIND_SPEED_MS]: "CollectDataTypeWind",
  [DataType.WIND_INSTANT_SPEED]: "CollectDataTypeWind",
  [DataType.WIND_MAX_SPEED]: "CollectDataTypeWind",
  [DataType.WIND_AVG_SPEED]: "CollectDataTypeWind",
  [DataType.WIND_LEVEL]: "CollectDataTypeWind",
  [DataType.WIND_LEVEL_DESC]: "CollectDataTypeWind",
  [DataType.WIND_MIN_SPEED]: "CollectDataTypeWind",
  [DataType.SATURATION]: "CollectDataTypeSoilDampness",
  [DataType.CO2]: "CollectDataTypeCO2",
  [DataType.AMMONIA_NITROGEN]: "CollectDataTypeNH3N",
  [DataType.NITRITE]: "CollectDataTypeNaNo2",
  [DataType.NH3]: "CollectDataTypeNH3",
  [DataType.PM25]: "CollectDataTypePM25",
  [DataType.WEIGHT]: "CollectDataTypeWeight",
  [DataType.LIQUID_DISTANCE]: "CollectDataTypeLiquidDistance",
  [DataType.LIQUID_DEPTH]: "CollectDataTypeLiquidDepth",
  [DataType.WATER_LOSS_RATE]: "CollectDataTypeWaterLossRate",
  [DataType.WATER_LOSS_SPD]: "CollectDataTypeWaterLossSpd",
};

const orange = "rgb(253, 153, 59)";
const green = "rgb(147, 194, 49)";
const blue = "rgb(56, 176, 228)";
const coral = "rgb(253, 131, 84)";
const mint = "rgb(82, 191, 168)";
const amber = "rgb(253, 185, 44)";
const teal = "rgb(76, 172, 186)";
const violet = "rgb(143, 131, 186)";

/** The colour of a data type; the types from `CO2` on have none. */
export const MONITOR_DATA_COLOR: Record<number, string> = {
  [DataType.TEMPERATURE]: orange,
  [DataType.WETNESS]: green,
  [DataType.PRESSURE]: blue,
  [DataType.LIGHT]: coral,
  [DataType.RAIN]: blue,
  [DataType.WIND_DIRECTION]: mint,
  [DataType.WIND_SPEED]: mint,
  [DataType.SOILD_TEMPERATURE]: coral,
  [DataType.SOILD_WETNESS]: blue,
  [DataType.EC]: amber,
  [DataType.SALINITY]: teal,
  [DataType.PH]: violet,
  [DataType.OXYGEN]: blue,
  [DataType.UPPER_CANOPY_DRY_TEM]: orange,
  [DataType.UPPER_CANOPY_WET_TEM]: orange,
  [DataType.LOWER_CANOPY_DRY_TEM]: orange,
  [DataType.LOWER_CANOPY_WET_TEM]: orange,
  [DataType.LIGHT_DURATION]: coral,
  [DataType.WEEK_LIGHT_DURATION]: coral,
  [DataType.COMMON_LIGHT_DURATION]: coral,
  [DataType.STRONG_LIGHT_DURATION]: coral,
  [DataType.EXTREME_LIGHT_DURATION]: coral,
  [DataType.DRY_TEM]: orange,
  [DataType.WET_TEM]: orange,
  [DataType.WIND_DIR_ANGLE]: mint,
  [DataType.WIND_SPEED_MS]: mint,
  [DataType.WIND_INSTANT_SPEED]: mint,
  [DataType.WIND_MAX_SPEED]: mint,
  [DataType.WIND_AVG_SPEED]: mint,
  [DataType.WIND_LEVEL]: mint,
  [DataType.WIND_LEVEL_DESC]: mint,
  [DataType.WIND_MIN_SPEED]: mint,
  [DataType.SATURATION]: coral,
};
