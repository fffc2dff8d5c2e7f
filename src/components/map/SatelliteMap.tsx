import { useMemo, useState } from "react";
import { useNextTries } from "@/common/loading/useNextTries";
import { useIsFocused } from "@/common/navigation";
import { MapSurface } from "@/platform/map/MapSurface";
import type { MapSurfaceProps, MapView } from "@/platform/map/types";
import { markerPictures } from "./markers";
import type { MapPart } from "./parts";
import { useUserPosition } from "./useUserPosition";

/** What a map shows until it knows a better place. */
export const DEFAULT_VIEW: MapView = { center: [116.472675539, 39.8395224503], zoom: 14 };
/** The zoom at which a single farm, device or address is shown. */
export const PLACE_ZOOM = 16;

export interface SatelliteMapProps
  extends Pick<MapSurfaceProps, "ref" | "onReady" | "onPress" | "onRegionChanging" | "onRegionChanged"> {
  /** Bottom to top, and the same parts for the life of the map: hide one instead of leaving it out. */
  parts: MapPart[];
  /** Read once; later moves go through the `ref`. */
  initial?: MapView;
  minZoom?: number;
  /** Draws the phone's position above all parts. */
  showsUser?: boolean;
  /** The user moves the map by hand: a place that is still being looked for must not take it from them. */
  onUserMove?: () => void;
}

/** The map of every map screen. It fills its parent, and rests while another screen covers it. */
export function SatelliteMap({
  parts,
  initial = DEFAULT_VIEW,
  minZoom = 4,
  showsUser = false,
  onUserMove,
  onRegionChanging,
  ...rest
}: SatelliteMapProps) {
  const isFocused = useIsFocused();
  const [tries, setTries] = useState(0);
  // Also soon after the opening, whatever has come: a map that lacks nothing asks for nothing.
  useNextTries(true, () => setTries((count) => count + 1));
  const all = [...parts, useUserPosition(showsUser, isFocused)];

  return (
    <MapSurface
      sources={all.flatMap((part) => part.sources)}
      layers={[...all.flatMap((part) => part.layers), ...all.flatMap((part) => part.topLayers ?? [])]}
      images={usePictures(parts)}
      pulseLayer={isFocused ? parts.find((part) => part.pulseLayer)?.pulseLayer : undefined}
      tries={tries}
      initial={initial}
      minZoom={minZoom}
      maxZoom={19}
      onRegionChanging={(byUser) => {
        onRegionChanging?.(byUser);
        if (byUser) onUserMove?.();
      }}
      {...rest}
    />
  );
}

/** The markers and the parts' own pictures; the same table as long as the keys are the same. */
function usePictures(parts: MapPart[]): MapSurfaceProps["images"] {
  const own = Object.assign({}, ...parts.map((part) => part.images));
  const keys = Object.keys(own).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a key's picture never changes
  return useMemo(() => ({ ...markerPictures, ...own }), [keys]);
}
