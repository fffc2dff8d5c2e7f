import { type ReactNode, useRef } from "react";
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from "react-native";
import { OS, space, toast, touch, Utils, useDictionaries, useNav, useParams, usePressGuard } from "@/common";
import { Input, NavButton, Page, Text } from "@/components";
import type { ValueThresholdRecord } from "@/records";

/** The data type whose threshold is being set. */
export function useValueType() {
  const { type_represent = -1 } = useParams("WarningValSetting");
  useDictionaries();
  const { name, unit } = Utils.getDataTypeInfo(type_represent);
  return { type_represent, type_name: name, unit: unit ?? "" };
}

interface ValuePageProps {
  /** Why the form cannot be confirmed as it stands. */
  complaint?: string;
  values: Omit<ValueThresholdRecord, "type_represent" | "type_name">;
  children: ReactNode;
}

/** The page around a form; "确定" hands its values to the opener. */
export function ValuePage({ complaint, values, children }: ValuePageProps) {
  const { fromPage, callback } = useParams("WarningValSetting");
  const { type_represent, type_name } = useValueType();
  const { returnTo } = useNav();

  const [confirm, resting] = usePressGuard(() => {
    if (complaint) return toast(complaint);
    Keyboard.dismiss();
    callback?.({ type_represent, type_name, ...values });
    returnTo(fromPage);
  }, 1000);

  return (
    <Page scroll title="设置阈值" right={<NavButton label="确定" bold resting={resting} onPress={confirm} />}>
      {children}
    </Page>
  );
}

export function CurrentValue({ name, value }: { name: string; value?: number | string | null }) {
  const { unit } = useValueType();
  return (
    <View style={styles.current}>
      <Text bold>{name}</Text>
      <Text tone="textSub">{`${value ?? ""}${unit}`}</Text>
    </View>
  );
}

/** A condition as a sentence with a gap; a tap anywhere on it puts the cursor there. */
export function ConditionRow({
  title,
  value,
  onChange,
}: {
  title: string;
  value: string;
  onChange: (text: string) => void;
}) {
  const { unit } = useValueType();
  const field = useRef<TextInput>(null);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()} style={styles.row}>
      <Text size="lead">{title}</Text>
      <Input
        ref={field}
        label={title}
        // Only Android's number pad has a minus.
        keyboardType={OS === "android" ? "numeric" : "default"}
        value={value}
        onChangeText={onChange}
        style={styles.field}
      />
      <Text size="lead" tone="textSub">
        {unit}
      </Text>
      <Text size="lead">时触发</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  current: { flexDirection: "row", marginTop: space.l, marginHorizontal: space.l + space.xs },
  row: { height: touch(52), flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  field: { flex: 1, textAlign: "right" },
});
