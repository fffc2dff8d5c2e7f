import { StyleSheet } from "react-native";
import { rem } from "@/common/layout";
import { Button } from "@/components/buttons/Button";
import { EmptyTip } from "@/components/states/EmptyTip";
import { StandInPage } from "./StandInPage";

/** Replaces a screen that could not be fetched or rendered. */
export function FailurePage({ advice, onRetry }: { advice: string; onRetry: () => void }) {
  return (
    <StandInPage>
      <EmptyTip icon={null} mainTip="页面没能打开" subTip={advice} style={styles.tip}>
        <Button title="重试" kind="quiet" onPress={onRetry} />
      </EmptyTip>
    </StandInPage>
  );
}

const styles = StyleSheet.create({ tip: { flex: 1, justifyContent: "center", paddingBottom: rem(120) } });
