// Figures on the symbol grid that the icon set lacks.
import { frame, round } from "./symbols.mjs";

const node = `${frame(7, 8, 10, 10, 2)}M12 18v4M12 8V4.5M8.2 2.3a4.5 4.5 0 0 0 0 3M15.8 2.3a4.5 4.5 0 0 1 0 3`;

/** Every device type has an outline of its own, so that it can be told at a glance and without its colour. */
export const devices = {
  bulletCamera: "M4.5 3.5 21 7.5l-3.2 6L3 10zM19.3 11l2 .5M9.5 11.7V21M6 21h7M6.8 7.3h.01",
  solarCamera: `M6 2.5h12l3 5.5H3zM12 2.5V11${frame(6, 11, 12, 7.5, 2)}${round(12, 14.75, 1.25)}M12 18.5V22`,
  domeCamera: `${frame(3, 4, 18, 4.5, 1.2)}M4.5 8.5V12a7.5 7.5 0 0 0 15 0V8.5${round(12, 13.5, 2.5)}`,
  panoramaCamera: `${round(12, 8.5, 5.5)}${round(12, 8.5, 1.7)}M4 12c-1.3.7-2 1.5-2 2.4 0 2 4.5 3.6 10 3.6s10-1.6 10-3.6c0-.9-.7-1.7-2-2.4M12 18v4`,
  sensorCamera: `${frame(7, 2.5, 10, 14.5, 3)}${round(12, 7.8, 2)}M10.5 13.3h3M9.5 17v4.5M14.5 17v4.5M3.5 6.5a8 8 0 0 0 0 6M20.5 6.5a8 8 0 0 1 0 6`,
  gateway: `${frame(2.5, 13, 19, 7.5, 2)}M6 13 4.5 4M18 13l1.5-9M6.5 16.75h.01M10 16.75h.01M14 16.75h3.5M9 6.5a4.5 4.5 0 0 1 6 0M12 9.5h.01`,
  secondGateway: `${frame(2.5, 13, 19, 7.5, 2)}M6 13 4.5 5M18 13l1.5-8M12 13V3.5M6.5 16.75h.01M10 16.75h.01M14 16.75h3.5`,
  node: `${node}${round(12, 13, 1.2)}`,
  batteryNode: `${node}M10.3 11.5h3.4M10.3 14.5h3.4`,
  poweredNode: `${node}M12.6 10.6 10.6 13h2.8l-2 2.4`,
  display: `${frame(2.5, 4, 19, 13, 2)}M8 21h8M12 17v4M6.5 12.5l3.5-3.5 3.5 3 4-3.5`,
  insectTrap: "bug",
  weatherStation: `M12 3v18M8 21h8M7 6h10M7 3.5a2.5 2.5 0 1 0 0 5zM4.5 3.5H7M4.5 8.5H7M17 3.5a2.5 2.5 0 1 1 0 5zM4.5 14H17M7 11.5 4.5 14 7 16.5M17 14l2.5-2.2v4.4z`,
  controller: `${frame(3, 3, 18, 18, 3)}M7 9h4.7M7 15h.7M12.3 15H17M16.3 9h.7${round(14, 9, 2)}${round(10, 15, 2)}`,
};

export const CHECK = "M5 12.5l4.5 4.5L19 7.5";
export const CROSS = "M6 6l12 12M18 6 6 18";
export const PLUS = "M12 4v16M4 12h16";
export const EXCLAMATION = "M12 5v8.5M12 18.5h.01";
export const CLOCK_HANDS = "M11 5v8l5.5 3";
export const PLOT = "M3 8l11-4.5L21 9l-2 11H5.5zM9 5.7 11 20M10 13l10.5-1.5";
export const BARN =
  "M3 11l9-7 9 7M5 9.5V20h14V9.5M12 10.5c2.6 2 3.2 3.3 3.2 4.3a3.2 2.7 0 0 1-6.4 0c0-1 .6-2.3 3.2-4.3z";
export const TORCH = "M7 3h10v4l-2.5 4v9a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-9L7 7zM7 7h10M12 13.5v2";
export const BARRAGE = `${frame(2.5, 4.5, 19, 15, 3)}M6.5 9h7M10 12h7.5M6.5 15h5`;
