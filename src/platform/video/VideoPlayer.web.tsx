import { useEffect, useImperativeHandle, useRef } from "react";
import { BrowserScreen } from "./BrowserScreen";
import type { VideoPlayerProps } from "./types";

export function VideoPlayer({ address, playing, onLoad, onProgress, onEnd, ref }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    // It rejects for a file that does not load, and when a pause comes before the first picture.
    if (playing) video.current?.play().catch(() => {});
    else video.current?.pause();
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
    />
  );
}
