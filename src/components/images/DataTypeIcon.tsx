import { View } from "react-native";
import { MONITOR_DATA_ICON } from "@/common/constants";
import { rem } from "@/common/layout";
import { Picture } from "../base/Picture";

/** The picture of a data type, the switch as switched on; one without a picture keeps the place free. */
export function DataTypeIcon({ type, size }: { type: number; size: number }) {
  const icon = MONITOR_DATA_ICON[type];
  if (!icon) return <View style={{ width: rem(size), height: rem(size) }} />;
  return <Picture name={typeof icon === "object" ? icon[1] : icon} size={size} />;
}
