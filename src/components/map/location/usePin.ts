import { type RefObject, useRef, useState } from "react";
import type { MapHandle, ScreenPoint } from "@/platform/map/types";
import type { LngLat } from "@/records";

const MIDDLE: ScreenPoint = [0, 0];
/** A smaller shift of the map, in points, is the rounding of the engines. */
const TOLERANCE = 1.5;

async function middleOf(map: MapHandle): Promise<ScreenPoint> {
  return map.project((await map.region()).center);
}

async function offsetOf(map: MapHandle, position: LngLat): Promise<ScreenPoint> {
  const [[x, y], [middleX, middleY]] = await Promise.all([map.project(position), middleOf(map)]);
  return [x - middleX, y - middleY];
}

/**
 * A pin that keeps its place on the screen while the map is panned under it. Its offset counts from the map's middle:
 * a map keeps its centre when the keyboard takes room from it, and so the pin stays on its ground.
 */
export function usePin(map: RefObject<MapHandle | null>, start: LngLat) {
  const [offset, setOffset] = useState(MIDDLE);
  const standing = useRef({ on: start, offset });
  const ownMoves = useRef(0);

  const stand = (on: LngLat, at: ScreenPoint) => {
    standing.current = { on, offset: at };
    setOffset(at);
  };

  /** Moves the camera to a position, and then the pin. */
  async function centreOn(center: LngLat) {
    ownMoves.current++;
    await map.current?.moveCamera({ center });
    ownMoves.current--;
    stand(center, MIDDLE);
  }

  /** Moves the pin to a position, by default the map's centre. The camera follows only when that is out of sight. */
  async function putOn(position?: LngLat) {
    const view = map.current;
    if (!view) return;
    const { center, ne, sw } = await view.region();
    const place = position ?? center;
    const isInSight = ([0, 1] as const).every((axis) => sw[axis] <= place[axis] && place[axis] <= ne[axis]);
    if (isInSight) stand(place, await offsetOf(view, place));
    else await centreOn(place);
  }

  /** The position that a move of the map has brought under the pin; nothing after a move that the pin made itself. */
  async function readNewGround(): Promise<LngLat | undefined> {
    const view = map.current;
    if (!view || ownMoves.current > 0) return;
    const before = standing.current;
    const [x, y] = before.offset;
    const [[groundX, groundY], [middleX, middleY]] = await Promise.all([view.project(before.on), middleOf(view)]);
    const tip: ScreenPoint = [middleX + x, middleY + y];
    if (Math.hypot(groundX - tip[0], groundY - tip[1]) < TOLERANCE) return;
    const ground = await view.unproject(tip);
    if (standing.current !== before) return;
    stand(ground, before.offset);
    return ground;
  }

  return { offset, centreOn, putOn, readNewGround };
}
