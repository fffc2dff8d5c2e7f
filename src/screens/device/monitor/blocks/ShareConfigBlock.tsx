import { StyleSheet, View } from "react-native";
import { Constants, space } from "@/common";
import { CheckBox, Section, Switch } from "@/components";
import type { Relation } from "../useRelation";

const RANGES = [
  { title: "全部", range: Constants.SHARE_ALL },
  { title: "一天", range: Constants.SHARE_ONE_DAY },
  { title: "一周", range: Constants.SHARE_ONE_WEEK },
  { title: "一月", range: Constants.SHARE_ONE_MONTH },
];

/** Lets an owner or administrator make the device public, and choose how far back visitors see its data. */
export function ShareConfigBlock({ relation: { state, setSharing, savingSharing } }: { relation: Relation }) {
  if (!state.owner) return null;
  const shared = state.open_status === 1;
  // The switch reports only after its slide. If a range is being saved by then, `false` sends it back.
  const onShareBtnPress = (on: boolean) => !savingSharing && setSharing({ open_status: Number(on) });

  return (
    <Section title="共享设备" accessory={<Switch label="共享设备" checked={shared} onSwitch={onShareBtnPress} />}>
      {shared && (
        <View role="group" aria-label="访客可查看的范围" style={styles.ranges}>
          {RANGES.map(({ title, range }) => (
            <CheckBox
              key={range}
              title={title}
              checkboxSide="right"
              checked={state.open_range === range}
              onChange={() => setSharing({ open_range: range })}
            />
          ))}
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  ranges: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: space.m },
});
