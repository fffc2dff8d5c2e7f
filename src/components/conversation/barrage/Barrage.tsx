import { memo, type Ref, useEffect, useImperativeHandle, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { emit, useAppEvent } from "@/common/events";
import { windowWidth } from "@/common/layout";
import { useObservable } from "@/common/observable";
import { palettes } from "@/common/theme";
import type { BarrageEntry } from "@/records";
import { Text } from "../../base/Text";
import { BarrageTracks } from "./BarrageTracks";
import { useRun } from "./useRun";

/** `speed` counts the points moved in this many milliseconds. */
const TICK = 30;
const TRACK_HEIGHT = 40;
const LETTER = 14;
const PADDING = 12;
const GAP = 10;

export interface BarrageHandle {
  /** Shows a text, or queues it; while disabled, it is dropped. */
  createNewBarrage(text: string): void;
  /** Also removes every text, shown or waiting. */
  disable(): void;
  enable(): void;
}

interface BarrageProps {
  numberOfLines?: number;
  speed?: number;
  ref?: Ref<BarrageHandle>;
}

/** Lets short texts run from right to left over whatever it is laid on. It takes no touches. */
export function Barrage({ numberOfLines = 3, speed = 2, ref }: BarrageProps) {
  const [tracks] = useState(() => new BarrageTracks(numberOfLines));
  const [width, setWidth] = useState(windowWidth);
  const entries = useObservable(tracks.running);

  useAppEvent("onStateToOutsideScreen", (entry) => tracks.remove(entry));
  useImperativeHandle(ref, () => ({
    createNewBarrage: (text) => tracks.add(text),
    disable: () => tracks.disable(),
    enable: () => tracks.enable(),
  }));

  return (
    <View style={styles.overlay} onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width || windowWidth)}>
      {entries.map((entry) => (
        <BarrageItem key={entry.id} entry={entry} tracks={tracks} edge={width} speed={speed} />
      ))}
    </View>
  );
}

interface BarrageItemProps {
  entry: BarrageEntry;
  tracks: BarrageTracks;
  /** Where a text comes in. One that is already running keeps its way when the video turns to full screen. */
  edge: number;
  speed: number;
}

/** Rendered once; one animation then moves it in every frame. */
const BarrageItem = memo(function BarrageItem({ entry, tracks, edge, speed }: BarrageItemProps) {
  const [start] = useState(edge);
  const room = LETTER * entry.title.length + 2 * PADDING + GAP;
  const timeFor = (distance: number) => (distance / speed) * TICK;
  const timeToEnter = timeFor(room);
  const run = useRun(start, -room, timeFor(start + room), () => emit("onStateToOutsideScreen", entry));

  useEffect(() => {
    const entering = setTimeout(() => tracks.free(entry), timeToEnter);
    return () => clearTimeout(entering);
  }, [entry, tracks, timeToEnter]);

  return (
    <View style={[styles.lane, { top: entry.indexOfLine * TRACK_HEIGHT }]}>
      <Animated.View {...run}>
        <View style={styles.pill}>
          <Text tone="onColor" numberOfLines={1} allowFontScaling={false} style={styles.text}>
            {entry.title}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
  // Wider than any text, which would else be cut at the overlay's own width.
  lane: { position: "absolute", left: 0, width: 4000, alignItems: "flex-start" },
  pill: {
    height: 28,
    paddingHorizontal: PADDING,
    borderRadius: 14,
    justifyContent: "center",
    backgroundColor: palettes.dark.photoShade,
  },
  text: { fontSize: LETTER },
});
