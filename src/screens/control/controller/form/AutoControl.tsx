import type { ReactNode } from "react";
import { clockText, navigate, showActionSheet, showTimePicker, weekText } from "@/common";
import { ActionRow, AnimatedInput, Block, BlockLink, Line } from "@/components";
import { countIn, type Draft, MOST_TIMERS, type Period, type Timer } from "./buttonForm";

/** Choosing a kind starts it afresh and drops the other. */
const KINDS = [
  { title: "周期控制", fresh: { circle_config: {}, fixed_time_config: null } },
  { title: "定时控制", fresh: { circle_config: null, fixed_time_config: [{}] } },
];

/** The blocks of a button that switches by itself: within a daily period, or by up to two timers. */
export function AutoControl({ config, onChange }: { config: Draft; onChange: (patch: Draft) => void }) {
  const { circle_config: period, fixed_time_config: timers } = config;
  const kind = period ? "周期控制" : timers && "定时控制";
  const setTimers = (list: Timer[]) => onChange({ fixed_time_config: list.length > 0 ? list : null });

  const addTimer = timers && timers.length < MOST_TIMERS && (
    <BlockLink title="添加配置" icon="BtnAddSquare" onPress={() => setTimers([...timers, {}])} />
  );

  return (
    <>
      <Block title="自动控制" titleTip="(可选)" subTitle={addTimer}>
        <ActionRow
          label={`自动控制 ${kind || "请选择控制类型"}`}
          placeholder="请选择控制类型"
          value={kind}
          onPress={() => showActionSheet(KINDS, { title: "取消" }, (_, { fresh }) => onChange(fresh))}
        />
      </Block>
      {period && (
        <AutoControlPeriod
          value={period}
          onChange={(patch) => onChange({ circle_config: { ...period, ...patch } })}
          onDelete={() => onChange({ circle_config: null })}
        />
      )}
      {timers?.map((timer, index) => (
        <AutoControlFixedTime
          // biome-ignore lint/suspicious/noArrayIndexKey: a timer is known by its place alone
          key={index}
          title={`定时${index + 1}`}
          value={timer}
          onChange={(patch) => setTimers(timers.map((old, at) => (at === index ? { ...old, ...patch } : old)))}
          onDelete={() => setTimers(timers.filter((_, at) => at !== index))}
        />
      ))}
    </>
  );
}

interface ScheduleProps<Value> {
  value: Value;
  onChange: (patch: Value) => void;
  onDelete: () => void;
}

function AutoControlPeriod(props: ScheduleProps<Period>) {
  const { start_time: time1, end_time: time2, interval } = props.value;
  const chooseTimes = () =>
    showTimePicker({ type: "range", time1, time2 }, (start_time, end_time) => props.onChange({ start_time, end_time }));

  return (
    <Schedule title="配置" {...props}>
      <ActionRow
        placeholder="请选择工作时段"
        value={time1 && time2 && `${clockText(time1)} ~ ${clockText(time2)}`}
        onPress={chooseTimes}
      />
      <Line inset={16} />
      <NumberInputRow
        tip="生效间隔时间(分钟)"
        unit={60}
        seconds={interval}
        onChange={(interval) => props.onChange({ interval })}
      />
    </Schedule>
  );
}

function AutoControlFixedTime(props: ScheduleProps<Timer> & { title: string }) {
  const { time: time1 } = props.value;
  return (
    <Schedule {...props}>
      <ActionRow
        placeholder="请选择定时时间"
        value={time1 && clockText(time1)}
        onPress={() => showTimePicker({ type: "single", time1 }, (time) => props.onChange({ time }))}
      />
    </Schedule>
  );
}

/** What a period and a timer have in common: after their own rows, how long and on which days. */
function Schedule(props: ScheduleProps<Pick<Timer, "duration" | "week">> & { title: string; children: ReactNode }) {
  const { title, value, onChange, onDelete, children } = props;
  const chooseWeek = () =>
    navigate("WeekPicker", { init: value.week ?? [0, 0, 0, 0, 0, 0, 0], callback: (week) => onChange({ week }) });

  return (
    <Block title={title} subTitle={<BlockLink kind="danger" title="删除" label={`删除${title}`} onPress={onDelete} />}>
      {children}
      <Line inset={16} />
      <NumberInputRow tip="持续时间(秒)" seconds={value.duration} onChange={(duration) => onChange({ duration })} />
      <Line inset={16} />
      <ActionRow title="重复" placeholder="请选择" value={weekText(value.week)} onPress={chooseWeek} />
    </Block>
  );
}

interface NumberInputRowProps {
  tip: string;
  /** The seconds of one typed unit. */
  unit?: number;
  seconds?: number;
  onChange: (seconds?: number) => void;
}

function NumberInputRow({ tip, unit = 1, seconds = 0, onChange }: NumberInputRowProps) {
  return (
    <AnimatedInput
      label={tip}
      right={tip}
      inputMode="numeric"
      value={seconds > 0 ? String(Math.floor(seconds / unit)) : ""}
      onChangeText={(text) => onChange(countIn(text, unit))}
    />
  );
}
