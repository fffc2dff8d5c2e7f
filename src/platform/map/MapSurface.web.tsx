import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { useIsLate } from "../useIsLate";
import { GROUND_COLOR } from "./baseStyle";
import { pulse, useReady } from "./behaviour";
import { type OpenMap, openMap } from "./browser/openMap";
import { handleOf } from "./handle";
import type { MapSurfaceProps } from "./types";

const prefersCalm = () => matchMedia("(prefers-reduced-motion: reduce)").matches;

/** The map in a browser. It fills its parent. */
export function MapSurface(props: MapSurfaceProps) {
  const container = useRef<View>(null);
  const opening = useRef<Promise<OpenMap | undefined>>(undefined);
  const [map, setMap] = useState<OpenMap | "failed">();
  const [ready, markReady] = useReady(props.onReady);
  const [isDrawn, setIsDrawn] = useState(false);
  const [initial] = useState(props.initial);

  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useLayoutEffect(() => {
    const life = new AbortController();
    const element = container.current as unknown as HTMLElement;
    const events = {
      onLost: () => setMap("failed"),
      onLoad: markReady,
      onDrawn: () => setIsDrawn(true),
    };
    opening.current = openMap(element, () => latest.current, events, life.signal).catch(() => undefined);
    void opening.current.then((opened) => life.signal.aborted || setMap(opened ?? "failed"));
    return () => life.abort();
  }, [markReady]);

  useImperativeHandle(props.ref, () => handleOf(async () => opening.current, initial), [initial]);

  const drawn = map === "failed" ? undefined : map;
  useEffect(() => drawn?.update());

  const completeImagery = useEffectEvent(() => ready && drawn?.completeImagery());
  useEffect(() => void (props.tries > 0 && completeImagery()), [props.tries]);

  // Only once it is ready: a pulsing map never counts as loaded.
  const pulsing = ready ? props.pulseLayer : undefined;
  useEffect(() => {
    if (drawn && pulsing && !prefersCalm()) return pulse((width) => drawn.setLineWidth(pulsing, width));
  }, [drawn, pulsing]);

  return (
    <View style={styles.ground}>
      <View ref={container} style={StyleSheet.absoluteFill} />
      {map !== "failed" && !isDrawn && <Waiting />}
      {map === "failed" && <Text style={styles.failure}>地图无法显示</Text>}
    </View>
  );
}

/** On a slow line the engine and the markers take ten seconds, in which the map looks as if there were nothing on it. */
function Waiting() {
  return (
    useIsLate(500) && <ActivityIndicator aria-label="地图加载中" size="large" color="white" style={styles.waiting} />
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "center", overflow: "hidden", backgroundColor: GROUND_COLOR },
  waiting: { pointerEvents: "none" },
  failure: { textAlign: "center", fontSize: 16, color: "white" },
});
