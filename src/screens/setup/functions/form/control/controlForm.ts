import { Constants } from "@/common";
import type { Settings } from "../../records";
import { complaintAboutSchedule, type Schedule } from "./schedule";
import { complaintAboutThreshold, type Threshold, thresholdRecord } from "./threshold";

export interface ControlForm {
  schedule: Schedule;
  threshold?: Threshold;
}

/** The first thing that keeps a control function from being saved. */
export function complaintAbout({ schedule, threshold }: ControlForm): string | undefined {
  const complaint = threshold && complaintAboutThreshold(threshold);
  if (complaint) return complaint;
  if (threshold && !schedule.method) return "阈值需跟自动控制配合使用";
  return complaintAboutSchedule(schedule);
}

/** What is saved for a form without a complaint. */
export function controlSettings(deviceType: number, { schedule, threshold }: ControlForm): Settings {
  const { workMode, method, timers, period } = schedule;
  const noThreshold = deviceType === Constants.BATTERY_NODE ? {} : null;
  return {
    type: method === "周期控制" ? 1 : 2,
    control_status: Constants.SWITCH_STATUS_CODE.CLOSE,
    on_time_control: workMode,
    time_config: method ? { 定时控制: timers, 周期控制: [period] }[method] : null,
    threshold_config: threshold ? thresholdRecord(threshold) : noThreshold,
  };
}
