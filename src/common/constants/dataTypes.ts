// The keys of collected data. Their names and units come from the server's dictionary; 46 does not exist.

/** Holds the time of collection in epoch seconds. */
export const TIME = 0;
export const TEMPERATURE = 1;
export const WETNESS = 2;
export const PRESSURE = 3;
export const LIGHT = 4;
export const RAIN = 5;
export const WIND_DIRECTION = 6;
export const WIND_SPEED = 7;
export const DEW = 8;
export const SOILD_TEMPERATURE = 9;
export const SOILD_WETNESS = 10;
/** Holds an address, as `VIDEO` does. */
export const PHOTO = 11;
export const VIDEO = 12;
export const EC = 13;
/** Holds the switch state. */
export const SWITCH_STATUS = 14;
export const SALINITY = 15;
export const PH = 16;
export const OXYGEN = 17;
export const UPPER_CANOPY_DRY_TEM = 18;
export const UPPER_CANOPY_WET_TEM = 19;
export const LOWER_CANOPY_DRY_TEM = 20;
export const LOWER_CANOPY_WET_TEM = 21;
export const LIGHT_DURATION = 22;
export const WEEK_LIGHT_DURATION = 23;
export const COMMON_LIGHT_DURATION = 24;
export const STRONG_LIGHT_DURATION = 25;
export const EXTREME_LIGHT_DURATION = 26;
export const DRY_TEM = 27;
export const WET_TEM = 28;
export const WIND_DIR_ANGLE = 29;
export const WIND_SPEED_MS = 30;
export const WIND_INSTANT_SPEED = 31;
export const WIND_MAX_SPEED = 32;
export const WIND_AVG_SPEED = 33;
export const WIND_LEVEL = 34;
export const WIND_LEVEL_DESC = 35;
export const WIND_MIN_SPEED = 36;
export const SATURATION = 37;
export const CO2 = 38;
export const AMMONIA_NITROGEN = 39;
export const NITRITE = 40;
export const NH3 = 41;
export const PM25 = 42;
export const WEIGHT = 43;
export const LIQUID_DISTANCE = 44;
export const LIQUID_DEPTH = 45;
export const WATER_LOSS_RATE = 47;
export const WATER_LOSS_SPD = 48;
