// The `unit_type` of the unit dictionary.

export const CURRENCY_UNIT_TYPE = 0;
export const VOLUME_UNIT_TYPE = 1;
export const LENGTH_UNIT_TYPE = 2;
export const AREA_UNIT_TYPE = 3;
/** Mass. */
export const QUALITY_UNIT_TYPE = 4;
export const TEMPERATURE_UNIT_TYPE = 5;
export const PRESSURE_UNIT_TYPE = 6;
export const POWER_RATE_UNIT_TYPE = 7;
export const WORK_UNIT_TYPE = 8;
export const DENSITY_UNIT_TYPE = 9;
export const POWER_UNIT_TYPE = 10;
export const TIME_UNIT_TYPE = 11;
export const SPEED_UNIT_TYPE = 12;
export const DATA_SAVE_UNIT_TYPE = 13;
export const ANGLE_UNIT_TYPE = 14;
export const LAND_TYPE_UNIT_TYPE = 15;
