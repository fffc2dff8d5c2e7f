import { useEventListener } from "expo";
import { type VideoPlayer as NativePlayer, useVideoPlayer } from "expo-video";
import { useEffect, useImperativeHandle } from "react";
import { PhoneScreen } from "./PhoneScreen";
import type { VideoPlayerProps } from "./types";
import { useStandstill } from "./useStandstill";

/** A player that has failed ignores `play` until it has its source anew, which then begins at 0. */
async function loadAgain(player: NativePlayer, address: string) {
  const place = player.currentTime;
  await player.replaceAsync(address);
  player.currentTime = place;
}

/** Plays a recorded video, also when an iPhone is switched to silent. */
export function VideoPlayer({ address, playing, onLoad, onProgress, onEnd, onStop, ref }: VideoPlayerProps) {
  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  useEventListener(player, "sourceLoad", ({ duration }) => {
    onLoad(duration);
    // It may have been told before its source was there.
    if (playing) player.play();
  });
  useEventListener(player, "timeUpdate", ({ currentTime }) => onProgress(currentTime));
  useEventListener(player, "playToEnd", onEnd);
  useEventListener(player, "statusChange", ({ status }) => status === "error" && onStop());
  useStandstill(player, playing, onStop);

  useEffect(() => {
    if (playing) {
      // It rejects when the screen is closed meanwhile.
      if (player.status === "error") loadAgain(player, address).catch(() => {});
      player.play();
    } else {
      player.pause();
    }
  }, [player, playing, address]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));

  return <PhoneScreen player={player} />;
}
