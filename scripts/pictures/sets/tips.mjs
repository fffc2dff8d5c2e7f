// A tip is a piece of the dark veil with a round window over a control and an arrow to it. The words are real text,
// laid over it by the overlay.
import { WHITE } from "../kit/palette.mjs";
import { box, dashed, disc, drawing, faded, HOLE, line, pierced, placed, ring, turned } from "../kit/svg.mjs";

const VEIL_OPACITY = 0.78;

function tip(width, height, x, y, radius) {
  const arrow = [dashed("1 5", line(`M0 ${radius + 10}v20`, WHITE, 2)), line(`M-5 ${radius + 11}l5-5 5 5`, WHITE, 2)];
  const upwards = y < height / 2;
  return drawing(
    width,
    height,
    pierced(disc(x, y, radius, HOLE), faded(VEIL_OPACITY, box(-1, -1, width + 2, height + 2, 0, "#000000"))),
    ring(x, y, radius - 1, WHITE, 2),
    turned(upwards ? 0 : 180, x, y, placed(x, y, 1, arrow)),
  );
}

export const tips = {
  folder: "tip",
  table: "tips",
  family: "Tip",
  pictures: {
    TipTabHome: tip(208.5, 152.5, 22, 130.5, 22),
    TipTabDiscovery: tip(212, 152.5, 106, 130.5, 22),
    TipTabDiscovery2: tip(194.5, 152.5, 22, 130.5, 22),
    TipMine: tip(229, 135.5, 202, 27, 27),
    TipFarmMenu: tip(230, 128.5, 20, 20, 20),
    TipBoardManager: tip(196, 128.5, 20, 20, 20),
  },
};
