import { areaOf, centerOf, distanceBetween, LEAST_VERTICES, Utils } from "@/common";
import type { LngLat } from "@/records";

/** The units of area; `factor` is how many of them make a square metre. */
export const units = [
  { name: "平方米", factor: 1 },
  { name: "平方千米", factor: 0.000001 },
  { name: "分", factor: 0.015 },
  { name: "亩", factor: 0.0015 },
  { name: "倾", factor: 0.000015 },
  { name: "公亩", factor: 0.01 },
  { name: "公顷", factor: 0.0001 },
] as const;

export type Unit = (typeof units)[number];

export const inUnit = (squareMetres: number, { factor }: Unit) => Utils.fixNumber(squareMetres * factor, 2);

/** From 1000 on in thousands: "2.5k㎡" is 2500 square metres, not square kilometres. */
export const shortText = (value: number, unit: "m" | "㎡") =>
  value < 1000 ? `${Utils.fixNumber(value, 1)}${unit}` : `${Utils.fixNumber(value / 1000, 1)}k${unit}`;

export interface Label {
  at: LngLat;
  text: string;
}

/** The area in the middle of the outline; none while it encloses nothing. */
export const areaLabels = (corners: readonly LngLat[]): Label[] =>
  corners.length < LEAST_VERTICES ? [] : [{ at: centerOf(corners), text: shortText(areaOf(corners), "㎡") }];

/** The length of each edge in its middle. Two corners have one edge; from three on the closing edge counts too. */
export function edgeLabels(corners: readonly LngLat[]): Label[] {
  const ends = [...corners.slice(1), ...(corners.length < LEAST_VERTICES ? [] : corners.slice(0, 1))];
  return ends.map((to, index) => {
    const from = corners[index] as LngLat;
    return { at: centerOf([from, to]), text: shortText(distanceBetween(from, to), "m") };
  });
}
