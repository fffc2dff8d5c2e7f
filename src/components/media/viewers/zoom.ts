import { clamp } from "@/common/utils/numbers";

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** A picture's magnification and shift. All points are measured from the middle of the window. */
export interface Zoom extends Point {
  scale: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const GREATEST_SCALE = 5;

/** Magnifies by a factor, so that the spot which lay under `from` comes to lie under `to`. */
export function zoomed(zoom: Zoom, factor: number, from: Point, to = from): Zoom {
  const scale = clamp(zoom.scale * factor, 1, GREATEST_SCALE);
  const grown = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * grown, y: to.y - (from.y - zoom.y) * grown };
}

/** Keeps a picture that is fitted into the window from being dragged out of it. */
export function keptInSight({ scale, x, y }: Zoom, picture: Size, window: Size): Zoom {
  const fit = Math.min(window.width / picture.width, window.height / picture.height);
  const within = (shift: number, side: keyof Size) => {
    const overhang = Math.max(0, picture[side] * fit * scale - window[side]) / 2;
    return overhang && clamp(shift, -overhang, overhang);
  };
  return { scale, x: within(x, "width"), y: within(y, "height") };
}
