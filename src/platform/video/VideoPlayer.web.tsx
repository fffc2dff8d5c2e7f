import { useEffect, useImperativeHandle, useRef } from "react";
import { BrowserScreen } from "./BrowserScreen";
import type { VideoPlayerProps } from "./types";

/** A video that has failed ignores `play` until it is loaded anew, and then begins at 0. */
function loadAgain(video: HTMLVideoElement) {
  const place = video.currentTime;
  video.load();
  video.currentTime = place;
}

export function VideoPlayer({ address, playing, onLoad, onProgress, onEnd, onStop, ref }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (!video.current) return;
    if (!playing) return video.current.pause();
    if (video.current.error) loadAgain(video.current);
    // It rejects for a file that does not load, and when a pause comes before the first picture.
    video.current.play().catch(() => {});
  }, [playing]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  return (
    <BrowserScreen
      ref={video}
      src={address}
      preload="auto"
      onDurationChange={({ currentTarget }) => onLoad(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => onProgress(currentTarget.currentTime)}
      onEnded={onEnd}
      onError={onStop}
    />
  );
}
