// What names the slices: labels in two columns around the ring, or a legend beside it.
import type { Palette } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { keptApart, LABEL_GAP, LABEL_LINE, label, shortened, textWidth, widestOf } from "../labels";
import { around, dotsPath, linePath, type Point, type Shape } from "../shapes";
import { isEmpty, middleOf, RING_GAP, type Ring, type Sector, sectorsAt, TWO_LINES } from "./ring";

/** Labels keep so far from the chart's sides, where their length allows. */
const MARGIN = 30;
const TARGET = 44;

interface Caption {
  sector: Sector;
  shapes: Shape[];
  /** Where a tap means it. */
  box: { left: number; top: number; width: number; height: number };
}

/** The labels at one side, -1 or 1: each as near to its slice as its neighbours allow. */
function columnOf(ring: Ring, side: number, color: Palette): Caption[] {
  const { centre, outer, width, height, crowded: oneLine } = ring;
  const own = sectorsAt(ring.sectors, side);
  // Where two lines for each label don't fit, each gets one. Where even that doesn't fit, the smallest slices get none.
  const size = clamp(height / own.length, LABEL_LINE, oneLine ? TWO_LINES : TARGET);
  const wanted = own
    .sort((a, b) => b.value - a.value)
    .slice(0, Math.floor(height / LABEL_LINE))
    .sort((a, b) => side * (a.index - b.index))
    .map((sector) => ({ sector, size, at: around(centre, middleOf(sector), outer + RING_GAP)[1] }));

  const room = width / 2 - outer - RING_GAP;
  const longest = widestOf(own.flatMap(({ name, text }) => [name, text]));
  const x = centre[0] + side * (width / 2 - clamp(room - longest, 0, MARGIN));
  const outline = centre[0] + side * (outer + RING_GAP / 2);
  const look = { x, anchor: side > 0 ? "end" : "start" } as const;

  return keptApart(wanted, height).map(({ sector, at: y }) => {
    const { name, text } = sector;
    const start = [outer, outer + RING_GAP / 2].map((distance) => around(centre, middleOf(sector), distance));
    const end: Point[] = oneLine ? [[outline, y]] : [outline, x].map((along) => [along, y]);
    const texts = oneLine
      ? [
          label(`${shortened(name, room + 1 - textWidth(` ${text}`))} ${text}`, {
            x: outline + side * 3,
            y,
            anchor: side > 0 ? "start" : "end",
            color: color.chartText,
          }),
        ]
      : [
          label(text, { ...look, y: y - LABEL_LINE / 2, color: color.textMain, bold: true }),
          label(shortened(name, room), { ...look, y: y + LABEL_LINE / 2 + 1, color: color.chartText }),
        ];
    return {
      sector,
      shapes: [{ kind: "path", d: linePath([...start, ...end]), stroke: color.chartGrid }, ...texts],
      box: { left: side > 0 ? width - room : 0, top: y - size / 2, width: room, height: size },
    };
  });
}

export const labelsOf = (ring: Ring, color: Palette): Caption[] =>
  isEmpty(ring) ? [] : [1, -1].flatMap((side) => columnOf(ring, side, color));

export function legendOf({ sectors, width, height }: Ring, color: Palette): Caption[] {
  const row = Math.min(LABEL_LINE + 2 * LABEL_GAP, height / sectors.length);
  const left = width / 2 + 2 * RING_GAP;
  const nameAt = left + 8 + LABEL_GAP;
  const textRoom = widestOf(sectors.map(({ text }) => text)) + RING_GAP;
  const nameRoom = Math.min(widestOf(sectors.map(({ name }) => name)), width - nameAt - textRoom);
  return sectors.map((sector) => {
    const y = height / 2 + (sector.index - (sectors.length - 1) / 2) * row;
    return {
      sector,
      shapes: [
        {
          kind: "path",
          d: dotsPath([[left + 4, y]], 4),
          fill: sector.color,
          stroke: color.chartGrid,
          strokeWidth: 0.5,
        },
        label(shortened(sector.name, nameRoom), { x: nameAt, y, anchor: "start", color: color.chartText }),
        label(sector.text, { x: nameAt + nameRoom + textRoom, y, anchor: "end", color: color.textSub, bold: true }),
      ],
      box: { left, top: y - row / 2, width: width - left, height: row },
    };
  });
}
