/** "blocked": refused for good. "unavailable": no camera to be had, but a picture can still be chosen. */
export type CameraAccess = "granted" | "refused" | "blocked" | "unavailable";

export interface QrCameraProps {
  torch: boolean;
  onReady: () => void;
  /** Called again and again for as long as a code is in sight. */
  onText: (text: string) => void;
  onFailure: () => void;
}

export const UNREADABLE_PICTURE = "无法读取这张图片";
