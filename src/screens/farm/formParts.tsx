// What the forms of farm, land and crop share.
import type { ReactNode } from "react";
import { type Load, useIsBusy, useNav } from "@/common";
import {
  ActionRow,
  AnimatedInput,
  type AnimatedInputProps,
  Block,
  Line,
  LoadState,
  NavButton,
  Page,
} from "@/components";

const LONGEST_TEXT = 500;

interface FormPageProps {
  title: string;
  action: string;
  onSubmit: () => unknown;
  /** What fills the form. The fields wait for it; its failure is told in their place. */
  load?: Load;
  children: ReactNode;
}

export function FormPage({ title, action, onSubmit, load, children }: FormPageProps) {
  const { close } = useNav();
  // The busy cover goes before a weak line has answered. Typed into fields that only look empty, a text would take the
  // place of the stored one.
  const awaited = load?.data === undefined && (load?.loading || load?.error) ? load : undefined;
  const isCovered = useIsBusy();
  return (
    <Page
      scroll
      title={title}
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      right={<NavButton label={action} bold disabled={awaited?.loading} onPress={onSubmit} />}
    >
      {awaited ? !isCovered && <LoadState load={awaited} /> : children}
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
