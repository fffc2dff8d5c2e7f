import { CHECK, CLOCK_HANDS, CROSS, PLUS } from "../kit/figures.mjs";
import { AMBER, INK, LEAF, SUN, tones } from "../kit/palette.mjs";
import { card, roundBadge, sprout, stage, textLines, tree } from "../kit/scenery.mjs";
import { box, dashed, disc, drawing, faded, line, outlined, ring, shape } from "../kit/svg.mjs";

/** An empty state in both modes: one object on the shared stage, a seedling beside it. */
const emptyState = (draw) => (mode) =>
  drawing(160, 160, stage(tones[mode]), draw(tones[mode]), sprout(30, 131, 0.75, LEAF, tones[mode].accent));

const sheet = (tone, ...parts) => outlined(tone.edge, 1.5, parts);

const clipboard = (figure, color) =>
  emptyState((tone) => [
    card(48, 40, 66, 90, tone),
    box(67, 34, 28, 12, 5, tone.accent),
    [60, 77, 94].map((y) => [outlined(tone.edge, 1.5, box(58, y, 8, 8, 2.5, "none"))]),
    textLines(72, 62, [32, 24, 18], tone, 17),
    figure ? roundBadge(113, 114, 16, figure, color ?? tone.accent) : [],
  ]);

const chart = emptyState((tone) => [
  card(40, 52, 88, 78, tone),
  [18, 30, 22, 38].map((height, bar) => box(52 + bar * 17.5, 119 - height, 11, height, 3, tone.faint)),
  dashed("1 5", line("M57 88l18-13 17 7 18-14", tone.accent, 2.4)),
  disc(57, 88, 3.2, tone.accent),
  disc(110, 68, 4, SUN),
]);

export const emptyStates = {
  folder: "empty",
  table: "emptyStates",
  pictures: {
    ChartNoData: chart,
    ChartNoData2: chart,
    SearchNoResult: emptyState((tone) => [
      card(46, 38, 68, 92, tone),
      textLines(57, 52, [44, 30, 20, 14], tone, 12),
      line("M113 111l14 14", tone.accent, 7),
      disc(99, 97, 19, tone.sky),
      ring(99, 97, 19, tone.accent, 5),
      line("M88 95a11 11 0 0 1 9-9", tone.edge, 2.5),
    ]),
    WarningEmpty: emptyState((tone) => [
      disc(80, 118, 10, SUN),
      box(75, 36, 10, 12, 5, tone.accent),
      sheet(tone, shape("M80 44c17 0 28 13 28 30v19l8 16q2 6-4 6H48q-6 0-4-6l8-16V74c0-17 11-30 28-30z", tone.paper)),
      line("M62 76q0-16 12-21", tone.faint, 4),
      roundBadge(113, 114, 16, CHECK, tone.accent),
    ]),
    EmptyNoFarm: emptyState((tone) => [
      tree(128, 131, 1.05, LEAF),
      sheet(tone, shape("M48 130V82l32-28 32 28v48z", tone.paper)),
      line("M42 86l38-34 38 34", tone.accent, 6),
      shape("M70 129.5V108a10 10 0 0 1 20 0v21.5z", tone.faint),
      disc(80, 80, 6, SUN),
    ]),
    TaskEmpty: clipboard(),
    PendingTaskEmpty: clipboard(CLOCK_HANDS, AMBER),
    FinishedTaskEmpty: clipboard(CHECK),
    CancelTaskEmpty: clipboard(CROSS, INK),
    BarnNoDeviceEmpty: emptyState((tone) => [
      box(96, 50, 11, 24, 2, tone.edge),
      sheet(tone, shape("M46 130V78l34-22 34 22v52z", tone.paper)),
      line("M41 81l39-26 39 26", tone.accent, 6),
      dashed("3 5", outlined(tone.edge, 2, box(65, 88, 30, 30, 6, "none"))),
      faded(0.9, roundBadge(115, 116, 15, PLUS, tone.accent)),
    ]),
  },
};
