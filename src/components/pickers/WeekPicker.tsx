import { useState } from "react";
import { StyleSheet } from "react-native";
import { space, touch } from "@/common/layout";
import { useParams } from "@/common/navigation";
import { Picture } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";

const DAYS = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"];

export function WeekPicker() {
  const { init, callback } = useParams("WeekPicker");
  const { frame, leave, answer } = useOverlay();
  const [chosen, setChosen] = useState(() => DAYS.map((_, day) => init?.[day] === 1));

  const flip = (day: number) => setChosen((flags) => flags.map((flag, other) => (other === day ? !flag : flag)));

  return (
    <PopView {...frame} label="选择星期" light>
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(chosen.map(Number)))} />
      {DAYS.map((name, day) => (
        <Press
          key={name}
          label={name}
          role="checkbox"
          aria-checked={chosen[day]}
          style={styles.row}
          onPress={() => flip(day)}
        >
          <Text size="lead" bold>
            {name}
          </Text>
          {chosen[day] && <Picture name="SingleElection" size={20} tint="themeColor" />}
        </Press>
      ))}
    </PopView>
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
