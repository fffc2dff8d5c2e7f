import { CHECK, CLOCK_HANDS, EXCLAMATION } from "../kit/figures.mjs";
import { AMBER, BLUE, BRAND, LEAF, LIME, mix, PINE, SUN, tones, WHITE } from "../kit/palette.mjs";
import {
  card,
  cloud,
  farmhouse,
  fields,
  hills,
  roundBadge,
  sprout,
  stage,
  station,
  sun,
  textLines,
  tree,
} from "../kit/scenery.mjs";
import {
  box,
  clipped,
  dashed,
  disc,
  drawing,
  faded,
  line,
  outlined,
  oval,
  placed,
  shape,
  turned,
} from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

/** A scene on the shared stage, centred in a picture of the given size. */
const staged = (width, height, draw) => (mode) => {
  const size = Math.min(width, height);
  const scene = [stage(tones[mode]), draw(tones[mode])];
  return drawing(width, height, placed((width - size) / 2, (height - size) / 2, size / 160, scene));
};

/** A guide page: a round view of the farm with something of the app before it. */
const guide = (draw) => (mode) => {
  const tone = tones[mode];
  const crops = mode === "dark" ? [mix(LEAF, tone.sky, 0.45), mix(BRAND, tone.sky, 0.45)] : [LIME, LEAF];
  const view = [
    box(0, 0, 300, 300, 0, tone.sky),
    sun(232, 92, 14),
    cloud(92, 78, 1.3, tone.cloud),
    cloud(256, 136, 0.8, tone.cloud),
    hills(300, 196, 56, tone.haze, tone.meadow),
    fields(300, 300, 196, crops),
  ];
  return drawing(300, 300, clipped(disc(150, 150, 136, WHITE), view), draw(tone));
};

const reading = (x, y, figure, color, tone) => [
  card(x, y, 80, 36, tone, 12),
  centred(x + 19, y + 18, 21, strokes(figure, color, 2)),
  box(x + 36, y + 11, 32, 5, 2.5, color),
  textLines(x + 36, y + 21, [20], tone),
];

const toggle = (x, y, tone) => [box(x, y, 28, 16, 8, tone.accent), disc(x + 20, y + 8, 6, WHITE)];

const phone = (tone) => [
  outlined(tone.frame, 5, box(96, 50, 108, 206, 18, tone.paper)),
  box(136, 58, 28, 5, 2.5, tone.frame),
  box(107, 74, 86, 68, 9, tone.sky),
  faded(0.2, shape("M115 124c12 0 12-20 23-20s11 12 21 12 14-26 26-26v44h-70z", tone.accent)),
  line("M115 124c12 0 12-20 23-20s11 12 21 12 14-26 26-26", tone.accent, 3),
  disc(185, 90, 4, SUN),
  [156, 186, 216].map((y) => [textLines(108, y + 1, [42, 26], tone, 9), toggle(164, y, tone)]),
];

const guidePages = {
  GuideImgOne: guide((tone) => [
    tree(48, 200, 1.1),
    farmhouse(102, 200, 1.4),
    station(200, 246, 1.75, tone),
    reading(8, 92, "temperature", AMBER, tone),
    sprout(112, 250, 1.1, ...tone.seedling),
    sprout(150, 268, 1.3, ...tone.seedling),
  ]),
  GuideImgTwo: guide((tone) => [
    tree(54, 200, 1.1),
    tree(244, 200, 0.9),
    phone(tone),
    reading(6, 100, "droplet", BLUE, tone),
    roundBadge(226, 222, 22, CHECK, tone.accent),
  ]),
  GuideImgThree: guide((tone) => [
    tree(50, 200, 0.9),
    farmhouse(232, 199, 0.8),
    faded(0.35, oval(146, 250, 34, 7, PINE)),
    sprout(146, 248, 4.3, LEAF, BRAND),
    reading(8, 104, "sun", AMBER, tone),
    reading(206, 222, "droplet", BLUE, tone),
    roundBadge(150, 74, 20, "heart", tone.accent),
  ]),
};

const posters = {
  PC: staged(160, 160, (tone) => [
    shape("M70 112h20l4 18H66z", tone.edge),
    line("M58 130h44", tone.frame, 4),
    outlined(tone.frame, 4, box(30, 48, 100, 66, 7, tone.paper)),
    box(38, 56, 18, 50, 3, tone.haze),
    textLines(63, 58, [34], tone),
    [14, 24, 19, 34].map((height, bar) =>
      box(64 + bar * 15, 105 - height, 10, height, 2.5, bar % 2 ? tone.accent : LEAF),
    ),
    roundBadge(128, 50, 13, CHECK, tone.accent),
  ]),
  AuditImg: staged(175, 175, (tone) => [
    card(46, 34, 70, 96, tone),
    box(55, 44, 52, 34, 5, tone.haze),
    farmhouse(78, 75, 0.66),
    textLines(55, 87, [48, 36, 26], tone),
    roundBadge(115, 114, 16, CLOCK_HANDS, AMBER),
    sprout(30, 131, 0.75),
  ]),
  DeviceWarnPoster: staged(160, 201, (tone) => [
    station(74, 131, 1.35, tone),
    sprout(42, 131, 0.8),
    sprout(104, 131, 0.6),
    faded(0.2, disc(120, 76, 21, AMBER)),
    roundBadge(120, 76, 15, EXCLAMATION, AMBER),
  ]),
  PolicySubscribeBanner: staged(216, 190, (tone) => [
    turned(-9, 70, 126, card(44, 46, 62, 80, tone)),
    card(52, 40, 68, 90, tone),
    box(62, 51, 32, 6, 3, tone.accent),
    box(62, 64, 48, 24, 4, tone.haze),
    sprout(86, 86, 0.7),
    textLines(62, 96, [44, 36, 24], tone, 9),
    roundBadge(120, 46, 16, "bell", AMBER),
    sprout(30, 131, 0.75),
  ]),
  IntelligenceBanner: staged(200, 190, (tone) => [
    station(40, 131, 0.95, tone),
    dashed("1 5", line("M50 54q10-14 24-13M118 54v14", tone.accent, 2)),
    card(80, 28, 58, 26, tone, 10),
    textLines(87, 39, [12], tone),
    toggle(104, 33, tone),
    line("M138 130V82q0-8-8-8h-14q-6 0-6 6", tone.frame, 3),
    shape("M106 79h8l5 7h-18z", tone.frame),
    dashed("3 5", line("M103 91l-7 14M110 91v12M117 91l6 14", BLUE, 2)),
    sprout(78, 131, 0.65),
    sprout(99, 131, 0.8),
    sprout(122, 131, 0.7),
  ]),
};

export const illustrations = {
  folder: "illustration",
  table: "illustrations",
  pictures: { ...guidePages, ...posters },
};
