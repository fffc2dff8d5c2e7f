import { ActionRow } from "@/components";
import type { SensorTimeRecord } from "@/records";
import { ClockRow, DurationRow, FeatureFormBlock, OptionRow, offer } from "../rows";
import { endOf, inWorkMode, METHODS, type Schedule, startOf } from "./schedule";

const MOST_TIMERS = 2;

interface SectionProps {
  schedule: Schedule;
  onChange: (patch: Partial<Schedule>) => void;
}

export function WorkModeSection({ schedule, onChange }: SectionProps) {
  return (
    <FeatureFormBlock title="工作模式">
      <OptionRow
        title="开关工作模式"
        options={["休眠模式", "实时模式"]}
        value={schedule.workMode}
        onChange={(workMode) => onChange(inWorkMode(workMode))}
      />
    </FeatureFormBlock>
  );
}

/** The choice between timers, a period and neither, with the groups of the chosen one. */
export function AutoControlSection(props: SectionProps) {
  const { method } = props.schedule;
  const choose = () => offer([...METHODS, "不使用"], (index) => props.onChange({ method: METHODS[index] }));
  return (
    <>
      <FeatureFormBlock title="自动控制配置" optional>
        <ActionRow title="控制方式" placeholder="请选择" value={method} onPress={choose} />
      </FeatureFormBlock>
      {method === "定时控制" && <FixedTimerSection {...props} />}
      {method === "周期控制" && <PeriodControlSection {...props} />}
    </>
  );
}

export function FixedTimerSection({ schedule: { timers }, onChange }: SectionProps) {
  const change = (index: number, patch: SensorTimeRecord) =>
    onChange({ timers: timers.map((timer, at) => (at === index ? { ...timer, ...patch } : timer)) });
  const remove = (index: number) => onChange({ timers: timers.filter((_, at) => at !== index) });

  return (
    <>
      {timers.map((timer, index) => {
        const title = `定时${index + 1}`;
        return (
          <FeatureFormBlock key={title} title={title} onDelete={timers.length > 1 ? () => remove(index) : undefined}>
            <StartRow time={timer} onChange={(patch) => change(index, patch)} />
            <DurationRow
              title="持续时间"
              value={timer.last_time}
              onChange={(last_time) => change(index, { last_time })}
            />
          </FeatureFormBlock>
        );
      })}
      {timers.length < MOST_TIMERS && (
        <FeatureFormBlock title="如需两个定时，请点击“添加”">
          <ActionRow
            title="增加"
            icon="BtnAddSquare"
            iconTint="textActive"
            accessory={null}
            onPress={() => onChange({ timers: [...timers, {}] })}
          />
        </FeatureFormBlock>
      )}
    </>
  );
}

function PeriodControlSection({ schedule: { period }, onChange }: SectionProps) {
  const change = (patch: SensorTimeRecord) => onChange({ period: { ...period, ...patch } });
  return (
    <FeatureFormBlock title="周期控制配置">
      <StartRow time={period} onChange={change} />
      <ClockRow
        title="结束时间"
        value={endOf(period)}
        onChange={({ hour, minute }) => change({ end_hour: hour, end_minute: minute })}
      />
      <DurationRow
        title="间隔时间"
        value={period.interval_time}
        onChange={(interval_time) => change({ interval_time })}
      />
      <DurationRow title="持续时间" value={period.last_time} onChange={(last_time) => change({ last_time })} />
    </FeatureFormBlock>
  );
}

function StartRow({ time, onChange }: { time: SensorTimeRecord; onChange: (patch: SensorTimeRecord) => void }) {
  return (
    <ClockRow
      title="开始时间"
      value={startOf(time)}
      onChange={({ hour, minute }) => onChange({ start_hour: hour, start_minute: minute })}
    />
  );
}
