// The parts of which the filter and its panel of device types are made.
import type { ComponentProps, ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { space, touch } from "@/common";
import { Button, IosPopView, Picture, Press, RowArrow, RowGroup, SheetHead, Text } from "@/components";

interface FilterSheetProps {
  frame: Omit<ComponentProps<typeof IosPopView.PopView>, "children">;
  title: string;
  cancelText?: string;
  onCancel: () => void;
  onReset: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

export function FilterSheet({ frame, title, cancelText, onCancel, onReset, onConfirm, children }: FilterSheetProps) {
  return (
    <IosPopView.PopView {...frame} label={title}>
      <SheetHead title={title} cancelText={cancelText} onCancel={onCancel} confirmText="重置" onConfirm={onReset} />
      <ScrollView contentContainerStyle={styles.groups}>{children}</ScrollView>
      <Button title="确定" onPress={onConfirm} style={styles.confirm} />
    </IosPopView.PopView>
  );
}

export function FilterOptionGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <Text tone="textSub" style={styles.groupTitle}>
        {title}
      </Text>
      <RowGroup>{children}</RowGroup>
    </View>
  );
}

interface FilterOptionRowProps {
  title: string;
  subTitle?: string;
  /** Makes the row a choice; without it the row leads further. */
  checked?: boolean;
  onPress: () => void;
}

export function FilterOptionRow({ title, subTitle, checked, onPress }: FilterOptionRowProps) {
  const isChoice = checked !== undefined;
  return (
    <Press
      role={isChoice ? "radio" : "button"}
      aria-checked={checked}
      label={subTitle ? `${title} ${subTitle}` : title}
      onPress={() => onPress()}
      style={styles.row}
    >
      <Text size="lead" bold numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {subTitle ? <Text tone="textActive">{subTitle}</Text> : null}
      {checked && <Picture name="CheckMark" size={20} tint="textActive" />}
      {!isChoice && <RowArrow />}
    </Press>
  );
}

const styles = StyleSheet.create({
  groups: { padding: space.l, gap: space.xl },
  confirm: { margin: space.l, marginTop: space.s },
  group: { gap: space.s },
  groupTitle: { marginLeft: space.xs },
  row: { height: touch(48), paddingHorizontal: space.l, flexDirection: "row", alignItems: "center", gap: space.s },
  title: { flex: 1 },
});
