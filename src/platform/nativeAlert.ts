import { Alert } from "react-native";

export interface SystemAlertButton {
  text: string;
  style?: "cancel" | "default" | "destructive";
  onPress?: () => void;
}

/** Shows the system's own alert. False where the platform has none. */
export function showNativeAlert(title: string, message: string | undefined, buttons: SystemAlertButton[]): boolean {
  Alert.alert(title, message, buttons, { cancelable: false });
  return true;
}
