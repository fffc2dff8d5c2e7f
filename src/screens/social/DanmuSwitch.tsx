import { IconButton } from "@/components";

/** Switches the comments that run across a video. */
export function DanmuSwitch({ on, onPress }: { on: boolean; onPress: () => void }) {
  return (
    <IconButton
      role="switch"
      label="弹幕"
      aria-checked={on}
      icon="DanmuBtn"
      size={24}
      tint={on ? "onVideo" : "onColor"}
      onPress={onPress}
    />
  );
}
