// Renderings of the devices on a grid of 160, lit from the left, with the floor at 150.
import { BRAND, darker, LEAF, SOIL, WHITE } from "../kit/palette.mjs";
import {
  across,
  blurred,
  box,
  disc,
  downwards,
  drawing,
  faded,
  line,
  outlined,
  oval,
  placed,
  shape,
  turned,
} from "../kit/svg.mjs";

const SHELL = across("#EEF1F2", WHITE, "#F1F4F5", "#CBD3D7");
const STEEL = across("#8E999F", "#E6EBED", "#A9B3B8", "#77838A");
const GRAPHITE = across("#454F55", "#5B666D", "#262D31");
/** For dark parts that stand free of the housing: graphite would vanish on the dark theme's ground. */
const SLATE = across("#6F7C83", "#8D999F", "#5C686F");
const WIRE = "#748188";
const SEAM = "#B5BFC4";

const product = (...parts) => drawing(160, 160, faded(0.22, blurred(2.5, oval(80, 150, 34, 3.5, "#000000"))), parts);

const shell = (...parts) => outlined(SEAM, 0.7, parts);
const pole = (top) => [box(76.5, top, 7, 148 - top, 1, STEEL), box(64, 145, 32, 5, 2, STEEL)];
const antenna = (x, top, foot) => [
  box(x - 2, top, 4, foot - top, 2, SLATE),
  box(x - 3.2, foot - 7, 6.4, 8, 1.2, STEEL),
];
const lamps = (x, y, count) =>
  Array.from({ length: count }, (_, index) => disc(x + index * 7, y, 1.7, index ? SEAM : LEAF));
const glands = (y, ...xs) => xs.map((x) => [box(x - 4, y, 8, 6, 1, SLATE), box(x - 2.5, y + 6, 5, 4, 1, SLATE)]);
const stripe = (x, y, width) => box(x, y, width, 3, 1.5, BRAND);

const lens = (x, y, radius) =>
  placed(
    x,
    y,
    radius / 10,
    disc(0, 0, 10, downwards("#1B2124", "#49545A")),
    disc(0, 0, 7.4, "#0D1215"),
    disc(0, 0, 5, downwards("#173A63", "#2C7F96")),
    disc(0, 0, 2.3, "#070B0E"),
    faded(0.85, disc(-2.4, -2.6, 1.4, WHITE)),
  );

function solarPanel(y, width) {
  const top = width * 0.38;
  const foot = width / 2;
  const cells = [-0.5, 0, 0.5].map((share) => `M${80 + top * share} ${y}L${80 + foot * share} ${y + 24}`).join("");
  return [
    outlined(
      SEAM,
      2,
      shape(`M${80 - top} ${y}H${80 + top}L${80 + foot} ${y + 24}H${80 - foot}z`, downwards("#34629E", "#15294D")),
    ),
    faded(0.4, line(`${cells}M${80 - (top + foot) / 2} ${y + 12}h${top + foot}`, WHITE, 0.6)),
  ];
}

/** The stacked plates that shade an air sensor. */
const louvres = (x, y, count, width) => [
  box(x - width * 0.3, y, width * 0.6, count * 6, 0, GRAPHITE),
  Array.from({ length: count }, (_, plate) =>
    shell(shape(`M${x - width / 2} ${y + plate * 6 + 4.5}q2-4.5 6-4.5h${width - 12}q4 0 6 4.5z`, SHELL)),
  ),
];

export const products = {
  folder: "product_photo",
  table: "productPhotos",
  pictures: {
    Snare1: product(
      pole(36),
      solarPanel(12, 78),
      box(78, 104, 32, 3.5, 1, STEEL),
      louvres(110, 107, 4, 24),
      turned(
        8,
        80,
        70,
        box(104, 58, 14, 24, 5, GRAPHITE),
        oval(116, 70, 3.5, 9, downwards("#2C7F96", "#0D1215")),
        box(44, 55, 66, 29, 9, downwards(WHITE, "#F1F4F5", "#C3CCD1")),
        shell(box(44, 55, 66, 29, 9, "none"), shape("M42 60q0-9 9-9h75l-8 9z", downwards(WHITE, "#DDE3E6"))),
        stripe(54, 70, 20),
      ),
    ),
    Snare2: product(
      pole(34),
      solarPanel(12, 96),
      shell(box(52, 48, 56, 60, 13, SHELL)),
      lens(80, 72, 16),
      stripe(70, 96, 20),
      glands(108, 64, 96),
    ),
    Snare3: product(
      pole(110),
      shell(shape("M64 62h32l-3 50q0 6-6 6H73q-6 0-6-6z", SHELL), disc(80, 44, 31, SHELL)),
      oval(50, 44, 3.5, 13, GRAPHITE),
      oval(110, 44, 3.5, 13, GRAPHITE),
      lens(80, 44, 18),
      stripe(72, 88, 16),
      lamps(73, 102, 3),
    ),
    Snare4: product(
      box(52, 120, 5, 30, 1, STEEL),
      box(103, 120, 5, 30, 1, STEEL),
      [54, 103].map((x) => box(x, 32, 3, 44, 0, STEEL)),
      faded(0.6, blurred(5, box(68, 38, 24, 32, 8, "#9C7BFF"))),
      box(75, 32, 10, 40, 5, across("#A78BFF", "#F4EFFF", "#A78BFF")),
      faded(0.6, line("M63 34v38M69 34v38M91 34v38M97 34v38", SEAM, 0.8)),
      shell(
        shape("M36 35 72 13h16l36 22z", SHELL),
        shape("M48 70h64l-12 14H60z", STEEL),
        box(48, 82, 64, 50, 5, SHELL),
      ),
      box(34, 33, 92, 4, 2, BRAND),
      shell(box(55, 108, 50, 18, 3, "none")),
      box(72, 115, 16, 3, 1.5, GRAPHITE),
      lens(66, 95, 6),
      lamps(84, 95, 3),
    ),
    Rx1: product(
      box(38.5, 16, 7, 132, 1, STEEL),
      box(32, 145, 84, 5, 2, STEEL),
      shell(shape("M44 22h42q16 0 16 16v8H90v-6q0-7-7-7H44z", downwards(WHITE, "#D5DCDF"))),
      disc(96, 90, 25, across("#39434A", "#12171A")),
      shell(shape("M84 44h24q18 8 20 38v5H64v-5q2-30 20-38z", SHELL)),
      stripe(86, 74, 20),
      lens(96, 100, 10),
    ),
    G: product(
      pole(110),
      antenna(54, 10, 62),
      antenna(106, 10, 62),
      glands(122, 56, 68, 92, 104),
      shell(box(40, 60, 80, 64, 9, SHELL), box(47, 67, 66, 50, 5, "none")),
      stripe(66, 82, 28),
      lamps(66, 102, 5),
    ),
    Node: product(
      line("M91 112c0 22 25 2 25 16", WIRE, 2),
      [112, 116, 120].map((x) => box(x - 0.8, 138, 1.6, 12, 0.8, STEEL)),
      box(109, 126, 14, 13, 3, SLATE),
      pole(100),
      antenna(92, 12, 52),
      glands(106, 69, 91),
      shell(box(57, 50, 46, 58, 9, SHELL)),
      box(64, 58, 32, 20, 3, downwards("#34629E", "#15294D")),
      faded(0.4, line("M74.7 58v20M85.3 58v20M64 68h32", WHITE, 0.6)),
      stripe(71, 86, 18),
      lamps(73, 98, 3),
    ),
    Z1: product(
      pole(110),
      antenna(98, 8, 40),
      louvres(76, 18, 3, 30),
      shell(box(56, 36, 48, 82, 16, SHELL)),
      box(65, 46, 30, 42, 13, GRAPHITE),
      lens(80, 61, 11),
      disc(80, 80, 2.2, "#F3E7B5"),
      stripe(71, 98, 18),
      glands(117, 68, 92),
    ),
    SoilProbe: product(
      shape("M34 150q6-38 46-38t46 38z", downwards(SOIL, darker(SOIL, 0.35))),
      shape("M108 122v-14q-11 0-12-11 11-1 13 7 2-13 15-12-1 14-14 14v17z", LEAF),
      shell(shape("M73 56h14v78l-7 11-7-11z", SHELL)),
      [92, 104, 116, 128].map((y) => box(73, y, 14, 4, 0, STEEL)),
      antenna(94, 8, 34),
      shell(box(57, 30, 46, 40, 12, SHELL)),
      stripe(71, 45, 18),
      lamps(73, 57, 3),
    ),
    Vesk: product(
      pole(44),
      box(40, 44, 80, 4, 2, STEEL),
      [44, 116].map((x) => [box(x - 1.2, 20, 2.4, 14, 0, STEEL), shell(box(x - 4.5, 30, 9, 15, 3, SHELL))]),
      line("M30 21h28M100 21h30", WIRE, 1.8),
      [28, 44, 60].map((x) => disc(x, 21, 5, SLATE)),
      shape("M122 21l8-10h7l-3 10 3 7h-8zM96 21l8-3.5v7z", WIRE),
      box(48, 78, 64, 3.5, 1, STEEL),
      louvres(50, 60, 5, 26),
      shell(shape("M100 56h24l-2 23h-20z", SHELL)),
      oval(112, 56, 12, 2.6, SLATE),
      shell(box(63, 96, 34, 38, 6, SHELL)),
      stripe(72, 107, 16),
      lamps(73, 122, 3),
    ),
  },
};
