import type { ReactNode } from "react";
import { Animated, StyleSheet } from "react-native";
import { sidePadding, space, TOUCH, useObservable } from "@/common";
import { IconButton, OUT_OF_SIGHT, Range, Text, useGlide } from "@/components";
import { minutesAndSeconds } from "../times";
import type { Playback } from "./Playback";

const SLIDER = { lit: "#00c06d", track: "#999999", knob: "ControlSlider" } as const;

interface ControlBarProps {
  playback: Playback;
  landscape: boolean;
  /** Stands at the right end. */
  children?: ReactNode;
}

export function ControlBar({ playback, landscape, children }: ControlBarProps) {
  const playing = useObservable(playback.playing);
  const duration = useObservable(playback.duration);
  const time = useObservable(playback.shownTime);
  const shown = useObservable(playback.barShown) || !landscape;
  const opacity = useGlide(shown ? 1 : 0);

  const onPlayPress = () => {
    playback.switchPlayStatus();
    playback.keepBar();
  };

  return (
    <Animated.View
      style={[styles.bar, landscape && styles.turned, !shown && styles.hidden, { opacity }]}
      {...(!shown && OUT_OF_SIGHT)}
    >
      <IconButton
        label={playing ? "暂停" : "播放"}
        icon={playing ? "ControlPause" : "ControlPlay"}
        size={24}
        onPress={onPlayPress}
      />
      <Range
        label="播放进度"
        min={0}
        max={Math.floor(duration)}
        step={1}
        values={[Math.floor(time)] as const}
        look={SLIDER}
        onChange={([to]) => playback.onSeeking(to)}
        onSettle={([to]) => playback.onSeekEnd(to)}
        style={styles.slider}
      />
      <Text size="caption" tone="onColor" style={styles.time}>
        {`${minutesAndSeconds(time)}/${minutesAndSeconds(duration)}`}
      </Text>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: TOUCH,
    paddingHorizontal: space.xs,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.8)",
  },
  turned: { paddingHorizontal: space.xs + sidePadding },
  hidden: { pointerEvents: "none" },
  slider: { flex: 1 },
  time: { marginRight: space.s, fontVariant: ["tabular-nums"] },
});
