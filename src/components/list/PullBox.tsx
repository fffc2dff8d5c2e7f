import { RefreshControl } from "react-native";
import { useColors } from "@/common/theme";
import type { PullBoxProps } from "./pull";

/** Pull to refresh around a scrolling view. On phones the view's own refresh control does the work. */
export function PullBox({ refreshing, onRefresh, children }: PullBoxProps) {
  const color = useColors();
  return children(
    onRefresh && (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={onRefresh}
        tintColor={color.themeColor}
        colors={[color.themeColor]}
        progressBackgroundColor={color.modal}
      />
    ),
  );
}
