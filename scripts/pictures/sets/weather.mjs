// Weather on a grid of 48. Shapes that overlap keep a gap, so that they still read when tinted in one colour.
import { AMBER, BLUE, INK, RED, SUN, TEAL } from "../kit/palette.mjs";
import { disc, downwards, drawing, HOLE, line, outlined, pierced, placed, shape, turned } from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

const CLOUD = "M13 32a8.5 8.5 0 0 1-1-16.9A12 12 0 0 1 35 14a9 9 0 0 1 0 18z";
const FAIR = downwards("#CFE4F7", "#9CC3E8");
const HEAVY = downwards("#A3B5C9", "#72879F");
const ICE = "#6FC3F0";
const FOG = "#9DB1C4";
const SAND = "#D2A25C";

const cloud = (fill = FAIR) => shape(CLOUD, fill);
const cloudGap = outlined(HOLE, 3.5, shape(CLOUD, HOLE));

/** `back` seen behind a cloud that stands at (x, y). */
const behind = (back, [x, y, scale], fill) => [
  pierced(placed(x, y, scale, cloudGap), back),
  placed(x, y, scale, cloud(fill)),
];

const sun = (x, y, scale) =>
  placed(
    x,
    y,
    scale,
    disc(0, 0, 11, downwards(SUN, "#FFA41F")),
    Array.from({ length: 8 }, (_, ray) => turned(ray * 45, 0, 0, line("M0-16v-4", "#FFB62E", 3))),
  );

const shower = (fill) => behind(sun(33, 13, 0.56), [1, 5, 0.85], fill);

const spread = (count, gap) => Array.from({ length: count }, (_, index) => 24 + (index - (count - 1) / 2) * gap);
const drop = (x, length = 5) => line(`M${x + 1} 36.5l${-length / 3} ${length}`, BLUE, 2.6);
const rain = (count, length) => spread(count, count > 3 ? 7 : 9).map((x) => drop(x, length));
const flake = (x) => [0, 60, 120].map((angle) => turned(angle, x, 40.5, line(`M${x} 36.5v8`, ICE, 1.7)));
const snow = (count) => spread(count, 12).map(flake);

const BOLT = "M26 24l-8 12h5.5L22 45l9-13h-5.5z";
const thunder = (drops) => [
  pierced(outlined(HOLE, 4, shape(BOLT, HOLE)), cloud(HEAVY)),
  outlined(SUN, 1, shape(BOLT, SUN)),
  drops.map((x) => drop(x)),
];

const GUSTS = ["M6 24h30a5.5 5.5 0 1 0-5-8", "M10 31h18a5 5 0 1 1-4.5 7.2", "M9 17h10a4.5 4.5 0 1 0-4-6.5"];
const wind = (gusts, color = TEAL) => line(GUSTS.slice(0, gusts).join(""), color, 3);

/** From a strong breeze on, the colour warns and the pips count the force. */
const gale = (pips, color) => [placed(0, -4, 1, wind(3, color)), spread(pips, 6).map((x) => disc(x, 43.5, 2, color))];

const cyclone = (color) => centred(24, 24, 46, strokes("storm", color, 1.6));
const bands = (color) => line("M9 37h22M36 37h3M13 43h3M21 43h15", color, 2.6);
const grains = (radius) =>
  [
    [8, 38],
    [15, 41],
    [39, 30],
    [41, 38],
    [34, 43],
    [29, 8],
    [6, 10],
  ].map(([x, y]) => disc(x, y, radius, SAND));
const thermometer = (color) => centred(16, 24, 42, strokes("temperature", color, 1.7));

const conditions = [
  [100, "sunny", sun(24, 24, 1)],
  [101, "cloudy", behind(sun(32, 16, 0.62), [0, 9, 0.96])],
  [102, "few_clouds", behind(sun(26, 21, 0.88), [1, 23, 0.62])],
  [103, "partly_cloudy", behind(sun(29, 19, 0.76), [0, 16, 0.8])],
  [104, "overcast", behind(placed(14, 5, 0.72, cloud(HEAVY)), [0, 11, 0.9])],
  [200, "windy", wind(3)],
  [201, "calm", line("M8 20h32M14 29h20", TEAL, 3)],
  [202, "light_breeze", placed(0, 4, 1, wind(1))],
  [203, "gentle_breeze", placed(0, -2, 1, wind(2))],
  [204, "fresh_breeze", gale(1, TEAL)],
  [205, "strong_breeze", gale(2, BLUE)],
  [206, "high_wind", gale(3, BLUE)],
  [207, "gale", gale(4, AMBER)],
  [208, "strong_gale", gale(5, AMBER)],
  [209, "storm_wind", gale(5, RED)],
  [210, "violent_storm", gale(6, RED)],
  [211, "hurricane", cyclone(RED)],
  [212, "tornado", line("M6 9h36M10 16.5h27M16 24h20M20 31.5h12M20 39h5", "#72879F", 3.4)],
  [213, "tropical_storm", cyclone(BLUE)],
  [300, "shower_rain", [shower(), rain(2)]],
  [301, "heavy_shower_rain", [shower(HEAVY), rain(4, 8)]],
  [302, "thunder_shower", thunder([13, 35])],
  [303, "heavy_thundershower", thunder([8, 14, 34, 40])],
  [305, "light_rain", [cloud(), rain(2, 4)]],
  [306, "moderate_rain", [cloud(), rain(3, 6)]],
  [307, "heavy_rain", [cloud(HEAVY), rain(4, 8)]],
  [312, "extreme_rain", [cloud(downwards("#7F92AB", "#56698A")), rain(5, 9)]],
  [313, "freezing_rain", [cloud(HEAVY), rain(3, 3), spread(3, 9).map((x) => disc(x - 1.5, 44.5, 1.9, ICE))]],
  [400, "light_snow", [cloud(), snow(1)]],
  [401, "moderate_snow", [cloud(), snow(2)]],
  [402, "heavy_snow", [cloud(HEAVY), snow(3)]],
  [404, "sleet", [cloud(), drop(18, 7), flake(29)]],
  [405, "rain_and_snow", [cloud(HEAVY), drop(13, 7), flake(24), drop(35, 7)]],
  [406, "shower_snow", [shower(), drop(16, 7), flake(27)]],
  [407, "snow_flurry", [shower(), snow(2)]],
  [500, "mist", line("M10 16h20M36 16h3M7 24h4M17 24h24M11 32h24", FOG, 3)],
  [501, "foggy", [cloud(), bands(FOG)]],
  [502, "haze", [cloud(downwards("#D5CBB8", "#AFA28A")), bands("#AFA28A")]],
  [503, "sand", [wind(2, SAND), grains(1.5)]],
  [504, "dust", centred(24, 24, 44, strokes("grain", SAND, 2))],
  [507, "dust_storm", [wind(3, SAND), grains(1.5)]],
  [508, "sand_storm", [wind(3, "#B5722E"), grains(2.1)]],
  [900, "hot", [thermometer(RED), sun(35, 15, 0.5)]],
  [901, "cold", [thermometer(BLUE), centred(35, 15, 22, strokes("snowflake", ICE, 2))]],
  [999, "unknown", placed(0, 5, 1, pierced(centred(24, 20, 20, strokes("question-mark", HOLE, 3)), cloud(INK)))],
];

export const weather = {
  folder: "weather",
  table: "weatherIcons",
  pictures: Object.fromEntries(conditions.map(([code, name, parts]) => [code, { ...drawing(48, 48, parts), name }])),
};
