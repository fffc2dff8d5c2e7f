import type { Ref } from "react";

export interface VideoPlayerHandle {
  seek(seconds: number): void;
}

/** Times are in seconds. The player fills its parent. */
export interface VideoPlayerProps {
  address: string;
  playing: boolean;
  onLoad: (duration: number) => void;
  /** About four times a second. */
  onProgress: (time: number) => void;
  onEnd: () => void;
  /** The line or a ringing phone has stopped it. When `playing` is set again, it goes on where it was. */
  onStop: () => void;
  ref: Ref<VideoPlayerHandle>;
}

/** The player fills its parent and starts by itself. A new `key` makes it connect again. */
export interface LivePlayerProps {
  /** As the server names it; see `pullAddress`. */
  address: string;
  muted: boolean;
  onReady: () => void;
  onError: (reason: unknown) => void;
  /** A phone's player has stood still while the app was away, and must connect again. */
  onPaused: () => void;
  /** A ringing phone has stopped it in front of the user. Only they know when its sound may be heard again. */
  onSilenced: () => void;
}
