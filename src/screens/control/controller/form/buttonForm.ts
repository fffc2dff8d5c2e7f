import { minuteOfDay } from "@/common";
import type {
  ControllerButtonRecord,
  ControllerButtonSettings,
  ControllerPeriodRecord,
  ControllerTimerRecord,
} from "@/records";
import { colorOf, isSingleKey } from "../buttons";

export type Period = Partial<ControllerPeriodRecord>;
export type Timer = Partial<ControllerTimerRecord>;
export type PinField = "open_pin" | "close_pin";

/** A button while it is being described: anything may be missing, and an emptied pin is "". */
export interface Draft extends Partial<Omit<ControllerButtonRecord, PinField | "circle_config" | "fixed_time_config">> {
  open_pin?: number | "";
  close_pin?: number | "";
  circle_config?: Period | null;
  fixed_time_config?: Timer[] | null;
}

export const MOST_TIMERS = 2;

export const CONTROL_TYPES = ["单按键", "双按键", "开关"] as const;
type ControlType = (typeof CONTROL_TYPES)[number];

/** Without pins the record cannot tell one key from two, so the type is held beside it. */
interface ButtonForm {
  config: Draft;
  controlType?: ControlType;
}

export function formOf(config?: ControllerButtonRecord): ButtonForm {
  if (config?.control_model === 0) return { config, controlType: isSingleKey(config) ? "单按键" : "双按键" };
  return { config: config ?? {}, controlType: config?.control_model === 1 ? "开关" : undefined };
}

export const patched = (form: ButtonForm, patch: Draft): ButtonForm => ({
  ...form,
  config: { ...form.config, ...patch },
});

export function withControlType(form: ButtonForm, controlType: ControlType): ButtonForm {
  if (controlType === form.controlType) return form;
  return patched(
    { ...form, controlType },
    { control_model: controlType === "开关" ? 1 : 0, open_pin: "", close_pin: "" },
  );
}

/** Only a double key has two pins of its own. Null empties. */
export function withPin(form: ButtonForm, field: PinField, chosen: number | null): ButtonForm {
  const pin = chosen ?? "";
  return patched(form, form.controlType === "双按键" ? { [field]: pin } : { open_pin: pin, close_pin: pin });
}

/** The whole number at the start of a typed text, in the given unit; nothing unless it is above 0. */
export function countIn(text: string, unit = 1): number | undefined {
  const count = Number.parseInt(text, 10);
  return count > 0 ? count * unit : undefined;
}

const isSet = (seconds?: number) => Number(seconds) > 0;
const isPin = (pin?: number | "" | null) => (pin ?? "") !== "";

function complaintAboutPeriod({ start_time, end_time, interval, duration, week }: Period) {
  if (!start_time || !end_time) return "请设置工作时段";
  if (minuteOfDay(start_time) >= minuteOfDay(end_time)) return "工作时段的结束时间必须大于开始时间";
  if (!isSet(interval)) return "请设置生效间隔时间";
  if (!isSet(duration)) return "请设置持续时间";
  if (!week) return "请设置持重复时间";
}

function complaintAboutTimers(timers: Timer[]) {
  for (const [index, { time, duration, week }] of timers.entries()) {
    if (!time) return `请设置定时${index + 1}的工作时间`;
    if (!isSet(duration)) return `请设置定时${index + 1}的持续时间`;
    if (!week) return `请设置定时${index + 1}的重复时间`;
  }
  const [first, second] = timers.map(({ time }) => time && minuteOfDay(time));
  if (timers.length > 1 && first === second) return "定时1与定时2时间点不能重复";
}

/** The first thing that keeps the form from being saved, in the order of its rows. */
export function complaintAbout({ config, controlType }: ButtonForm): string | undefined {
  const { alias_name, open_pin, close_pin, circle_config, fixed_time_config } = config;
  if (!alias_name) return "请输入控制名称";
  if (!controlType) return "请选择控制类型";
  if (!isPin(open_pin) || !isPin(close_pin)) return "请设置I/O口";
  if (controlType === "双按键" && open_pin === close_pin) return "双按键必须为开、关设置不同的I/O点";
  // Both can be there when two phones have chosen at once.
  if (circle_config && fixed_time_config) return "周期控制和定时控制只能保留一种";
  if (Number(fixed_time_config?.length) > MOST_TIMERS) return `最多保留${MOST_TIMERS}个定时`;
  return (
    (circle_config ? complaintAboutPeriod(circle_config) : undefined) ?? complaintAboutTimers(fixed_time_config ?? [])
  );
}

/** What is sent for a form without a complaint. */
export const bodyOf = ({ config }: ButtonForm) => ({ ...config, color: colorOf(config) }) as ControllerButtonSettings;
