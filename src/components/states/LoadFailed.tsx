import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { Text } from "../base/Text";
import { Button } from "../buttons/Button";
import { EmptyTip } from "./EmptyTip";

interface LoadFailedProps {
  onRetry: () => unknown;
  /** The words and the button side by side, for a narrow place. */
  inLine?: boolean;
}

/** Says that something did not come and offers another try. For a request, `LoadState` shows it. */
export function LoadFailed({ onRetry, inLine }: LoadFailedProps) {
  const retry = <Button title="重试" kind="quiet" small onPress={() => onRetry()} />;
  return inLine ? (
    <View style={styles.line}>
      <Text tone="textSub">加载失败</Text>
      {retry}
    </View>
  ) : (
    <EmptyTip icon={null} mainTip="加载失败" subTip="请检查网络，或稍后再试">
      {retry}
    </EmptyTip>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "center", columnGap: space.m },
});
