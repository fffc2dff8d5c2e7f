import { StyleSheet, View } from "react-native";
import { BusyIndicator } from "./BusyIndicator";
import { DrawnAlert } from "./DrawnAlert";
import { Notices } from "./Notices";
import { ToastView } from "./ToastView";

/** The last child of the app, and so above every screen and overlay. */
export function Host() {
  return (
    <View style={styles.host}>
      <Notices />
      <BusyIndicator />
      <DrawnAlert />
      <ToastView />
    </View>
  );
}

const styles = StyleSheet.create({ host: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } });
