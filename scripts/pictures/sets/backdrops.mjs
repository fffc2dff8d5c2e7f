// Pictures that stand in for a photo or lie behind other things.
import { BRAND, darker, INK, LEAF, LIME, lighter, mix, PINE, tones, WHITE } from "../kit/palette.mjs";
import { cloud, farmhouse, fields, hills, sprout, station, sun, tree } from "../kit/scenery.mjs";
import { box, disc, downwards, drawing, faded, line, oval, shape } from "../kit/svg.mjs";

// The subject stays near the middle, because these are cropped to squares and to wide strips.
const missingPhoto = (mode) => {
  const tone = tones[mode];
  return drawing(
    240,
    180,
    box(0, 0, 240, 180, 0, tone.sky),
    disc(164, 58, 13, tone.haze),
    cloud(78, 62, 1.1, tone.cloud),
    hills(240, 128, 44, mix(tone.sky, tone.haze, 0.6), tone.haze),
    fields(240, 180, 128, [tone.haze, tone.meadow]),
  );
};

const missingCrop = (mode) => {
  const tone = tones[mode];
  return drawing(
    240,
    180,
    box(0, 0, 240, 180, 0, tone.sky),
    oval(120, 196, 170, 72, tone.haze),
    sprout(118, 130, 2.7, lighter(LEAF, mode === "dark" ? 0 : 0.3), tone.accent),
  );
};

const head = (ground, figure) =>
  drawing(80, 80, box(0, 0, 80, 80, 0, ground), disc(40, 32, 13.5, figure), oval(40, 76, 27, 25, figure));

const STRAW = "#E8B850";
const FEATURES = "#6B4A2B";

const farmerHead = (mode) => {
  const { haze, accent } = tones[mode];
  return drawing(
    80,
    80,
    box(0, 0, 80, 80, 0, haze),
    oval(40, 81, 26, 24, accent),
    disc(40, 40, 14, "#F6DDBF"),
    [35, 45].map((x) => disc(x, 40.5, 1.4, FEATURES)),
    line("M36.5 46q3.5 3 7 0", FEATURES, 1.3),
    oval(40, 29.5, 25, 5.5, STRAW),
    shape("M28 28c0-9 5-13 12-13s12 4 12 13q-12 4-24 0z", lighter(STRAW, 0.2)),
    line("M29 27q11 3.5 22 0", BRAND, 2.6),
  );
};

function landscape(width, height, sky, ...props) {
  const horizon = height * 0.66;
  return drawing(
    width,
    height,
    box(0, 0, width, horizon, 0, sky),
    sun(width * 0.78, horizon * 0.42, width * 0.045),
    faded(
      0.55,
      cloud(width * 0.2, horizon * 0.4, width / 260, WHITE),
      cloud(width * 0.5, horizon * 0.58, width / 400, WHITE),
    ),
    hills(width, horizon, width * 0.17, mix(BRAND, "#8FD0B5", 0.55), BRAND),
    fields(width, height, horizon, [mix(LIME, LEAF, 0.5), mix(LEAF, BRAND, 0.5)]),
    props,
  );
}

const DAY = downwards("#8FD0E0", "#E5F5DC");
const shade = (from, to) => drawing(8, 90, box(0, 0, 8, 90, 0, downwards(from, to)));

export const backdrops = {
  folder: "backdrop",
  table: "backdrops",
  pictures: {
    EmptyImage: missingPhoto,
    EmptyImage2: missingPhoto,
    DefaultImg: missingCrop,
    CropImageEmpty: missingCrop,
    DefaultImg2: farmerHead,
    Portrait: farmerHead,
    AuthUserDefaultHead: farmerHead,
    PortraitEmpty: (mode) => head(tones[mode].haze, mode === "dark" ? tones.dark.edge : lighter(INK, 0.4)),
    NULL: drawing(1, 1),
    KV2BG: landscape(160, 160, DAY, station(74, 136, 1.2, tones.light)),
    PersonInfoBG: landscape(375, 279, downwards(PINE, "#8CCFA8"), tree(262, 187, 0.9, PINE), farmhouse(308, 187, 0.9)),
    Poster: drawing(
      240,
      426,
      box(0, 0, 240, 426, 0, downwards(darker(PINE, 0.7), darker(PINE, 0.2))),
      hills(240, 320, 52, darker(PINE, 0.35), darker(PINE, 0.5)),
      fields(240, 426, 320, [darker(PINE, 0.55), darker(PINE, 0.65)]),
    ),
    LiveRoomTopMask: shade("#00000099", "#00000000"),
    LiveRoomBottomMask: shade("#00000000", "#00000099"),
    PullViewTitleBG: drawing(
      375,
      56,
      shape("M0 56V16Q0 0 16 0h343q16 0 16 16v40z", downwards(mix(BRAND, LEAF, 0.4), BRAND)),
      faded(0.12, hills(375, 56, 34, WHITE, WHITE)),
    ),
    Corner: drawing(
      54,
      47,
      shape("M0 42l6 5V37zM54 0v6h-8z", darker(BRAND, 0.35)),
      shape("M0 21 27 0h27L0 42z", BRAND),
    ),
  },
};
