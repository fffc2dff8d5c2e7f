// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import code201 from "./calm.png";
import code101 from "./cloudy.png";
import code901 from "./cold.png";
import code504 from "./dust.png";
import code507 from "./dust_storm.png";
import code312 from "./extreme_rain.png";
import code102 from "./few_clouds.png";
import code501 from "./foggy.png";
import code313 from "./freezing_rain.png";
import code204 from "./fresh_breeze.png";
import code207 from "./gale.png";
import code203 from "./gentle_breeze.png";
import code502 from "./haze.png";
import code307 from "./heavy_rain.png";
import code301 from "./heavy_shower_rain.png";
import code402 from "./heavy_snow.png";
import code303 from "./heavy_thundershower.png";
import code206 from "./high_wind.png";
import code900 from "./hot.png";
import code211 from "./hurricane.png";
import code202 from "./light_breeze.png";
import code305 from "./light_rain.png";
import code400 from "./light_snow.png";
import code500 from "./mist.png";
import code306 from "./moderate_rain.png";
import code401 from "./moderate_snow.png";
import code104 from "./overcast.png";
import code103 from "./partly_cloudy.png";
import code405 from "./rain_and_snow.png";
import code503 from "./sand.png";
import code508 from "./sand_storm.png";
import code300 from "./shower_rain.png";
import code406 from "./shower_snow.png";
import code404 from "./sleet.png";
import code407 from "./snow_flurry.png";
import code209 from "./storm_wind.png";
import code205 from "./strong_breeze.png";
import code208 from "./strong_gale.png";
import code100 from "./sunny.png";
import code302 from "./thunder_shower.png";
import code212 from "./tornado.png";
import code213 from "./tropical_storm.png";
import code999 from "./unknown.png";
import code210 from "./violent_storm.png";
import code200 from "./windy.png";

/**
 * Maps numeric weather codes to pictures, so 305 leads through code305 to light_rain.png. The
 * imports are sorted by picture name and the entries by code, which leaves the number in the
 * import name as the link between the two. The codes have gaps: 304, 308 to 311, 403, 505 and 506
 * have no entry, and looking one up gives undefined at run time. The table does not fall back to
 * 999, the unknown picture, by itself, so a caller has to choose it. The const assertion keeps the
 * exact codes as the key type, so a plain number must be narrowed before strict type checking
 * accepts it as an index.
 */
export const weatherIcons = {
  100: code100,
  101: code101,
  102: code102,
  103: code103,
  104: code104,
  200: code200,
  201: code201,
  202: code202,
  203: code203,
  204: code204,
  205: code205,
  206: code206,
  207: code207,
  208: code208,
  209: code209,
  210: code210,
  211: code211,
  212: code212,
  213: code213,
  300: code300,
  301: code301,
  302: code302,
  303: code303,
  305: code305,
  306: code306,
  307: code307,
  312: code312,
  313: code313,
  400: code400,
  401: code401,
  402: code402,
  404: code404,
  405: code405,
  406: code406,
  407: code407,
  500: code500,
  501: code501,
  502: code502,
  503: code503,
  504: code504,
  507: code507,
  508: code508,
  900: code900,
  901: code901,
  999: code999,
} as const;
