// What the forms of farm, land and crop share.
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type Load, space, useIsBusy, useNav } from "@/common";
import {
  ActionRow,
  AnimatedInput,
  type AnimatedInputProps,
  Block,
  Line,
  LoadFailed,
  LoadState,
  NavButton,
  Page,
} from "@/components";

const LONGEST_TEXT = 500;

interface FormPageProps {
  title: string;
  action: string;
  onSubmit: () => unknown;
  /** What fills the form. The fields wait for it; its failure is told above them. */
  load?: Load;
  children: ReactNode;
}

export function FormPage({ title, action, onSubmit, load, children }: FormPageProps) {
  const { close } = useNav();
  // The busy cover goes before a weak line has answered. Typed into fields that only look empty, a text would take the
  // place of the stored one.
  const isAwaited = load?.loading && load.data === undefined;
  const isCovered = useIsBusy();
  return (
    <Page
      scroll
      title={title}
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      right={<NavButton label={action} bold disabled={isAwaited} onPress={onSubmit} />}
    >
      {load?.error && load.data === undefined && (
        <View style={styles.failure}>
          <LoadFailed inLine onRetry={load.reload} />
        </View>
      )}
      {isAwaited ? !isCovered && <LoadState load={load} /> : children}
    </Page>
  );
}

interface TextBlockProps extends Omit<AnimatedInputProps, "value"> {
  title: string;
  value?: string | number | null;
}

/** One field under its title. A `multiline` one counts its characters. */
export function TextBlock({ title, value, children, ...field }: TextBlockProps) {
  const text = String(value ?? "");
  return (
    <Block title={title} subTitle={field.multiline && `${text.length}/${LONGEST_TEXT}`}>
      <AnimatedInput label={title} value={text} maxLength={field.multiline ? LONGEST_TEXT : undefined} {...field} />
      {children}
    </Block>
  );
}

interface AreaBlockProps extends TextBlockProps {
  unit?: string | null;
  onUnitPress: () => unknown;
}

export function AreaBlock({ unit, onUnitPress, ...field }: AreaBlockProps) {
  return (
    <TextBlock inputMode="decimal" {...field}>
      <Line inset={16} />
      <ActionRow
        label={`面积单位 ${unit || "请选择单位"}`}
        placeholder="请选择单位"
        value={unit}
        onPress={field.editable === false ? undefined : onUnitPress}
      />
    </TextBlock>
  );
}

const styles = StyleSheet.create({ failure: { marginTop: space.s } });
