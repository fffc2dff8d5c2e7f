import { toPoint } from "@/common/geo/points";
import type { MapHandle } from "@/platform/map/types";
import type { FarmRecord, LandParcelRecord } from "@/records";
import { boundsOfLands } from "./lands";
import type { MapPart } from "./parts";
import { PLACE_ZOOM, SatelliteMap, type SatelliteMapProps } from "./SatelliteMap";
import type { LandDrawing } from "./useLandDrawing";
import { useLandLayers } from "./useLandLayers";

const MARGIN = 20;

export interface FarmLandsMapProps extends Pick<SatelliteMapProps, "ref" | "onReady" | "onPress" | "onUserMove"> {
  /** The same list as long as nothing has changed. */
  lands: readonly LandParcelRecord[];
  selectedId?: string;
  /** While it is active the lands are hidden, and a tap adds a vertex in place of calling `onPress`. */
  drawing: LandDrawing;
  /** Further parts, between the lands and the drawing. */
  above?: MapPart[];
  onLandPress: (land: LandParcelRecord) => void;
  onWarningPress: (land: LandParcelRecord) => void;
}

/** The lands of one farm with their warnings, on a map where a new land can be drawn. */
export function FarmLandsMap(props: FarmLandsMapProps) {
  const { lands, selectedId, drawing, above = [], onLandPress, onWarningPress, onPress, ...map } = props;
  const landPart = useLandLayers({ lands, selectedId, visible: !drawing.active, onPress: onLandPress, onWarningPress });

  return (
    <SatelliteMap
      parts={[landPart, ...above, drawing.part]}
      onPress={drawing.active ? drawing.addVertex : onPress}
      {...map}
    />
  );
}

/** Brings a farm's lands into view, or its point when none can be drawn. `hiddenTop` is what a header covers. */
export async function frameFarm(
  map: MapHandle,
  { gpsx, gpsy }: Pick<FarmRecord, "gpsx" | "gpsy">,
  lands: readonly LandParcelRecord[],
  hiddenTop = 0,
): Promise<void> {
  const bounds = boundsOfLands(lands);
  if (bounds) return map.fitBounds(bounds, { top: hiddenTop + MARGIN, right: MARGIN, bottom: MARGIN, left: MARGIN });
  const center = toPoint(gpsx, gpsy);
  if (center) return map.moveCamera({ center, zoom: PLACE_ZOOM });
}
