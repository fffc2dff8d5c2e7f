import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useObservable } from "@/common";
import { IconButton, Press } from "@/components";
import type { Playback } from "./Playback";
import { countTaps } from "./taps";

/** Lies on the picture: one tap brings the controls, two play or pause. */
export function Mask({ playback }: { playback: Playback }) {
  const playing = useObservable(playback.playing);
  const [taps] = useState(() => countTaps(playback.showBar, playback.switchPlayStatus));
  useEffect(() => taps.cancel, [taps]);

  return (
    <View style={styles.mask}>
      <Press label="显示控制栏" onPress={taps.tap} style={styles.picture} />
      {!playing && <IconButton label="开始播放" icon="BtnPlay" size={40} onPress={playback.play} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  picture: { ...StyleSheet.absoluteFill },
});
