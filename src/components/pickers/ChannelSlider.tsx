import { useRef } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { radius, rem, TOUCH } from "@/common/layout";
import { themed } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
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
  const track = useRef({ left: 0, length: 1 });
  const value = channelOf(color, channel);

  const set = (wanted: number) => onChange(withChannel(color, channel, clamp(Math.round(wanted), 0, MAX)));
  const adjustable = useAdjustable({ label, value, max: MAX, onSteps: (steps) => set(value + steps) });

  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    set(((nativeEvent.pageX - track.current.left) / track.current.length) * MAX);

  const grab = (event: GestureResponderEvent) => {
    track.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX + THUMB / 2;
    follow(event);
  };

  return (
    <View
      {...adjustable}
      style={styles.slider}
      onLayout={({ nativeEvent }) => {
        track.current.length = nativeEvent.layout.width - THUMB;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
    >
      <View style={styles.inner}>
        <GradientBGView
          direction="right"
          colors={[withChannel(color, channel, 0), withChannel(color, channel, MAX)]}
          style={styles.track}
        />
        <View style={[styles.thumb, { left: `${(value / MAX) * 100}%` }]} />
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  slider: { flex: 1, height: TOUCH, userSelect: "none", cursor: "pointer" },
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
