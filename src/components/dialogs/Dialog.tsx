import { Keyboard, StyleSheet } from "react-native";
import { Frame, type FrameProps } from "../overlays/Frame";
import { between } from "../overlays/motion";

interface DialogProps extends FrameProps {
  /** A tap beside the box asks to close. Without this it only hides the keyboard, so nothing typed is lost. */
  closeOnMask?: boolean;
  /** Room to keep free at the bottom, for a sheet that opens under the dialog. */
  lift?: number;
  role?: "dialog" | "alertdialog";
}

/** Centres a box, such as a `ConfirmBox`, over the mask and above the keyboard. */
export function Dialog({ closeOnMask, lift = 0, ...frame }: DialogProps) {
  return (
    <Frame
      {...frame}
      place={styles.centre}
      onMaskPress={closeOnMask ? frame.onCloseRequest : Keyboard.dismiss}
      panelStyle={(progress) => [
        styles.panel,
        { marginBottom: lift, opacity: progress, transform: [{ translateY: between(progress, 150, 0) }] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: "center", justifyContent: "center" },
  panel: { maxHeight: "85%" },
});
