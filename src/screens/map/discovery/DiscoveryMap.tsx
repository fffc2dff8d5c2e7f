import { type RefObject, useMemo, useRef } from "react";
import { useLatest, useObservable, useReturn } from "@/common";
import { type MapFilter, type MapHandle, type MapRegion, SatelliteMap, useLandLayers } from "@/components/map";
import type { DevicePointRecord } from "@/records";
import { selectedLabel } from "../controls";
import { addPoints, NO_POINTS } from "./points/points";
import { GLOBAL_LAYER, useGlobalPoints } from "./points/useGlobalPoints";
import { usePointLayer } from "./points/usePointLayer";
import { type ChosenRegion, useRegionPoints } from "./points/useRegionPoints";
import type { Selection } from "./useSelection";

const REGION_LAYER = "regionSymbolLayer";
/** Closer than zoom 16, at which the app's own moves end; phones report that one with a rounding error. */
const QUICK_PICK_ZOOM = 16.001;

interface DiscoveryMapProps {
  map: RefObject<MapHandle | null>;
  /** With a region the map shows its points instead of those around the view. */
  region?: ChosenRegion;
  filter?: MapFilter;
  selection: Selection;
  onMapLoaded: () => void;
  onUserMove: () => void;
  onMoved: () => void;
}

/** The map of the tab: lands, the points of a region or around the view, and the selected one above them. */
export function DiscoveryMap({ map, region, filter, selection, onMapLoaded, onUserMove, onMoved }: DiscoveryMapProps) {
  const global = useGlobalPoints(map);
  const globalPoints = useObservable(global.drawn);
  const regionPoints = useRegionPoints(region);
  const shownPoints = useLatest(region ? regionPoints : globalPoints);
  const { marked, lands, outlinedLandID, open } = selection;
  const markedPoints = useMemo(() => addPoints(NO_POINTS, marked ? [marked] : []), [marked]);
  const views = useRef(0);

  const refreshView = async () => {
    const view = await map.current?.region();
    if (view) await global.update(view);
  };

  const load = async () => {
    onMapLoaded();
    await global.restore();
    await refreshView();
  };

  // On another screen a farm may have been made, or a device moved.
  useReturn(refreshView);

  const devicesInView = async (): Promise<DevicePointRecord[]> => {
    const features = (await map.current?.visible([GLOBAL_LAYER, REGION_LAYER])) ?? [];
    const points = features.map(({ key }) => shownPoints.current.get(key));
    return points.flatMap((point) => (point?.kind === "device" ? point.record : []));
  };

  const followView = async (view: MapRegion) => {
    const turn = ++views.current;
    onMoved();
    void global.update(view);
    if (view.zoom < QUICK_PICK_ZOOM) return selection.closeQuickPick();
    const offer = selection.prepareQuickPick();
    const devices = await devicesInView();
    if (turn === views.current && devices.length > 0) offer(devices);
  };

  const parts = [
    useLandLayers({ lands, selectedId: outlinedLandID, onPress: selection.openLand }),
    usePointLayer({
      source: "regionSource",
      layer: REGION_LAYER,
      points: regionPoints,
      visible: region !== undefined,
      filter,
      onPress: open,
    }),
    usePointLayer({
      source: "globalSource",
      layer: GLOBAL_LAYER,
      points: globalPoints,
      visible: region === undefined,
      filter,
      onPress: open,
    }),
    usePointLayer({
      source: "selectedSource",
      layer: "selectedSymbolLayer",
      points: markedPoints,
      onPress: open,
      label: selectedLabel,
    }),
  ];

  return (
    <SatelliteMap
      ref={map}
      parts={parts}
      minZoom={3}
      showsUser
      onReady={load}
      onPress={selection.closeCard}
      onUserMove={onUserMove}
      onRegionChanging={() => global.noteMove()}
      onRegionChanged={followView}
    />
  );
}
