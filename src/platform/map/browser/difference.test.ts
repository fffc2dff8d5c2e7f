import { expect, test } from "vitest";
import type { MapFeature, MapFeatures } from "../types";
import { difference } from "./difference";

const point = (key: string): MapFeature => ({
  type: "Feature",
  geometry: { type: "Point", coordinates: [116, 40] },
  properties: { key },
});
const all = (...features: MapFeature[]): MapFeatures => ({ type: "FeatureCollection", features });

test("of ten thousand points only the changed ones go to the engine", () => {
  const points = Array.from({ length: 10_000 }, (_, index) => point(`device:${index}`));
  const [changed, added] = [point("device:1"), point("farm:1")];
  expect(difference(all(...points), all(changed, ...points.slice(2), added))).toEqual({
    remove: ["device:0"],
    add: [changed, added],
  });
});

test("a double key on either side gives no difference", () => {
  const double = all(point("a"), point("a"));
  expect(difference(double, all())).toBeUndefined();
  expect(difference(all(), double)).toBeUndefined();
});
