import { StyleSheet } from "react-native";
import { askToDelete, getDataTypeName, navigate, space, toast, touch, Utils, useDictionaries } from "@/common";
import { Picture, Press, Text } from "@/components";
import type { ValueThresholdRecord } from "@/records";
import { offeredTypes, thresholdText } from "./linkageDraft";
import { type DraftProps, EntryRow, RuleBlock } from "./parts";

const nameOf = ({ type_name, type_represent }: ValueThresholdRecord) => type_name || getDataTypeName(type_represent);

/** The thresholds of a rule: at most one for each data type that its devices collect. */
export function ThresholdConfig({ draft, onChange }: DraftProps) {
  const { thresholds } = draft;
  useDictionaries();

  const add = () => {
    // They say what can be watched: without them the next page would be empty.
    if (draft.collectDevices.length === 0) return toast("请先选择采集设备");
    navigate("ThresholdType", {
      threshold_type_list: offeredTypes(draft),
      fromPage: "LinkageProfile",
      callback: (added: ValueThresholdRecord) => onChange({ thresholds: [...thresholds, added] }),
    });
  };

  const alter = (old: ValueThresholdRecord) =>
    navigate("WarningValSetting", {
      type_represent: old.type_represent,
      max_value: old.max_value,
      min_value: old.min_value,
      callback: (altered) => onChange({ thresholds: thresholds.map((one) => (one === old ? altered : one)) }),
    });

  const remove = (old: ValueThresholdRecord) =>
    askToDelete("提示", `是否删除${nameOf(old)}阈值?`, () =>
      onChange({ thresholds: thresholds.filter((one) => one !== old) }),
    );

  return (
    <RuleBlock title="设置触发的阈值" icons={["Threshold"]}>
      {thresholds.map((threshold) => (
        <EntryRow
          key={threshold.type_represent}
          title={nameOf(threshold)}
          detail={thresholdText(threshold, Utils.getDataTypeInfo(threshold.type_represent).unit ?? "")}
          onPress={() => alter(threshold)}
          onDelete={() => remove(threshold)}
        />
      ))}
      <Press label="增加阈值" onPress={add} style={styles.add}>
        <Picture name="BtnAddStroke" size={18} tint="textActive" />
        <Text bold tone="textActive">
          增加阈值
        </Text>
      </Press>
    </RuleBlock>
  );
}

const styles = StyleSheet.create({
  add: { height: touch(52), flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xs },
});
