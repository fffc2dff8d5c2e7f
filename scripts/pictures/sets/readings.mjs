import { AMBER, BLUE, BRAND, INK, LEAF, SOIL, TEAL, VIOLET } from "../kit/palette.mjs";
import { round, symbol } from "../kit/symbols.mjs";

const GROUND = "M3 17.5h18M6 21h.01M10 21h.01M14 21h.01M18 21h.01";
const WAVE = "q2.25-2 4.5 0t4.5 0 4.5 0 4.5 0";
const DROP = "M12 3c4.5 5 7 8 7 11.2a7 6.8 0 0 1-14 0C5 11 7.5 8 12 3z";
const SMALL_DROP = "M9 4c3.7 4.4 6 7.3 6 10a6 6 0 0 1-12 0c0-2.7 2.3-5.6 6-10z";

// Formulas are written with the same pen as the figures, so that no font is needed.
const PH = "M3.5 20V10H7a3 3 0 0 1 0 6H3.5M14 5v11M20.5 5v11M14 10.5h6.5";
const EC = "M10 6H4v12h6M4 12h5M20.5 8.5C20 5 14 4.5 14 9.5v5c0 5 6 4.5 6.5 1";
const CO2 =
  "M7 9.5C6.5 6.5 2.5 6.5 2.5 10v3c0 3.5 4 3.5 4.5.5M10 10a2.5 2.7 0 0 1 5 0v3a2.5 2.7 0 0 1-5 0zM18 14.5c.5-2 4.5-1.2 3 1.3L18 19h3.7";
const NO2 = "M2.5 15.5v-8l4.5 8v-8M10 10a2.5 2.7 0 0 1 5 0v3a2.5 2.7 0 0 1-5 0zM18 14.5c.5-2 4.5-1.2 3 1.3L18 19h3.7";
const NH3 = "M2.5 15.5v-8l4.5 8v-8M10.5 7.5v8M15 7.5v8M10.5 11.5H15M18.3 13h3l-1.8 2.3c3 0 2.7 4.7-1.3 3.5";

const collected = {
  CollectDataTypeAirTemp: symbol("temperature", AMBER),
  CollectDataTypeAirDampness: symbol(`${DROP}M14.5 11.5l-5 5.5M9.7 12h.01M14.3 16.5h.01`, LEAF),
  CollectDataTypeAirPressure: symbol("gauge", BLUE),
  CollectDataTypeLight: symbol("sun", AMBER),
  CollectDataTypeRain: symbol("cloud-rain", BLUE),
  CollectDataTypeWind: symbol("wind", TEAL),
  CollectDataTypeSoilTemp: symbol(`M10 9V4.5a2 2 0 0 1 4 0V9a3.2 3.2 0 1 1-4 0z${GROUND}`, SOIL),
  CollectDataTypeSoilDampness: symbol(
    `M12 2.5c3 3.3 4.5 5.3 4.5 7.5a4.5 4.3 0 0 1-9 0c0-2.2 1.5-4.2 4.5-7.5z${GROUND}`,
    BLUE,
  ),
  CollectDataTypeEC: symbol(EC, AMBER),
  CollectDataTypeSwitchOff: symbol("toggle-left", INK),
  CollectDataTypeSwitchOn: symbol("toggle-right", BRAND),
  CollectDataTypeSalinity: symbol("salt", TEAL),
  CollectDataTypePH: symbol(PH, VIOLET),
  CollectDataTypeOxygen: symbol(`${round(9, 11, 4)}${round(17, 6, 2.5)}${round(17.5, 13.5, 1.2)}M3 20${WAVE}`, BLUE),
  CollectDataTypeCO2: symbol(CO2, TEAL),
  CollectDataTypeNH3N: symbol(`${DROP}M9.7 17v-6l4.6 6v-6`, VIOLET),
  CollectDataTypeNaNo2: symbol(NO2, SOIL),
  CollectDataTypeNH3: symbol(NH3, VIOLET),
  CollectDataTypePM25: symbol("grain", SOIL),
  CollectDataTypeWeight: symbol("weight", BRAND),
  CollectDataTypeLiquidDistance: symbol(
    `M5 3h14M12 6.5v9M9.5 9 12 6.5 14.5 9M9.5 13l2.5 2.5 2.5-2.5M3 20${WAVE}`,
    BLUE,
  ),
  CollectDataTypeLiquidDepth: symbol(
    `M5 21h14M12 8.5v9M9.5 11 12 8.5l2.5 2.5M9.5 15l2.5 2.5 2.5-2.5M3 4.5${WAVE}`,
    BLUE,
  ),
  CollectDataTypeWaterLossRate: symbol(`${SMALL_DROP}M19.5 7v11M17.3 15.8l2.2 2.2 2.2-2.2`, BLUE),
  CollectDataTypeWaterLossSpd: symbol(`${SMALL_DROP}M9 11.5v3l2 1.2M16.5 7H21M18.3 12H22M18.3 17H21`, TEAL),
};

const HORIZON = "M3 20.5h18";
const MOON = "M10 5a6 6 0 1 0 5 9.5A6 6 0 0 1 10 5z";
const THERMOMETER = "M6 13.5V5a2 2 0 0 1 4 0v8.5a4 4 0 1 1-4 0z";

const weatherDetails = {
  WeatherSunRaise: symbol("sunrise"),
  WeatherSunDown: symbol("sunset"),
  WeatherMoonRaise: symbol(`${MOON}${HORIZON}M18.5 11V4M16 6.5 18.5 4 21 6.5`),
  WeatherMoonDown: symbol(`${MOON}${HORIZON}M18.5 4v7M16 8.5l2.5 2.5L21 8.5`),
  WeatherTmp: symbol("temperature"),
  WeatherTmpMax: symbol(`${THERMOMETER}M17.5 14V4M14.5 7l3-3 3 3`),
  WeatherTmpMin: symbol(`${THERMOMETER}M17.5 4v10M14.5 11l3 3 3-3`),
  WeatherWindDeg: symbol("compass"),
  WeatherWindDir: symbol("location"),
  WeatherWindLevel: symbol("windsock"),
  WeatherWindSpd: symbol("wind"),
  WeatherHum: symbol("droplet"),
  WeatherRain: symbol("cloud-rain"),
  WeatherPressure: symbol("gauge"),
  WeatherUvIndex: symbol("uv-index"),
  WeatherVisibility: symbol("eye"),
  WeatherCloud: symbol("cloud"),
};

export const readings = {
  folder: "reading",
  table: "readings",
  family: "CollectDataType",
  pictures: { ...collected, ...weatherDetails },
};
