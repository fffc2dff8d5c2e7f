import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { type ParamsOf, rowsOf, TOUCH, useIsCovered, useLatest, useLoad, useObservable } from "@/common";
import { Barrage } from "@/components/conversation";
import { onBackground } from "@/platform/appState";
import type { VideoPlayerHandle } from "@/platform/video/types";
import { VideoPlayer } from "@/platform/video/VideoPlayer";
import { DanmuSwitch } from "../DanmuSwitch";
import { useDanmu } from "../useDanmu";
import { ControlBar } from "./ControlBar";
import { Mask } from "./Mask";
import { Playback } from "./Playback";
import { fetchDanmu } from "./requests";

interface PlayerProps {
  address: string;
  video: ParamsOf<"VideoPage">["data"];
  landscape: boolean;
}

/** The picture with all that lies on it. It opens paused, and pauses when the user looks away. */
export function Player({ address, video: { danmuMode, device_id, live_id }, landscape }: PlayerProps) {
  const player = useRef<VideoPlayerHandle>(null);
  const danmu = useDanmu();
  const turned = useLatest(landscape);
  const [playback] = useState(
    () =>
      new Playback({
        seek: (seconds) => player.current?.seek(seconds),
        showDanmu: danmu.show,
        barMayHide: () => turned.current,
      }),
  );
  const playing = useObservable(playback.playing);
  const covered = useIsCovered();
  const stored = useLoad(() => fetchDanmu(device_id, live_id), {
    enabled: Boolean(danmuMode && device_id && live_id),
    live: false,
  });

  useEffect(() => playback.setDanmu(rowsOf(stored.data)), [playback, stored.data]);
  useEffect(() => (covered ? playback.pause() : onBackground(playback.pause)), [playback, covered]);
  useEffect(() => playback.stop, [playback]);

  const onDanmuPress = () => {
    danmu.toggle();
    playback.keepBar();
  };

  return (
    <View style={styles.player}>
      <VideoPlayer
        ref={player}
        address={address}
        playing={playing}
        onLoad={playback.onLoad}
        onProgress={playback.onProgress}
        onEnd={playback.onPlayEnd}
        onStop={playback.pause}
      />
      <View style={styles.band}>
        <Barrage ref={danmu.barrage} />
      </View>
      <Mask playback={playback} />
      <ControlBar playback={playback} landscape={landscape}>
        {danmuMode && <DanmuSwitch on={danmu.on} onPress={onDanmuPress} />}
      </ControlBar>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1 },
  band: { ...StyleSheet.absoluteFill, bottom: TOUCH },
});
