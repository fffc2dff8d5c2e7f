import { StyleSheet, View } from "react-native";
import { space } from "@/common/layout";
import { Text } from "../base/Text";
import { Button } from "../buttons/Button";
import { EmptyTip } from "./EmptyTip";

interface LoadFailedProps {
  onRetry: () => unknown;
  /** Why the request failed. A user who lacks the right is not sent to check their network. */
  error?: string;
  /** The words and the button side by side, for a narrow place. */
  inLine?: boolean;
}

/** Says that something did not come and offers another try. For a request, `LoadState` shows it. */
export function LoadFailed({ onRetry, error, inLine }: LoadFailedProps) {
  const retry = <Button title="重试" kind="quiet" small onPress={() => onRetry()} />;
  const advice = error?.includes("权限") ? "您暂无权限查看哦" : "请检查网络，或稍后再试";
  return inLine ? (
    <View style={styles.line}>
      <Text tone="textSub">加载失败</Text>
      {retry}
    </View>
  ) : (
    <EmptyTip icon={null} mainTip="加载失败" subTip={advice}>
      {retry}
    </EmptyTip>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "center", columnGap: space.m },
});
