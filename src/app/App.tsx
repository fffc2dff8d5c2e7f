import { useEffect, useState } from "react";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import { Provider } from "react-redux";
import { PhoneInfo } from "@/common/PhoneInfo";
import { themeStatusBar } from "@/common/statusBar";
import { ThemeModeContext } from "@/common/theme";
import { TabbarTip } from "@/components/guide/TabbarTip";
import { Host } from "@/components/host/Host";
import { GestureRoot } from "@/platform/gestures";
import { KeyboardProvider } from "@/platform/keyboard";
import { hideSplash } from "@/platform/splash";
import { persistor, store, useAppSelector } from "@/store";
import { useAppServices, useSessionServices } from "./lifecycle";
import { Navigator } from "./Navigator";
import { prefetchFirstScreen } from "./RouteScreen";
import { UpdateDialog } from "./update/UpdateDialog";

/** The root component. It shows nothing until the stored state is back, so no screen ever sees the initial state. */
export function App() {
  const [restored, setRestored] = useState(false);
  useEffect(() => {
    persistor.restore().then(() => {
      prefetchFirstScreen();
      setRestored(true);
    });
  }, []);
  return <Provider store={store}>{restored && <Interface />}</Provider>;
}

function Interface() {
  const mode = useAppSelector((state) => state.theme.mode);

  useEffect(() => themeStatusBar(mode), [mode]);
  useEffect(hideSplash, []);
  useAppServices();
  useSessionServices();

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    PhoneInfo.updatePhoneScreenSize(layout.width, layout.height);

  return (
    <ThemeModeContext value={mode}>
      <GestureRoot style={styles.root} onLayout={measure}>
        <KeyboardProvider>
          <Navigator />
          <TabbarTip />
          <UpdateDialog />
          <Host />
        </KeyboardProvider>
      </GestureRoot>
    </ThemeModeContext>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, overflow: "hidden" } });
