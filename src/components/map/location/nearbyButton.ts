import type { IconButtonProps } from "../../buttons/IconButton";

/** The eye on a `LocationMap` that shows and hides the devices nearby. */
export const nearbyButton = (shown: boolean, onPress: () => unknown): IconButtonProps => ({
  icon: shown ? "IconEyeOpen" : "IconEyeClose",
  label: shown ? "隐藏附近设备" : "显示附近设备",
  once: true,
  onPress,
});
