import { expect, test } from "vitest";
import { World } from ".";
import { Series, type Source, sourcesOf } from "./collected";
import { bdToGcj, distance, gcjToBd, gcjToWgs, wgsToGcj } from "./geo";
import { range } from "./lists";
import { regionsUnder } from "./regions";
import type { WorldOptions } from "./setting";
import { dateText, startOfDay } from "./time";

const NOW = Date.parse("2025-05-07T10:00:00+08:00");
const worldOf = (options: Partial<WorldOptions> = {}) =>
  new World({ seed: 1, size: "normal", now: NOW, origin: "http://demo", ...options });
const world = worldOf();

const countOf = (fields: Record<string, unknown>, within = world) =>
  within.devicesWhere((device) => Object.entries(fields).every(([name, value]) => Reflect.get(device, name) === value))
    .length;

test("the main account has what checks written elsewhere count on", () => {
  const farms = world.farmsOf(world.user("1"));
  expect(farms.map(({ id }) => `${id} ${world.landsOf(id).length}`)).toEqual([
    "F5 2",
    "F1 45",
    "F2 0",
    "F3 3",
    "F4 10",
  ]);
  expect(countOf({ owner_id: "1" })).toBe(220);
  expect(countOf({ owner_id: "1", farm_id: null })).toBe(45);
  expect(countOf({ farm_id: "F5" })).toBe(40);
  expect(countOf({ land_id: "L101" })).toBe(25);
  expect(countOf({ platform_status: 1 })).toBe(120);
  expect(regionsUnder(1, "")).toHaveLength(34);

  const nodesOf = (n: number) =>
    [5, 6].map((device_type) => countOf({ gateway_id: `D04000${n}`, device_type })).join("+");
  expect([1, 2, 3, 4, 5, 6].map(nodesOf)).toEqual(["45+2", "0+0", "0+0", "5+0", "1+3", "0+55"]);
});

test("the large world only adds, and another seed only moves things", () => {
  const large = worldOf({ size: "large" });
  expect(countOf({ owner_id: "1" }, large)).toBe(10_000);
  expect([...world.devices.keys()].map((id) => large.device(id))).toEqual([...world.devices.values()]);
  expect([...world.lands.keys()].map((id) => large.land(id))).toEqual([...world.lands.values()]);

  const other = worldOf({ seed: 2 });
  expect([...other.devices.keys()]).toEqual([...world.devices.keys()]);
  expect(other.device("D010001").gps_x).not.toBe(world.device("D010001").gps_x);
});

test("latest values, history and daily statistics tell the same story", () => {
  const series = new Series(world, sourcesOf(world, world.device("D010001"))[0] as Source, world.seededAt);
  const yesterday = series
    .history(world.day(-1), world.day() - 1)
    .slice(0, 1000)
    .map((row) => Number(row[1]));
  const days = series.statistics(world.day(-7), world.day(1) - 1, startOfDay)[1];

  expect(series.history(world.day(), world.day(1)).slice(0, 1)).toEqual([series.latest()]);
  expect(yesterday).toHaveLength(144);
  expect(days).toHaveLength(8);
  expect(days?.[1]?.slice(0, 4)).toEqual([world.day(-1), Math.min(...yesterday), 0, Math.max(...yesterday)]);
});

test.each([
  { date: "2026-12-20", open: [-12, 10], glass: [5, 28] },
  { date: "2026-07-15", open: [17, 38], glass: [12, 34] },
])("on $date a field of Beijing is as warm as it may be, and so is a greenhouse", ({ date, open, glass }) => {
  const now = Date.parse(`${date}T22:00:00+08:00`);
  const then = worldOf({ now });
  for (const [id, [coldest = 0, warmest = 0]] of Object.entries({ D010026: open, D010001: glass })) {
    const source = sourcesOf(then, then.device(id))[0] as Source;
    const [today] = new Series(then, source, now / 1000).statistics(then.day(), then.day(1) - 1, startOfDay)[1] ?? [];
    expect(today?.[1]).toBeGreaterThan(coldest);
    expect(today?.[3]).toBeLessThan(warmest);
  }
});

test("in every month, what grows has been sown, what is harvested was ripe, and no maize is sown in the cold", () => {
  for (const month of range(1, 12)) {
    const then = worldOf({ now: Date.parse(`2026-${String(month).padStart(2, "0")}-02T10:00:00+08:00`) });
    for (const { brand_name, planting_time, harvest_time, harvested } of then.productions.values()) {
      expect(planting_time ?? 0).toBeLessThanOrEqual(then.day());
      if (harvested) expect(harvest_time).toBeLessThan(then.day());
      if (brand_name === "玉米") expect(dateText(planting_time ?? 0)).toMatch(/-0[45]-/);
    }
  }
});

test.each([
  { convert: wgsToGcj, back: gcjToWgs, to: { lat: 39.91640428, lon: 116.4102445 } },
  { convert: gcjToBd, back: bdToGcj, to: { lat: 39.92133699, lon: 116.41036949 } },
])("$convert.name meets a known point and is undone by its counterpart", ({ convert, back, to }) => {
  const from = { lat: 39.915, lon: 116.404 };
  expect(distance(convert(from), to)).toBeLessThan(0.05);
  expect(distance(back(to), from)).toBeLessThan(0.05);
});
