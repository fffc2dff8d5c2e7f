import { StyleSheet } from "react-native";
import { space, touch } from "@/common/layout";
import { Picture } from "../base/Picture";
import { Press, type PressProps } from "../base/Press";
import { Text } from "../base/Text";

interface TickRowProps extends Pick<PressProps, "label" | "disabled" | "onPress"> {
  /** Whether one row of the list can be ticked, or several. */
  role: "radio" | "checkbox";
  checked: boolean;
}

/** One choice of a picker: its name, and a tick while it is chosen. */
export function TickRow({ checked, ...press }: TickRowProps) {
  return (
    <Press {...press} aria-checked={checked} style={styles.row}>
      <Text size="lead" bold tone={press.disabled ? "textTip" : "textMain"}>
        {press.label}
      </Text>
      {checked && <Picture name="SingleElection" size={20} tint="themeColor" />}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    height: touch(48),
    paddingHorizontal: space.l,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
