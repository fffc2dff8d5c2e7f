// The groups and rows that the forms of node functions are made of.
import type { ReactNode } from "react";
import { type ClockTime, clockText, showActionSheet, showTimePicker, showWheelSheet } from "@/common";
import { ActionRow, Block, BlockLink, RowGroup } from "@/components";
import { formatDuration, hoursAndMinutes } from "./times";

const counting = (count: number, unit: string) => Array.from({ length: count }, (_, n) => `${n}${unit}`);
const DURATION_WHEELS = [counting(24, "小时"), counting(60, "分")];
const LONGEST = 24 * 60 - 1;

interface FeatureFormBlockProps {
  title?: string;
  optional?: boolean;
  onDelete?: () => void;
  children: ReactNode;
}

export function FeatureFormBlock({ title, optional, onDelete, children }: FeatureFormBlockProps) {
  const deletion = onDelete && <BlockLink kind="danger" title="删除" label={`删除${title}`} onPress={onDelete} />;
  return (
    <Block title={title} titleTip={optional ? "(可选)" : undefined} subTitle={deletion} bare>
      <RowGroup>{children}</RowGroup>
    </Block>
  );
}

interface RowProps<Value> {
  title: string;
  value: Value | null | undefined;
  onChange: (value: Value) => void;
}

export function ClockRow({ title, value, onChange }: RowProps<ClockTime>) {
  const choose = () => showTimePicker({ type: "single", time1: value }, onChange);
  return <ActionRow title={title} placeholder="请选择" value={value && clockText(value)} onPress={choose} />;
}

/** In minutes. A stored value beyond the wheels opens them at their end, and stays unless they are confirmed. */
export function DurationRow(props: RowProps<number> & { format?: typeof formatDuration }) {
  const { title, value, format = formatDuration, onChange } = props;
  const choose = () =>
    showWheelSheet(DURATION_WHEELS, hoursAndMinutes(Math.min(value ?? 0, LONGEST)), ([hours, minutes = 0]) =>
      onChange(hours * 60 + minutes),
    );
  return <ActionRow title={title} placeholder="请选择" value={format(value)} onPress={choose} />;
}

/** One of a few texts, by its index. */
export function OptionRow({ title, options, value, onChange }: RowProps<number> & { options: readonly string[] }) {
  const choose = () => offer(options, onChange);
  return <ActionRow title={title} placeholder="请选择" value={options[value ?? -1]} onPress={choose} />;
}

export const offer = (titles: readonly string[], onChoose: (index: number) => void) =>
  showActionSheet(
    titles.map((title) => ({ title })),
    { title: "取消" },
    onChoose,
  );
