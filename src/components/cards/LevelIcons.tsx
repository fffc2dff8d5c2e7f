import { View } from "react-native";
import type { PictureKey } from "@/assets";
import { BATTERY_ICONS, SIGNAL_ICONS } from "@/common/constants/devices";
import { rem } from "@/common/layout";
import { Picture, type PictureProps } from "../base/Picture";

interface LevelIconProps {
  /** From `calcBattery` or `calcSignal`; a level without a picture leaves its place empty. */
  level?: number | null;
  color?: PictureProps["tint"];
}

/** The green of a device that is well. */
export const ONLINE_GREEN = "#6BBF59";

function levelIcon(pictures: readonly PictureKey[], size: readonly [number, number]) {
  return function LevelIcon({ level = 0, color = ONLINE_GREEN }: LevelIconProps) {
    const name = level === null ? undefined : pictures[level];
    if (!name) return <View style={{ width: rem(size[0]), height: rem(size[1]) }} />;
    return <Picture name={name} size={size} tint={color} />;
  };
}

/** A battery filled to a level from 0 to 10. */
export const BatteryIcon = levelIcon(BATTERY_ICONS, [22, 11]);

/** Signal bars for a level from 0 to 4. */
export const SignalIcon = levelIcon(SIGNAL_ICONS, [14, 12]);
