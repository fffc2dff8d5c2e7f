import { expect, test, vi } from "vitest";
import { type DrawnMap, press } from "./press";
import type { MapFeature, MapLayer, MapSource } from "./types";

/** The features of each layer by where they stand, and how far they are drawn around that; bottom to top. */
const LAYERS: Record<string, { radius: number; places: Record<string, number> }> = {
  land: { radius: 500, places: { land: 0 } },
  device: { radius: 9, places: { device: 0, neighbour: 13, warned: 103, lonely: 200 } },
  selected: { radius: 15, places: { selected: 0 } },
  warning: { radius: 10, places: { warning: -13, "warning over a device": 100 } },
};

// The features' degrees serve as points of the screen.
const map: DrawnMap = {
  project: (position) => position,
  featuresIn: ([layer = ""], [[left], [right]]) =>
    Object.entries(LAYERS[layer]?.places ?? {})
      .filter(([, x]) => x + (LAYERS[layer]?.radius ?? 0) >= left && x - (LAYERS[layer]?.radius ?? 0) <= right)
      .map(([key, x]): MapFeature => {
        return { type: "Feature", properties: { key }, geometry: { type: "Point", coordinates: [x, 0] } };
      }),
};

test.each([
  ["the middle of the selected marker", 0, "selected"],
  ["the middle of a marker that the selected one overlaps", 13, "neighbour"],
  ["the middle of a warning", -13, "warning"],
  ["a warning with a device just under it", 103, "warning over a device"],
  ["the edge of a marker", 208, "lonely"],
  ["the ground just beside a marker", 217, "lonely"],
  ["the land between the markers", 60, "land"],
  ["the ground beyond", 700, undefined],
])("a press on %s means it", async (_, x, meant) => {
  const [onFeature, onMap] = [vi.fn(), vi.fn()];
  const ids = Object.keys(LAYERS);
  const data: MapSource["data"] = { type: "FeatureCollection", features: [] };
  const sources = ids.map((id) => ({ id, data, hitBox: 20, onPress: ({ key }: { key: string }) => onFeature(key) }));
  const layers = ids.map((id) => ({ id, source: id, type: id === "land" ? "fill" : "symbol" }) as MapLayer);
  await press({ sources, layers, onPress: onMap }, [x, 0], [x, 0], map);
  expect([...onFeature.mock.calls.flat(), ...onMap.mock.calls]).toEqual([meant ?? [[x, 0]]]);
});
