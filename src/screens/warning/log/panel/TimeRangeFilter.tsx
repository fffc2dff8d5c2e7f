import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigate, space, toast } from "@/common";
import { ActionRow, Button } from "@/components";
import type { Side } from "../filter";
import { type Moment, momentOf, momentText } from "../moment/moment";

export type TimeRange = Record<Side, Moment>;

const WHOLE_DAY = { start: { hour: 0, minute: 0 }, end: { hour: 23, minute: 59 } };

interface TimeRangeFilterProps {
  confirmed?: TimeRange;
  /** Without a range the time narrows nothing. */
  onSelect: (range?: TimeRange) => void;
}

/** A start and an end to the minute: both or neither. */
export function TimeRangeFilter({ confirmed, onSelect }: TimeRangeFilterProps) {
  const [range, setRange] = useState<Partial<TimeRange>>(confirmed ?? {});
  const { start, end } = range;

  const pick = (side: Side) =>
    navigate("DateSelectModal", {
      defaultDate: range[side] ?? momentOf(WHOLE_DAY[side]),
      callback: (picked) => setRange((held) => ({ ...held, [side]: picked })),
    });

  const confirm = () => {
    if (start && end) return onSelect({ start, end });
    if (start || end) return toast(start ? "未设置结束时间" : "未设置开始时间");
    onSelect();
  };

  return (
    <>
      <ActionRow
        title="开始时间:"
        placeholder="设置"
        value={start && momentText(start)}
        onPress={() => pick("start")}
      />
      <ActionRow title="结束时间:" placeholder="设置" value={end && momentText(end)} onPress={() => pick("end")} />
      <View style={styles.buttons}>
        <Button title="重置" kind="plain" onPress={() => setRange({})} style={styles.button} />
        <Button title="确定" once={false} onPress={confirm} style={styles.button} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: space.m, padding: space.l },
  button: { flex: 1 },
});
