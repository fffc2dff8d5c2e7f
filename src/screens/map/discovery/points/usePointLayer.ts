import { useMemo } from "react";
import { collectionOf, type MapPart, markerPart } from "@/components/map";
import type { Point, Points } from "./points";

type MarkerOptions = Parameters<typeof markerPart>[0];

interface PointLayerOptions extends Omit<MarkerOptions, "data" | "size" | "onPress"> {
  points: Points;
  onPress: (point: Point) => void;
}

/** Small over a whole country, full size from a town on. */
const SIZE: MarkerOptions["size"] = ["interpolate", ["exponential", 1.75], ["zoom"], 5, 0.3, 12, 0.5];

/** Some points as one layer of the map. */
export function usePointLayer({ points, onPress, ...layer }: PointLayerOptions): MapPart {
  const data = useMemo(() => collectionOf([...points.values()].map(({ feature }) => feature)), [points]);
  return markerPart({
    ...layer,
    data,
    size: SIZE,
    onPress({ key }) {
      // The drawing may lag a frame behind the points.
      const point = points.get(key);
      if (point) onPress(point);
    },
  });
}
