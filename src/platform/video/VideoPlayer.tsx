import { useEventListener } from "expo";
import { useVideoPlayer } from "expo-video";
import { useEffect, useImperativeHandle } from "react";
import { PhoneScreen } from "./PhoneScreen";
import type { VideoPlayerProps } from "./types";

/** Plays a recorded video, also when an iPhone is switched to silent. */
export function VideoPlayer({ address, playing, onLoad, onProgress, onEnd, ref }: VideoPlayerProps) {
  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  useEventListener(player, "sourceLoad", ({ duration }) => onLoad(duration));
  useEventListener(player, "timeUpdate", ({ currentTime }) => onProgress(currentTime));
  useEventListener(player, "playToEnd", onEnd);

  useEffect(() => {
    if (playing) player.play();
    else player.pause();
  }, [player, playing]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  return <PhoneScreen player={player} />;
}
