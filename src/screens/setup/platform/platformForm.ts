import { DAY, Utils } from "@/common";
import type { DeviceBasePropertyRecord } from "@/records";

/** By `platform_status`. */
export const STATUS_NAMES = ["已出货", "测试中", "故障"];
const UNDER_TEST = 1;

export interface PlatformForm {
  status?: number;
  /** Epoch seconds or milliseconds: a stored date goes back as it came. */
  shipped?: number;
  /** Years, as typed. */
  warranty: string;
}

type Stored = Pick<DeviceBasePropertyRecord, "platform_status" | "start_qa_time" | "qa_time_period">;

/** The longest beginning of a text that is, or can become, a number with one decimal. */
export const warrantyOf = (text: string) => /^\d+(\.\d?)?/.exec(text)?.[0] ?? "";

export const formOf = ({ platform_status, start_qa_time, qa_time_period }: Stored): PlatformForm => ({
  status: platform_status != null && platform_status in STATUS_NAMES ? Number(platform_status) : undefined,
  shipped: Number(start_qa_time) || undefined,
  warranty: warrantyOf(String(qa_time_period || "")),
});

/** The shipping day. The calendar gives midnight in UTC, which west of there is still the day before. */
export function dayOf({ shipped }: PlatformForm): string | null {
  const fromCalendar = shipped && shipped % DAY === 0 && String(shipped).length === 13;
  return fromCalendar ? new Date(shipped).toISOString().slice(0, 10) : Utils.parseTime(shipped, "{y}-{m}-{d}");
}

/** Only a device that has left the factory has a shipping date and a warranty. */
export const hasShipped = ({ status }: PlatformForm) => status !== undefined && status !== UNDER_TEST;

export function complaintAbout(form: PlatformForm): string | undefined {
  if (form.status === undefined) return "平台状态不能为空";
  if (!hasShipped(form)) return undefined;
  if (!form.shipped) return "出货时间不能为空";
  return Number.isFinite(Number.parseFloat(form.warranty)) ? undefined : "质保年限不能为空";
}

export const bodyOf = (form: PlatformForm): Stored => ({
  qa_time_period: hasShipped(form) ? Number.parseFloat(form.warranty) : null,
  start_qa_time: hasShipped(form) ? form.shipped : null,
  platform_status: form.status,
});
