// The farms and devices on the map, and how the server's answers change them.
import { distanceBetween, radiusOf, toPoint, Utils } from "@/common";
import { deviceMarker, farmMarker, type MapFeature, type MapRegion } from "@/components/map";
import type { DevicePointRecord, FarmPointRecord, LngLat } from "@/records";

/** A farm or a device that can be selected, whether its position is known or not. */
export type Spot = { kind: "farm"; record: FarmPointRecord } | { kind: "device"; record: DevicePointRecord };
export type Kind = Spot["kind"];

/** A spot that can be drawn. */
export type Point = Spot & { key: string; at: LngLat; feature: MapFeature };
/** By key. Never changed in place, and the same object as long as nothing has changed. */
export type Points = ReadonlyMap<string, Point>;

export const NO_POINTS: Points = new Map();

/** Degrees of longitude. In a wider view an answer only adds points. */
const WIDEST_REPLACED_VIEW = 0.5;

export const positionOf = ({ record }: Spot) => toPoint(record.gps_x, record.gps_y);

/** The point of a spot; none when it has no place. */
export function pointOf(spot: Spot, selected = false): Point | undefined {
  const at = positionOf(spot);
  if (!at) return undefined;
  const look = { selected, owner: Number(spot.record.owner ?? 0) };
  const feature =
    spot.kind === "farm"
      ? farmMarker(spot.record.farm_id, at, { ...look, name: spot.record.farm_name })
      : deviceMarker(spot.record, at, { ...look, name: spot.record.name });
  return { ...spot, key: feature.properties.key, at, feature };
}

function spotOf(kind: Kind, item: unknown): Spot | undefined {
  const record = item as FarmPointRecord & DevicePointRecord;
  if (Utils.isEmpty(record?.[`${kind}_id`])) return undefined;
  return kind === "farm" ? { kind, record } : { kind, record: { ...record, device_type: Number(record.device_type) } };
}

/** The points in a list from outside. Records without an id or a place are left out. */
export function pointsIn(kind: Kind, list: unknown): Point[] {
  if (!Array.isArray(list)) return [];
  return list.flatMap((item) => {
    const spot = spotOf(kind, item);
    return (spot && pointOf(spot)) ?? [];
  });
}

/** Takes in the points that are new; known ones stay as they are. */
export function addPoints(points: Points, answer: readonly Point[]): Points {
  const next = new Map(points);
  for (const point of answer) if (!next.has(point.key)) next.set(point.key, point);
  return next.size > points.size ? next : points;
}

const isSame = (one: Point | undefined, other: Point) =>
  one !== undefined && JSON.stringify(one.record) === JSON.stringify(other.record);

/** Takes in every point of the answer, and drops those of `expected` that it no longer lists. */
export function replacePoints(points: Points, answer: readonly Point[], expected: readonly Point[]): Points {
  const listed = new Map(answer.map((point) => [point.key, point]));
  const gone = expected.filter(({ key }) => !listed.has(key));
  // An unchanged point keeps its feature, so that the map is sent only the others.
  const changed = [...listed.values()].filter((point) => !isSame(points.get(point.key), point));
  if (gone.length + changed.length === 0) return points;

  const next = new Map(points);
  for (const { key } of gone) next.delete(key);
  for (const point of changed) next.set(point.key, point);
  return next;
}

/** Whether the answer for a view is complete enough to replace what the view shows. */
export const isCloseView = ({ ne, sw }: MapRegion) => Math.abs(ne[0] - sw[0]) < WIDEST_REPLACED_VIEW;

/** The radius is rounded down, so the ends of a view can lie outside the circle that was asked for. */
export const wasAskedFor = (region: MapRegion, { at }: Point) =>
  distanceBetween(region.center, at) <= radiusOf(region) * 1000;
