import { type Palette, palettes } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { keptApart, label } from "../labels";
import { boxPath, type Shape } from "../shapes";
import type { Band, PlotSpec } from "../spec";
import type { Frame } from "./frame";
import { BETWEEN, PILL, pillRows, roomFor } from "./pills";

function endsOf({ from, to, x = "x" }: Band, frame: Frame) {
  const placeOf = (index: number) => clamp(frame[x].place(index), frame.left, frame.right);
  return [placeOf(from), to === undefined ? frame.right : placeOf(to)] as const;
}

function pillsOf(spec: PlotSpec, frame: Frame, color: Palette): Shape[] {
  const rows = pillRows(spec, frame.width);
  const pills = (spec.bands ?? []).flatMap((band) => {
    const [start, end] = endsOf(band, frame);
    return band.label ? { text: band.label, at: (start + end) / 2, size: roomFor(band.label) } : [];
  });
  return Array.from({ length: rows }).flatMap((_, row) => {
    const top = frame.height - (rows - row) * (PILL + BETWEEN) + BETWEEN / 2;
    const own = pills.filter((_, index) => index % rows === row);
    return keptApart(own, frame.width).flatMap(({ text, at, size }): Shape[] => {
      const half = (size - BETWEEN) / 2;
      return [
        { kind: "path", d: boxPath([at - half, top], [at + half, top + PILL], PILL), fill: color.greenGround },
        label(text, { x: at, y: top + PILL / 2, anchor: "middle", color: color.onColor }),
      ];
    });
  });
}

export function bandsOf(spec: PlotSpec, frame: Frame, color: Palette): Shape[] {
  // In the dark a stronger ground would be as bright as the curve on it.
  const fillOpacity = color === palettes.dark ? 0.2 : 0.5;
  const grounds = (spec.bands ?? []).flatMap((band): Shape[] => {
    const [start, end] = endsOf(band, frame);
    const d = boxPath([start, frame.top], [end, frame.bottom]);
    return band.color ? [{ kind: "path", d, fill: band.color, fillOpacity }] : [];
  });
  return [...grounds, ...pillsOf(spec, frame, color)];
}
