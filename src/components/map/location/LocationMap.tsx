import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLatest } from "@/common/useLatest";
import type { MapHandle, MapRegion } from "@/platform/map/types";
import type { LngLat } from "@/records";
import { getIconSymbol, markerPart } from "../markers";
import { collectionOf, pointFeature } from "../parts";
import { DEFAULT_VIEW, SatelliteMap } from "../SatelliteMap";
import { PinMarker } from "./PinMarker";
import { useNearbyDevices } from "./useNearbyDevices";
import { usePin } from "./usePin";

export const MODE = { NORMAL: 0, EDITTING_MODE: 1 } as const;

export interface LocationMapHandle {
  /** Brings a position to the middle, and the pin with it. This is not reported as a change. */
  moveTo(position: LngLat): Promise<void>;
  zoomTo(zoom: number): Promise<void>;
}

interface LocationMapProps {
  mode: (typeof MODE)[keyof typeof MODE];
  /** Where the target stands. */
  location?: LngLat;
  /** Read once. */
  initZoom?: number;
  /** What is being placed; the device with this `id` is kept out of the nearby ones. */
  iconInfo: { type: "farm" | number; version?: number | null; id?: string };
  showsNearby?: boolean;
  onLoaded?: () => void;
  /** In the editing mode: the user has tapped this position, or has moved it under the pin. */
  onLocationChanged?: (position: LngLat) => void;
  onUserMove?: () => void;
  ref?: Ref<LocationMapHandle>;
}

/** The map on which one device or farm is shown as a marker, or placed with a pin. `usePlacement` drives it. */
export function LocationMap(props: LocationMapProps) {
  const { mode, location, initZoom = 18, iconInfo, showsNearby = false, onLoaded, onUserMove, ref } = props;
  const latest = useLatest(props);
  const editing = mode === MODE.EDITTING_MODE;
  const icon = getIconSymbol(iconInfo.type, iconInfo.version);

  const map = useRef<MapHandle>(null);
  const [initial] = useState({ center: location ?? DEFAULT_VIEW.center, zoom: initZoom });
  const pin = usePin(map, initial.center);
  const nearby = useNearbyDevices(showsNearby, iconInfo.id);
  const target = useMemo(
    () => collectionOf(location ? [pointFeature(location, { key: "target", icon })] : []),
    [location, icon],
  );

  useImperativeHandle(ref, () => ({
    moveTo: pin.centreOn,
    zoomTo: async (zoom) => map.current?.moveCamera({ zoom }),
  }));

  const pickUpTarget = useEffectEvent(() => pin.putOn(location));
  useEffect(() => {
    if (editing) void pickUpTarget();
  }, [editing]);

  const lookAround = useEffectEvent(() => map.current?.region().then(nearby.update));
  useEffect(() => {
    if (showsNearby) void lookAround();
  }, [showsNearby]);

  const onPress = (position: LngLat) => {
    void pin.putOn(position);
    props.onLocationChanged?.(position);
  };

  const onRegionChanged = async (region: MapRegion) => {
    if (showsNearby) void nearby.update(region);
    const ground = editing && (await pin.readNewGround());
    if (ground) latest.current.onLocationChanged?.(ground);
  };

  return (
    <View style={styles.frame}>
      <SatelliteMap
        ref={map}
        initial={initial}
        parts={[
          markerPart({ source: "targetSource", layer: "targetLayer", data: target, visible: !editing }),
          nearby.part,
        ]}
        showsUser
        onReady={onLoaded}
        onUserMove={onUserMove}
        onPress={editing ? onPress : undefined}
        onRegionChanged={onRegionChanged}
      />
      {editing && <PinMarker icon={icon} offset={pin.offset} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: "hidden" } });
