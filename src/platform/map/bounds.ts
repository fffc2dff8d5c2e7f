import type { Bounds, LngLat } from "@/records";

/** The smallest box around some positions; there must be at least one. */
export function boundsOf(positions: readonly LngLat[]): Bounds {
  const ne: LngLat = [-Infinity, -Infinity];
  const sw: LngLat = [Infinity, Infinity];
  for (const position of positions) {
    for (const axis of [0, 1] as const) {
      ne[axis] = Math.max(ne[axis], position[axis]);
      sw[axis] = Math.min(sw[axis], position[axis]);
    }
  }
  return { ne, sw };
}

/** The middle of the box around some positions; there must be at least one. */
export function centerOf(positions: readonly LngLat[]): LngLat {
  const { ne, sw } = boundsOf(positions);
  return [(ne[0] + sw[0]) / 2, (ne[1] + sw[1]) / 2];
}
