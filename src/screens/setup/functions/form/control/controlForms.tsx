// The control function of each kind of node. The forms differ in their sections; the rules are the same.
import { useState } from "react";
import { Constants } from "@/common";
import type { SensorConfigRecord } from "@/records";
import { NodeFormPage } from "../NodeFormPage";
import { type ControlForm, complaintAbout, controlSettings } from "./controlForm";
import { AWAKE, type Schedule, SLEEPING, scheduleOf } from "./schedule";
import { AutoControlSection, FixedTimerSection, WorkModeSection } from "./scheduleSections";
import { ThresholdSection } from "./ThresholdSection";
import { useThreshold } from "./useThreshold";

interface ControlFormProps {
  stored?: SensorConfigRecord;
  /** All of the node, for the threshold's sensor. */
  functions: SensorConfigRecord[];
}

/** Always asleep, so it needs timers. */
export function BatteryNodeControlForm({ stored, functions }: ControlFormProps) {
  const times = useSchedule(SLEEPING, stored);
  const limit = useThreshold(stored, functions);
  return (
    <NodeFormPage {...outcomeOf(Constants.BATTERY_NODE, { schedule: times.schedule, threshold: limit.threshold })}>
      <ThresholdSection {...limit} />
      <FixedTimerSection {...times} />
    </NodeFormPage>
  );
}

/** Always awake, so it may also be left to the hand. */
export function PoweredNodeControlForm({ stored, functions }: ControlFormProps) {
  const times = useSchedule(AWAKE, stored);
  const limit = useThreshold(stored, functions);
  return (
    <NodeFormPage {...outcomeOf(Constants.POWERED_NODE, { schedule: times.schedule, threshold: limit.threshold })}>
      <ThresholdSection {...limit} />
      <AutoControlSection {...times} />
    </NodeFormPage>
  );
}

/** Asleep or awake as the user likes. It carries no sensor beside its output, and so no threshold. */
export function PoweredNodeV2ControlForm({ stored }: ControlFormProps) {
  const times = useSchedule(stored?.on_time_control, stored);
  const { schedule } = times;
  return (
    <NodeFormPage {...outcomeOf(Constants.POWERED_NODE, { schedule })}>
      <WorkModeSection {...times} />
      {schedule.workMode === SLEEPING && <FixedTimerSection {...times} />}
      {schedule.workMode === AWAKE && <AutoControlSection {...times} />}
    </NodeFormPage>
  );
}

function useSchedule(workMode: number | null | undefined, stored?: SensorConfigRecord) {
  const [schedule, setSchedule] = useState(() => scheduleOf(workMode, stored?.time_config));
  return { schedule, onChange: (patch: Partial<Schedule>) => setSchedule((old) => ({ ...old, ...patch })) };
}

const outcomeOf = (deviceType: number, form: ControlForm) => ({
  complaint: complaintAbout(form),
  settings: controlSettings(deviceType, form),
});
