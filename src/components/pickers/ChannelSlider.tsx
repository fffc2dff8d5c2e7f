import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { radius, rem, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { draggedSideways } from "../motion/sideways";
import { useSidewaysDrag } from "../motion/useSidewaysDrag";
import { GradientBGView } from "../surfaces/GradientBGView";
import { type Channel, channelOf, withChannel } from "./colors";
import { useAdjustable } from "./useAdjustable";

const MAX = 255;
const THUMB = rem(24);

interface ChannelSliderProps {
  label: string;
  color: string;
  channel: Channel;
  onChange: (color: string) => void;
}

/** Sets one component of a colour; the track shows the colours that can be reached. */
export function ChannelSlider({ label, color, channel, onChange }: ChannelSliderProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const value = channelOf(color, channel);

  const withValue = (wanted: number) => withChannel(color, channel, clamp(Math.round(wanted), 0, MAX));
  const adjustable = useAdjustable({ label, value, max: MAX, onSteps: (steps) => onChange(withValue(value + steps)) });
  const { grip, surface } = useSidewaysDrag({ value: color, onChange });

  return (
    <View
      {...adjustable}
      {...surface}
      style={styles.slider}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={styles.inner}>
        <GradientBGView
          direction="right"
          colors={[withChannel(color, channel, 0), withChannel(color, channel, MAX)]}
          style={styles.track}
        />
        <View style={[styles.thumb, { left: `${(value / MAX) * 100}%` }]} />
      </View>
      <View
        {...grip((_, at, by) => withValue(((at + by - THUMB / 2) / (width - THUMB)) * MAX))}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const useStyles = themed((color) => ({
  slider: { flex: 1, height: TOUCH, cursor: "pointer", ...draggedSideways },
  inner: { flex: 1, marginHorizontal: THUMB / 2, justifyContent: "center", pointerEvents: "none" },
  track: { height: rem(8), borderRadius: radius.full },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    borderWidth: 1,
    borderColor: color.textTip,
    backgroundColor: color.onColor,
  },
}));
