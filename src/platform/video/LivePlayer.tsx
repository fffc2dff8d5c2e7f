import { useEventListener } from "expo";
import { useVideoPlayer } from "expo-video";
import { useEffect, useEffectEvent } from "react";
import { isInForeground, onBackground, onForeground } from "../appState";
import { PhoneScreen } from "./PhoneScreen";
import { pullAddress } from "./pullAddress";
import type { LivePlayerProps } from "./types";
import { useStandstill } from "./useStandstill";

/** Plays a live stream as HLS, which both systems' players take. */
export function LivePlayer({ address, muted, onReady, onError, onPaused, onSilenced }: LivePlayerProps) {
  const player = useVideoPlayer({ uri: pullAddress(address, "m3u8"), contentType: "hls" }, (created) => created.play());
  useEventListener(player, "statusChange", ({ status, error }) => {
    if (status === "readyToPlay") onReady();
    if (status === "error") onError(error?.message);
  });

  useEffect(() => {
    player.muted = muted;
  }, [player, muted]);
  // The system pauses the player in the background. A stream keeps only its last seconds: told to go on where it was,
  // Android's player fails, and an iPhone's shows the past.
  const lookForPause = useEffectEvent(() => player.playing || onPaused());
  useEffect(() => onForeground(lookForPause), []);

  // Android pauses only what plays: a stream that still loads would begin to sound while the user is elsewhere.
  useEffect(() => {
    const rest = () => player.playing || player.pause();
    if (!isInForeground()) rest();
    return onBackground(rest);
  }, [player]);

  useStandstill(player, true, onSilenced);

  return <PhoneScreen player={player} />;
}
