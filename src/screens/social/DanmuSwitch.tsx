import { IconButton } from "@/components";

/** Switches the comments that run across a video. */
export function DanmuSwitch({ on, resting, onPress }: { on: boolean; resting?: boolean; onPress: () => void }) {
  return (
    <IconButton
      role="switch"
      label="弹幕"
      aria-checked={on}
      icon="DanmuBtn"
      size={24}
      tint={on ? "onVideo" : "onColor"}
      resting={resting}
      onPress={onPress}
    />
  );
}
