import { StyleSheet, View } from "react-native";
import { Picture, Press } from "@/components";
import type { ControllerGroupRecord } from "@/records";
import { CellName } from "./CellName";
import { CELL_HEIGHT, CELL_WIDTH } from "./cell";

interface ControllerGroupBoxProps {
  groupInfo: ControllerGroupRecord;
  disable?: boolean;
  onPress: () => unknown;
  onLongPress: () => unknown;
  onTitlePress: () => unknown;
}

/** The folder of a group of outputs, with its name under it. */
export function ControllerGroupBox({
  groupInfo,
  disable,
  onPress,
  onLongPress,
  onTitlePress,
}: ControllerGroupBoxProps) {
  const name = groupInfo.name ?? "";
  return (
    <View style={[styles.cell, disable && styles.disabled]}>
      <Press
        label={`分组 ${name}`}
        accessibilityHint="长按删除分组"
        disabled={disable}
        onPress={() => onPress()}
        onLongPress={() => onLongPress()}
      >
        <Picture name="ControllerFolder" style={styles.folder} />
      </Press>
      <Press label={`重命名${name}`} disabled={disable} onPress={() => onTitlePress()}>
        <CellName name={name} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT },
  disabled: { opacity: 0.4 },
  // Under a long press a browser would offer its own menu for the picture.
  folder: { width: CELL_WIDTH, height: CELL_WIDTH, pointerEvents: "none" },
});
