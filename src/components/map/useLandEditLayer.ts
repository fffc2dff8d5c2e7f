import { useMemo, useState } from "react";
import { LEAST_VERTICES } from "@/common/geo/outlines";
import { useColors } from "@/common/theme";
import type { LngLat } from "@/records";
import { landColor } from "./lands";
import { collectionOf, type MapPart, pointFeature, polygonFeature, ringFeature, shownIf } from "./parts";

export interface LandEditLayer {
  /** Goes last into the map's parts. */
  part: MapPart;
  /** In the order in which they were added; the ring is not closed. */
  vertices: readonly LngLat[];
  /** Starts from an outline. A colour, once given, outlasts `reset`. */
  init(vertices: readonly LngLat[], color?: string | null): void;
  addVertex(position: LngLat): void;
  /** Takes the last vertex back. */
  revoke(): void;
  reset(): void;
}

const shapesOf = (vertices: readonly LngLat[]) => ({
  points: collectionOf(vertices.map((vertex, index) => pointFeature(vertex, { key: `vertex:${index}` }))),
  line: collectionOf(vertices.length > 1 ? [ringFeature(vertices, { key: "line" })] : []),
  area: collectionOf(vertices.length >= LEAST_VERTICES ? [polygonFeature(vertices, { key: "area" })] : []),
});

/** An outline that the user draws tap by tap: a ring at each vertex, from two a line, from three a fill. */
export function useLandEditLayer(visible: boolean): LandEditLayer {
  const { onColor } = useColors();
  const [vertices, setVertices] = useState<readonly LngLat[]>([]);
  const [color, setColor] = useState(landColor());
  const { points, line, area } = useMemo(() => shapesOf(vertices), [vertices]);

  const calls = useMemo<Omit<LandEditLayer, "part" | "vertices">>(
    () => ({
      init(outline, ownColor) {
        setVertices(outline);
        if (ownColor) setColor(landColor(ownColor));
      },
      addVertex: (position) => setVertices((before) => [...before, position]),
      revoke: () => setVertices((before) => before.slice(0, -1)),
      reset: () => setVertices([]),
    }),
    [],
  );

  const layout = shownIf(visible);
  const part: MapPart = {
    sources: [
      { id: "_polygonSource", data: area },
      { id: "_lineSource", data: line },
      { id: "_pointSource", data: points },
    ],
    layers: [
      {
        id: "_polygonLayer",
        type: "fill",
        source: "_polygonSource",
        layout,
        paint: { "fill-color": color, "fill-opacity": 0.3 },
      },
      // A green line alone is lost among green fields.
      {
        id: "_lineCasingLayer",
        type: "line",
        source: "_lineSource",
        layout: { ...layout, "line-join": "round" },
        paint: { "line-color": onColor, "line-width": 7 },
      },
      {
        id: "_lineLayer",
        type: "line",
        source: "_lineSource",
        layout,
        paint: { "line-color": color, "line-width": 3 },
      },
      {
        id: "_pointLayer",
        type: "circle",
        source: "_pointSource",
        layout,
        paint: { "circle-color": onColor, "circle-radius": 4, "circle-stroke-width": 3, "circle-stroke-color": color },
      },
    ],
  };
  return { part, vertices, ...calls };
}
