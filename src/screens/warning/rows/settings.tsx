import { StyleSheet, View } from "react-native";
import { space, twoDigits } from "@/common";
import { AnimatedInput, Block, CheckBox, Range, Text } from "@/components";
import type { Hours } from "../rule";

export function NameRow({ value, onChange }: { value?: string; onChange: (name: string) => void }) {
  return (
    <Block title="预警名称">
      <AnimatedInput label="预警名称" placeholder="请输入预警名称" value={value ?? ""} onChangeText={onChange} />
    </Block>
  );
}

export function TimeRow({ hours, onChange }: { hours: Hours; onChange: (hours: Hours) => void }) {
  const [start, end] = hours.map((hour) => `${twoDigits(hour)}:00`);
  return (
    <Block title="提醒时段">
      <View style={styles.row}>
        <Text style={styles.hour}>{start}</Text>
        <Range label="提醒时段" min={0} max={24} step={1} values={hours} onChange={onChange} style={styles.slider} />
        <Text style={styles.hour}>{end}</Text>
      </View>
    </Block>
  );
}

/** Vibration and sound cannot be switched off; only the SMS is a choice. */
export function AlarmRow({ sms, onChange }: { sms: boolean; onChange: (sms: boolean) => void }) {
  return (
    <Block title="警报方式">
      <View style={[styles.row, styles.boxes]}>
        <CheckBox title="震动及提示音" checked disabled />
        <CheckBox title="短信" checked={sms} onChange={onChange} />
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: space.l, paddingVertical: space.xs },
  boxes: { gap: space.xxl },
  // Digits of one width: the slider must not move under the finger.
  hour: { fontVariant: ["tabular-nums"] },
  slider: { flex: 1 },
});
