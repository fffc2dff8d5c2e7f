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
const ONLINE_GREEN = "#6BBF59";

interface Scale {
  pictures: readonly PictureKey[];
  size: readonly [number, number];
}

// The same sizes each time, so that a row which passes to a device of the same level keeps its pictures.
const BATTERY: Scale = { pictures: BATTERY_ICONS, size: [22, 11] };
const SIGNAL: Scale = { pictures: SIGNAL_ICONS, size: [14, 12] };

function LevelIcon({ pictures, size, level = 0, color = ONLINE_GREEN }: Scale & LevelIconProps) {
  const name = level === null ? undefined : pictures[level];
  if (!name) return <View style={{ width: rem(size[0]), height: rem(size[1]) }} />;
  return <Picture name={name} size={size} tint={color} />;
}

/** A battery filled to a level from 0 to 10. */
export const BatteryIcon = (props: LevelIconProps) => <LevelIcon {...BATTERY} {...props} />;

/** Signal bars for a level from 0 to 4. */
export const SignalIcon = (props: LevelIconProps) => <LevelIcon {...SIGNAL} {...props} />;
