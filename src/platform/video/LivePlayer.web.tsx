import { useEffect, useEffectEvent, useRef } from "react";
import { BrowserScreen } from "./BrowserScreen";
import { pullAddress } from "./pullAddress";
import type { LivePlayerProps } from "./types";

/** A browser may forbid sound that nobody has asked for; it always allows the picture. */
async function start(video: HTMLVideoElement) {
  try {
    await video.play();
  } catch (refusal) {
    if ((refusal as Error).name !== "NotAllowedError") throw refusal;
    video.muted = true;
    await video.play();
  }
}

async function connect(video: HTMLVideoElement, url: string, left: AbortSignal, fail: (reason: unknown) => void) {
  const { default: mpegts } = await import("mpegts.js");
  if (left.aborted) return;
  mpegts.LoggingControl.enableAll = false;
  const player = mpegts.createPlayer(
    { type: "flv", isLive: true, url },
    { enableStashBuffer: false, autoCleanupSourceBuffer: true },
  );
  left.addEventListener("abort", () => player.destroy());
  player.on(mpegts.Events.ERROR, (kind, detail) => fail(`${kind}: ${detail}`));
  player.attachMediaElement(video);
  player.load();
  await start(video);
}

/** Plays a live stream as HTTP-FLV; the library for that is fetched with the first stream. */
export function LivePlayer({ address, muted, onReady, onError }: LivePlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onError);

  useEffect(() => {
    if (!video.current) return;
    const visit = new AbortController();
    const fail = (reason: unknown) => visit.signal.aborted || report(reason);
    connect(video.current, pullAddress(address, "flv"), visit.signal, fail).catch(fail);
    return () => visit.abort();
  }, [address]);

  // A server also ends a stream when the camera's line has a gap.
  const onEnded = () => onError("the stream has ended");
  return <BrowserScreen ref={video} muted={muted} onPlaying={onReady} onEnded={onEnded} />;
}
