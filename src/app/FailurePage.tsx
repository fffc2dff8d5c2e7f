import { useRoute } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { rem } from "@/common/layout";
import { navigationRef } from "@/common/navigation/container";
import { Button } from "@/components/buttons/Button";
import { Page } from "@/components/frame/Page";
import { EmptyTip } from "@/components/states/EmptyTip";
import { routes } from "./routes";

/** Replaces a screen that could not be fetched or rendered, with the back arrow where there is a way back. */
export function FailurePage({ advice, onRetry }: { advice: string; onRetry: () => void }) {
  const { key, name } = useRoute();
  const isFirst = routes[name]?.kind === "tab" || navigationRef.current?.getRootState()?.routes[0]?.key === key;
  return (
    <Page look="plain" left={isFirst ? null : undefined}>
      <EmptyTip icon={null} mainTip="页面没能打开" subTip={advice} style={styles.tip}>
        <Button title="重试" kind="quiet" onPress={onRetry} />
      </EmptyTip>
    </Page>
  );
}

const styles = StyleSheet.create({ tip: { flex: 1, justifyContent: "center", paddingBottom: rem(120) } });
