import { MU } from "./dictionaries";
import { type Farm, pointOfFarm, type WithFarms } from "./farms";
import { moved, type Point, wgsToGcj } from "./geo";
import { inTurn, range, round, tableOf } from "./lists";
import type { Setting } from "./setting";

export interface Land {
  land_parcel_id: string;
  farm_id: string;
  land_parcel_name: string;
  area: number;
  area_unit_id: string;
  color?: string;
  open_status?: number;
  /** A JSON text of [latitude, longitude] pairs in GCJ-02. */
  coordinates: string;
}

/** The world, as far as its lands. */
export interface WithLands extends Setting {
  land(id: string): Land;
}

const LANDS_OF_FARM: Record<string, { count: number; columns: number }> = {
  F1: { count: 45, columns: 7 },
  F3: { count: 3, columns: 2 },
  F4: { count: 10, columns: 3 },
  F5: { count: 2, columns: 2 },
  F6: { count: 12, columns: 3 },
};

/** Metres from one field's middle to the next. */
export const FIELD_STEP = 100;

const GREENHOUSE_CROPS = ["番茄", "草莓", "黄瓜", "甜椒", "生菜"];
const CROPS = [...GREENHOUSE_CROPS, "玉米", "小麦", "葡萄", "西瓜", "大豆", "油菜"];
const COLOURS = ["#92C41D", "#F5B83D", "#3FB68B", "#4AA3DF", "#F08A5D", "#B08BE0"];

/** What a farm's nth field is named after. */
export const cropOfLand = (n: number) => inTurn(CROPS, n - 1);

/** Whether something stands in a greenhouse, by its name. */
export const isUnderGlass = (name: string | null | undefined) =>
  ["棚", ...GREENHOUSE_CROPS].some((word) => name?.includes(word));

export const landId = (farmId: string, n: number) => `L${farmId.slice(1)}${String(n).padStart(2, "0")}`;

/** The middle of a farm's nth field in WGS-84: the fields lie in rows around the farm's point. */
export function fieldMiddle(farm: Farm, n: number): Point {
  const { count = 1, columns = 1 } = LANDS_OF_FARM[farm.id] ?? {};
  const east = ((n - 1) % columns) - (columns - 1) / 2;
  const south = Math.floor((n - 1) / columns) - (Math.ceil(count / columns) - 1) / 2;
  // Half a step aside, so that the farm's own marker stands on a track and not on a field.
  return moved(pointOfFarm(farm), (east + (columns % 2) / 2) * FIELD_STEP, -south * FIELD_STEP);
}

const outlineText = (corners: Point[]) =>
  JSON.stringify(corners.map(wgsToGcj).map(({ lat, lon }) => [round(lat, 6), round(lon, 6)]));

function cornersOf(world: WithFarms, id: string, middle: Point) {
  const reach = (corner: number, axis: string) => 41 + 5 * world.chance(id, corner, axis);
  return range(0, 3).map((corner) =>
    moved(middle, inTurn([-1, 1, 1, -1], corner) * reach(corner, "x"), (corner < 2 ? 1 : -1) * reach(corner, "y")),
  );
}

function roundCorners(middle: Point) {
  const angles = range(0, 59).map((corner) => (corner * Math.PI) / 30);
  return angles.map((angle) => moved(middle, 45 * Math.cos(angle), 45 * Math.sin(angle)));
}

function land(world: WithFarms, farm: Farm, n: number): Land {
  const { count = 0 } = LANDS_OF_FARM[farm.id] ?? {};
  const id = landId(farm.id, n);
  const middle = fieldMiddle(farm, n);
  const corners = n > count ? roundCorners(middle) : cornersOf(world, id, middle);
  return {
    land_parcel_id: id,
    farm_id: farm.id,
    land_parcel_name: `${n}号${cropOfLand(n)}地`,
    area: round(10.6 + ((n * 7) % 15) / 10, 1),
    area_unit_id: MU,
    color: inTurn(COLOURS, n - 1),
    open_status: (n - 1) % 3,
    coordinates: outlineText(corners),
  };
}

export function seedLands(world: WithFarms): Map<string, Land> {
  const lands = Object.entries(LANDS_OF_FARM).flatMap(([farmId, { count }]) => {
    const more = world.large && farmId === "F1" ? 300 : 0;
    return range(1, count + more).map((n) => land(world, world.farm(farmId), n));
  });
  return tableOf(lands, (row) => row.land_parcel_id);
}
