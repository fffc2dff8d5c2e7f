import type { StyleProp, ViewStyle } from "react-native";
import { Button } from "../buttons/Button";
import { EmptyTip } from "../states/EmptyTip";

/** Stands where content would be had it loaded, and offers another try. */
export function LoadFailed({ onRetry, style }: { onRetry: () => unknown; style?: StyleProp<ViewStyle> }) {
  return (
    <EmptyTip mainTip="加载失败" subTip="请检查网络，或稍后再试" style={style}>
      <Button title="重试" kind="quiet" small onPress={() => onRetry()} />
    </EmptyTip>
  );
}
