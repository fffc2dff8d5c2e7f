import { StyleSheet } from "react-native";
import { rem } from "@/common/layout";
import { Spinner } from "@/components/states/Spinner";
import { useIsLate } from "@/platform/useIsLate";
import { StandInPage } from "./StandInPage";

/** Tells on a slow line that a screen is on its way, and offers the way back meanwhile. */
export function WaitingPage({ after }: { after: number }) {
  if (!useIsLate(after)) return null;
  return (
    <StandInPage>
      <Spinner size="large" style={styles.spinner} />
    </StandInPage>
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1, paddingBottom: rem(120) } });
