import { Utils } from "@/common";
import type { BarnLayerRecord } from "@/records";

export const ASK_START = "请选择开始烘烤时间";
export const ASK_STOP = "请选择结束烘烤时间";

/** Empty without a time. */
export const minuteText = (time?: number | null) => Utils.parseTime(time, "{y}-{m}-{d} {h}:{i}") ?? "";

/** "上层" for "上层设备". */
export const shortName = ({ layer_name }: BarnLayerRecord) => (layer_name ?? "").slice(0, 2);
