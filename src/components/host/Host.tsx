import { StyleSheet, View } from "react-native";
import { AppShield } from "../overlays/Shield";
import { BusyIndicator } from "./BusyIndicator";
import { Notices } from "./Notices";
import { OwnAlert } from "./OwnAlert";
import { ToastView } from "./ToastView";

/** The last child of the app, and so above every screen and overlay. */
export function Host() {
  return (
    <View style={styles.host}>
      <Notices />
      <BusyIndicator />
      <OwnAlert />
      <AppShield />
      <ToastView />
    </View>
  );
}

const styles = StyleSheet.create({ host: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
