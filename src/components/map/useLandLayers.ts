import { useMemo } from "react";
import { useColors } from "@/common/theme";
import type { FeatureProperties, MapSource } from "@/platform/map/types";
import type { LandParcelRecord } from "@/records";
import { landShapes } from "./lands";
import { collectionOf, type MapPart, ringFeature, shownIf } from "./parts";

const WARNING_COLOR = "red";
/** Small, or a press near a border would pick the neighbour. */
const LAND_HIT_BOX = 8;

interface LandLayersOptions<Land> {
  /** The same list as long as nothing has changed. */
  lands: readonly Land[];
  /** The land that gets the dashed outline. */
  selectedId?: string | null;
  visible?: boolean;
  onPress?: (land: Land) => void;
  /** With this, a land that has warnings gets a badge with their number and a pulsing outline. */
  onWarningPress?: (land: Land) => void;
}

/** The fills, warnings and selection of some lands, all drawn from the one list. */
export function useLandLayers<Land extends LandParcelRecord>(options: LandLayersOptions<Land>): MapPart {
  const { lands, selectedId, visible = true, onPress, onWarningPress } = options;
  const { themeColor, onColor } = useColors();
  const shapes = useMemo(() => landShapes(lands), [lands]);
  const selection = useMemo(() => {
    const selected = shapes.byKey.get(String(selectedId));
    return collectionOf(selected ? [ringFeature(selected.vertices, { key: selected.key })] : []);
  }, [shapes, selectedId]);

  // The drawing may lag a frame behind the list, so a feature's land can be gone.
  const landOf = ({ key }: FeatureProperties) => shapes.byKey.get(key)?.land as Land | undefined;
  const pressable = (
    report: ((land: Land) => void) | undefined,
    describe: (land: Land) => string,
  ): Partial<MapSource> => ({
    onPress:
      report &&
      ((feature) => {
        const land = landOf(feature);
        if (land) report(land);
      }),
    label(feature) {
      const land = landOf(feature);
      return land ? describe(land) : "地块";
    },
  });

  const showsWarnings = visible && onWarningPress !== undefined;
  const [landLayout, warningLayout] = [shownIf(visible), shownIf(showsWarnings)];
  return {
    sources: [
      {
        id: "landSource",
        data: shapes.fills,
        hitBox: LAND_HIT_BOX,
        ...pressable(onPress, (land) => `地块 ${land.land_parcel_name ?? ""}`),
      },
      { id: "warningLandEffectSource", data: shapes.warningOutlines },
      { id: "selectedLandSource", data: selection },
      {
        id: "landWarnNumSource",
        data: shapes.badges,
        hitBox: 20,
        ...pressable(onWarningPress, (land) => `${land.warning_num} 条预警 ${land.land_parcel_name ?? ""}`),
      },
    ],
    layers: [
      {
        id: "landLayer",
        type: "fill",
        source: "landSource",
        layout: landLayout,
        paint: { "fill-color": ["get", "fillColor"], "fill-opacity": 0.7 },
      },
      {
        id: "warningLandEffectLayer",
        type: "line",
        source: "warningLandEffectSource",
        layout: warningLayout,
        paint: { "line-color": WARNING_COLOR, "line-width": 3 },
      },
      // Green dashes alone are lost on a green land among green fields.
      {
        id: "selectedLandGroundLayer",
        type: "line",
        source: "selectedLandSource",
        layout: landLayout,
        paint: { "line-color": onColor, "line-width": 4 },
      },
      {
        id: "selectedLandLayer",
        type: "line",
        source: "selectedLandSource",
        layout: landLayout,
        paint: { "line-color": themeColor, "line-width": 3, "line-dasharray": [2, 1] },
      },
    ],
    topLayers: [
      {
        id: "landWarnNumLayer",
        type: "circle",
        source: "landWarnNumSource",
        layout: warningLayout,
        paint: { "circle-radius": 10, "circle-color": WARNING_COLOR },
      },
      {
        id: "warnCountLayer",
        type: "symbol",
        source: "landWarnNumSource",
        layout: { ...warningLayout, "icon-image": ["get", "label"], "icon-allow-overlap": true },
      },
    ],
    images: shapes.counts,
    pulseLayer: showsWarnings && shapes.badges.features.length > 0 ? "warningLandEffectLayer" : undefined,
  };
}
