import { useEvent } from "expo";
import type { VideoPlayer } from "expo-video";
import { useEffect, useEffectEvent } from "react";
import { Platform } from "react-native";
import { isInForeground } from "../appState";

/** A player that is ready plays a moment later. */
const MOMENT = 1000;

/**
 * Tells when Android has stopped a player that should go on: a ringing phone, or another app, takes the sound away, and
 * nothing says when it is free again. An iPhone starts its players again by itself.
 */
export function useStandstill(player: VideoPlayer, shouldPlay: boolean, onStandstill: () => void): void {
  const { isPlaying } = useEvent(player, "playingChange", { isPlaying: player.playing });
  const { status } = useEvent(player, "statusChange", { status: player.status });
  // One that waits for the line is "loading".
  const stands = Platform.OS === "android" && shouldPlay && !isPlaying && status === "readyToPlay";
  // Who leaves the app stops its players too, and they are looked after at the return.
  const tell = useEffectEvent(() => player.playing || !isInForeground() || onStandstill());

  useEffect(() => {
    if (!stands) return;
    const timer = setTimeout(() => tell(), MOMENT);
    return () => clearTimeout(timer);
  }, [stands]);
}
