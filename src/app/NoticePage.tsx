import { useRoute } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { rem } from "@/common/layout";
import { navigationRef } from "@/common/navigation/container";
import { Page } from "@/components/frame/Page";
import { EmptyTip, type EmptyTipProps } from "@/components/states/EmptyTip";
import { routes } from "./routes";

/** A few words in the place of a screen, with the back arrow wherever there is a way back. */
export function NoticePage(tip: EmptyTipProps) {
  const { key, name } = useRoute();
  const isFirst = routes[name]?.kind === "tab" || navigationRef.current?.getRootState()?.routes[0]?.key === key;
  return (
    <Page look="plain" left={isFirst ? null : undefined}>
      <EmptyTip {...tip} style={styles.tip} />
    </Page>
  );
}

const styles = StyleSheet.create({ tip: { flex: 1, justifyContent: "center", paddingBottom: rem(120) } });
