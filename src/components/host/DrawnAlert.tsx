import { StyleSheet, View } from "react-native";
import { answerAlert, drawnAlerts } from "@/common/feedback";
import { pixel, rem } from "@/common/layout";
import { useObservable } from "@/common/observable";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";

const TONES = { cancel: "textSub", default: "textActive", destructive: "danger" } as const;

/** Stands in for the system's own alert in the browser. */
export function DrawnAlert() {
  const [alert] = useObservable(drawnAlerts);
  const styles = useStyles();
  if (!alert) return null;

  const stacked = alert.buttons.length > 2;
  return (
    <View style={styles.mask}>
      <View style={styles.box} role="alertdialog" aria-modal aria-label={alert.title || alert.message}>
        <View style={styles.words}>
          {!!alert.title && (
            <Text size={17} bold center>
              {alert.title}
            </Text>
          )}
          {!!alert.message && (
            <Text size={15} tone="textSub" center>
              {alert.message}
            </Text>
          )}
        </View>
        <View style={!stacked && styles.row}>
          {alert.buttons.map((button) => (
            <Press
              key={button.text}
              label={button.text}
              style={[styles.button, !stacked && styles.share]}
              onPress={() => answerAlert(alert, button)}
            >
              <Text size={16} tone={TONES[button.style ?? "default"]}>
                {button.text}
              </Text>
            </Press>
          ))}
        </View>
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  mask: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", backgroundColor: color.mask },
  box: { width: rem(295), borderRadius: rem(16), backgroundColor: color.modal },
  words: { padding: rem(24), gap: rem(10) },
  row: { flexDirection: "row" },
  button: {
    height: rem(50),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: pixel,
    borderColor: color.hairline,
  },
  share: { flex: 1 },
}));
