// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.
import code100 from "./100.png";
import code101 from "./101.png";
import code102 from "./102.png";
import code103 from "./103.png";
import code104 from "./104.png";
import code200 from "./200.png";
import code201 from "./201.png";
import code202 from "./202.png";
import code203 from "./203.png";
import code204 from "./204.png";
import code205 from "./205.png";
import code206 from "./206.png";
import code207 from "./207.png";
import code208 from "./208.png";
import code209 from "./209.png";
import code210 from "./210.png";
import code211 from "./211.png";
import code212 from "./212.png";
import code213 from "./213.png";
import code300 from "./300.png";
import code301 from "./301.png";
import code302 from "./302.png";
import code303 from "./303.png";
import code305 from "./305.png";
import code306 from "./306.png";
import code307 from "./307.png";
import code312 from "./312.png";
import code313 from "./313.png";
import code400 from "./400.png";
import code401 from "./401.png";
import code402 from "./402.png";
import code404 from "./404.png";
import code405 from "./405.png";
import code406 from "./406.png";
import code407 from "./407.png";
import code500 from "./500.png";
import code501 from "./501.png";
import code502 from "./502.png";
import code503 from "./503.png";
import code504 from "./504.png";
import code507 from "./507.png";
import code508 from "./508.png";
import code900 from "./900.png";
import code901 from "./901.png";
import code999 from "./999.png";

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
