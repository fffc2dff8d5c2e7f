import { Keyboard, StyleSheet } from "react-native";
import { Frame, type FrameProps } from "../overlays/Frame";
import { rising, turningIn } from "../overlays/motion";

interface DialogProps extends FrameProps {
  /** A tap beside the box asks to close. Without this it only hides the keyboard, so nothing typed is lost. */
  closeOnMask?: boolean;
  /** The box turns in about its horizontal axis, where it would rise. */
  turning?: boolean;
  role?: "dialog" | "alertdialog";
}

/** Centres a box, such as a `ConfirmBox`, over the mask and above the keyboard. */
export function Dialog({ closeOnMask, turning, ...frame }: DialogProps) {
  return (
    <Frame
      {...frame}
      place={styles.centre}
      onMaskPress={closeOnMask ? frame.onCloseRequest : Keyboard.dismiss}
      panelStyle={(progress) => [styles.panel, (turning ? turningIn : rising)(progress)]}
    />
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: "center", justifyContent: "center" },
  panel: { maxHeight: "85%" },
});
