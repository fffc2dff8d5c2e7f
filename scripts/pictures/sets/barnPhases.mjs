import { darker, LEAF, lighter } from "../kit/palette.mjs";
import { disc, downwards, drawing, faded, line, placed, shape, turned } from "../kit/svg.mjs";

const BLADE = "M0-38C15-26 22-10 21 4 20 19 10 28 0 29-10 28-20 19-21 4-22-10-15-26 0-38z";
const VEINS = "M0 38V-26M0 20l13-11M0 20-13 9M0 7l13-12M0 7-13-5M0-6l9-10M0-6l-9-10";

/** A tobacco leaf in the colour of its curing phase; it shrinks as it dries. */
const leaf = (color, scale) =>
  drawing(
    96,
    96,
    faded(0.16, disc(48, 48, 48, color)),
    turned(
      28,
      48,
      48,
      placed(48, 48, scale, shape(BLADE, downwards(lighter(color, 0.2), color)), line(VEINS, darker(color, 0.28), 1.8)),
    ),
  );

export const barnPhases = {
  folder: "barn_phase",
  table: "barnPhases",
  pictures: {
    BarnPhase0: leaf(LEAF, 1),
    BarnPhase1: leaf("#FFC936", 1),
    BarnPhase2: leaf("#FF7824", 0.95),
    BarnPhase3: leaf("#9A3A1C", 0.88),
  },
};
