import { memo, type Ref, useEffect, useImperativeHandle, useState } from "react";
import { Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { emit, useAppEvent } from "@/common/events";
import { useObservable } from "@/common/observable";
import { PhoneInfo } from "@/common/PhoneInfo";
import type { BarrageEntry } from "@/records";
import { Text } from "../../base/Text";
import { BarrageTracks } from "./BarrageTracks";

/** `speed` counts the points moved in this many milliseconds. */
const TICK = 30;
const TRACK_HEIGHT = 40;
const LETTER = 10;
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
  // The longer side, so that texts come from outside a video that is turned to full screen as well.
  const [start] = useState(() => Math.max(PhoneInfo.getInfo().width, PhoneInfo.getInfo().height));
  const entries = useObservable(tracks.running);

  useAppEvent("onStateToOutsideScreen", (entry) => tracks.remove(entry));
  useImperativeHandle(ref, () => ({
    createNewBarrage: (text) => tracks.add(text),
    disable: () => tracks.disable(),
    enable: () => tracks.enable(),
  }));

  return (
    <View style={styles.overlay}>
      {entries.map((entry) => (
        <BarrageItem key={entry.id} entry={entry} tracks={tracks} start={start} speed={speed} />
      ))}
    </View>
  );
}

interface BarrageItemProps {
  entry: BarrageEntry;
  tracks: BarrageTracks;
  start: number;
  speed: number;
}

/** Drawn once; one animation then moves it in every frame, on a phone without the script's help. */
const BarrageItem = memo(function BarrageItem({ entry, tracks, start, speed }: BarrageItemProps) {
  const [left] = useState(() => new Animated.Value(start));

  useEffect(() => {
    const room = LETTER * entry.title.length + 16 + GAP;
    const timeFor = (distance: number) => (distance / speed) * TICK;
    const entering = setTimeout(() => tracks.free(entry), timeFor(room));
    const run = Animated.timing(left, {
      toValue: -room,
      duration: timeFor(start + room),
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== "web",
      isInteraction: false,
    });
    run.start(({ finished }) => finished && emit("onStateToOutsideScreen", entry));
    return () => {
      clearTimeout(entering);
      run.stop();
    };
  }, [entry, tracks, start, speed, left]);

  return (
    <Animated.View style={[styles.lane, { top: entry.indexOfLine * TRACK_HEIGHT, transform: [{ translateX: left }] }]}>
      <View style={styles.pill}>
        <Text tone="onColor" numberOfLines={1} allowFontScaling={false} style={styles.text}>
          {entry.title}
        </Text>
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
  // Wider than any text, which would else be cut at the overlay's own width.
  lane: { position: "absolute", left: 0, width: 4000, alignItems: "flex-start" },
  pill: {
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 12,
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.38)",
  },
  text: { fontSize: LETTER },
});
