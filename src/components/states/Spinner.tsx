import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { useColors } from "@/common/theme";

/** The green sign that something is on its way. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator aria-label="加载中" color={useColors().themeColor} {...props} />;
}
