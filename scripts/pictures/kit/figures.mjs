// Figures on the symbol grid that the icon set lacks.
import { frame, round } from "./symbols.mjs";

const node =
  "M7 8.5h10q1.5 0 1.5 1.5v4.5q0 1-.8 1.6L12 21.5l-5.7-5.4q-.8-.6-.8-1.6V10q0-1.5 1.5-1.5zM7.5 3.8a7 7 0 0 1 9 0M12 8.5V6.3";

/** Every device type has an outline of its own, so that it can be told at a glance and without its colour. */
export const devices = {
  bulletCamera: "M4.5 3.5 21 7.5l-3.2 6L3 10zM19.3 11l2 .5M9.5 11.7V21M6 21h7M6.8 7.3h.01",
  solarCamera: `M6 2.5h12l3 5.5H3zM12 2.5V11${frame(6, 11, 12, 7.5, 2)}${round(12, 14.75, 1.25)}M12 18.5V22`,
  domeCamera: `${frame(3, 4, 18, 4.5, 1.2)}M4.5 8.5V12a7.5 7.5 0 0 0 15 0V8.5${round(12, 13.5, 2.5)}`,
  panoramaCamera: `${round(12, 9, 6)}${round(12, 9, 2)}M3.5 14.5c-1 .6-1.5 1.3-1.5 2 0 1.9 4.5 3.3 10 3.3h1.5M11.5 17.6l2.2 2.2-2.2 2.2M20.5 14.5c1 .6 1.5 1.3 1.5 2 0 1.1-1.7 2.1-4.5 2.7`,
  sensorCamera: `${frame(7, 2.5, 10, 14.5, 3)}${round(12, 7.8, 2)}M10.5 13.3h3M9.5 17v4.5M14.5 17v4.5M3.5 6.5a8 8 0 0 0 0 6M20.5 6.5a8 8 0 0 1 0 6`,
  gateway: `${frame(2.5, 13, 19, 7.5, 2)}M6 13 4.5 4M18 13l1.5-9M6.5 16.75h.01M10 16.75h.01M14 16.75h3.5M9 6.5a4.5 4.5 0 0 1 6 0M12 9.5h.01`,
  secondGateway: `${frame(2.5, 13, 19, 7.5, 2)}M6 13 4.5 5M18 13l1.5-8M12 13V3.5M6.5 16.75h.01M10 16.75h.01M14 16.75h3.5`,
  node: `${node}${round(12, 13.5, 1.6)}`,
  batteryNode: `${node}M9.3 12.2v2.6M12 12.2v2.6M14.7 12.2v2.6`,
  poweredNode: `${node}M12.6 11.2 10.2 14.2h3.6l-2.4 3`,
  display: `${frame(2.5, 4, 19, 13, 2)}M8 21h8M12 17v4M6.5 12.5l3.5-3.5 3.5 3 4-3.5`,
  insectTrap: "bug",
  weatherStation: `M12 3.5V21M8 21h8M7.5 6.5h9${round(5, 6.5, 2.5)}${round(19, 6.5, 2.5)}M8.5 12.5h7M7.5 16h9`,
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
