import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { answerAlert, ownAlerts } from "@/common/feedback";
import { useObservable } from "@/common/observable";
import { themed } from "@/common/theme";
import { DialogBox } from "../dialogs/DialogBox";
import { holdFocus } from "../overlays/holdFocus";
import { raiseShield } from "../overlays/Shield";

const TONES = { cancel: "textSub", default: "textActive", destructive: "danger" } as const;

/** Stands in for the system's own alert in the browser. */
export function OwnAlert() {
  const [alert] = useObservable(ownAlerts);
  const styles = useStyles();
  useLayoutEffect(() => {
    if (!alert) return;
    // As it comes and as it goes.
    raiseShield();
    return raiseShield;
  }, [alert]);
  if (!alert) return null;

  const buttons = alert.buttons.map((button) => ({
    text: button.text,
    tone: TONES[button.style ?? "default"],
    bold: button.style !== "cancel",
    onPress: () => answerAlert(alert, button),
  }));

  return (
    <View ref={holdFocus} style={styles.mask} role="alertdialog" aria-modal aria-label={alert.title || alert.message}>
      <DialogBox title={alert.title} content={alert.message} buttons={buttons} />
    </View>
  );
}

const useStyles = themed((color) => ({
  mask: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", backgroundColor: color.mask },
}));
