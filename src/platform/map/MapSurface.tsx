import { Camera, type CameraRef, Images, type MapRef, Map as NativeMap } from "@maplibre/maplibre-react-native";
import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { GROUND_COLOR } from "./baseStyle";
import { moveDetector, useReady } from "./behaviour";
import { handleOf } from "./handle";
import { connect, featuresIn, regionOf } from "./phone/connect";
import { FeatureButtons, findSpots, type Spot } from "./phone/FeatureButtons";
import { Source } from "./phone/Source";
import { followTaps } from "./phone/taps";
import { useGround } from "./phone/useGround";
import { press } from "./press";
import type { MapHandle, MapPicture, MapSurfaceProps, ScreenPoint } from "./types";

const nativePicture = ({ source, scale }: MapPicture) => ({
  source: { ...(typeof source === "number" ? Image.resolveAssetSource(source) : { uri: source }), scale },
});

/** A handle that screens may use before the native map exists: their calls wait for `open`. */
function earlyHandle({ initial }: MapSurfaceProps) {
  let open: (map?: MapHandle) => void = () => {};
  const opening = new Promise<MapHandle | undefined>((resolve) => {
    open = resolve;
  });
  return { handle: handleOf(() => opening, initial), open };
}

/** The map on a phone. It fills its parent. */
export function MapSurface(props: MapSurfaceProps) {
  const { sources, layers, images, pulseLayer, initial, minZoom, maxZoom } = props;
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const connection = useRef<ReturnType<typeof connect>>(undefined);
  const ground = useGround(props.tries);
  // Until its engine has begun, Android's map ends the app when it is asked anything.
  const [hasBegun, setHasBegun] = useState(false);
  const [ready, markReady] = useReady(props.onReady, hasBegun);
  const [spots, setSpots] = useState<Spot[]>([]);
  const [hasMoved] = useState(() => moveDetector(initial));
  const [{ handle, open }] = useState(() => earlyHandle(props));
  // Always the same element, or the library may apply the initial view again.
  const [cameraElement] = useState(
    <Camera ref={camera} initialViewState={initial} minZoom={minZoom} maxZoom={maxZoom} />,
  );
  const pictures = useMemo(
    () => Object.fromEntries(Object.entries(images).map(([key, picture]) => [key, nativePicture(picture)])),
    [images],
  );

  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useImperativeHandle(props.ref, () => handle, [handle]);

  useEffect(() => {
    if (!ready) return;
    if (map.current && camera.current) connection.current ??= connect(map.current, camera.current);
    open(connection.current);
  }, [ready, open]);

  const pressAt = async (point: ScreenPoint) => {
    const surface = map.current;
    if (!surface) return;
    const position = await surface.unproject(point);
    await press(latest.current, point, position, {
      project: (place) => surface.project(place),
      featuresIn: (...where) => featuresIn(surface, ...where),
    });
  };
  const [taps] = useState(() => followTaps((point) => void pressAt(point)));

  const placeButtons = async () => {
    const found = map.current ? await findSpots(map.current, props).catch(() => []) : [];
    setSpots((shown) => (JSON.stringify(shown) === JSON.stringify(found) ? shown : found));
  };

  return (
    <View style={styles.ground} {...(hasBegun && taps)}>
      {ground && (
        <NativeMap
          ref={map}
          mapStyle={ground}
          logo={false}
          attribution={false}
          compass={false}
          scaleBar={false}
          touchRotate={false}
          touchPitch={false}
          doubleTapZoom={false}
          onDidFinishLoadingStyle={() => setHasBegun(true)}
          onDidFinishRenderingMapFully={() => {
            markReady();
            void placeButtons();
          }}
          onRegionIsChanging={({ nativeEvent }) => props.onRegionChanging?.(nativeEvent.userInteraction)}
          onRegionDidChange={({ nativeEvent }) => {
            const region = regionOf(nativeEvent);
            if (hasMoved(region)) props.onRegionChanged?.(region, nativeEvent.userInteraction);
            connection.current?.arrived();
            void placeButtons();
          }}
        >
          {cameraElement}
          <Images images={pictures} />
          {sources.map((source) => (
            <Source key={source.id} source={source} layers={layers} pulseLayer={ready ? pulseLayer : undefined} />
          ))}
        </NativeMap>
      )}
      <FeatureButtons spots={spots} sources={sources} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: GROUND_COLOR },
});
