import { Camera, CameraView } from "expo-camera";
import { Platform, StyleSheet } from "react-native";
import type { CameraAccess, QrCameraProps } from "./types";

/** Asks for the camera, unless the user has answered that before. */
export async function askForCamera(): Promise<CameraAccess> {
  const answer = await Camera.requestCameraPermissionsAsync().catch(() => undefined);
  if (answer?.granted) return "granted";
  if (!answer || Platform.OS === "ios") return "unavailable";
  return answer.canAskAgain ? "refused" : "blocked";
}

/** Fills its parent with the picture of the back camera, and reads the QR codes in it. */
export function QrCamera({ torch, onReady, onText, onFailure }: QrCameraProps) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      mute
      enableTorch={torch}
      barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
      onCameraReady={onReady}
      onMountError={onFailure}
      onBarcodeScanned={({ data }) => onText(data)}
    />
  );
}
