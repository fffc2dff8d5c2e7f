import { Alert } from "react-native";

export interface SystemAlertButton {
  text: string;
  style?: "cancel" | "default" | "destructive";
  onPress?: () => void;
}

/** Shows the system's own alert. False where the platform has none. */
export function showNativeAlert(title: string, message: string | undefined, buttons: SystemAlertButton[]): boolean {
  // Android takes an alert away when another one comes; whoever waits for its answer hears "cancel".
  const onDismiss = buttons.find(({ style }) => style === "cancel")?.onPress;
  Alert.alert(title, message, buttons, { cancelable: false, onDismiss });
  return true;
}
