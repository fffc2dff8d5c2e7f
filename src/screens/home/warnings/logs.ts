import { fetchDeviceWarnings, request, Utils } from "@/common";
import type { DeviceRef, InputWarningRecord, WarnLogRecord } from "@/records";

/** A raised warning of a device, of a land or of the stock of inputs. */
export type LogEntry = WarnLogRecord & InputWarningRecord;

function pagesOf(
  endpoint: "getDeviceWarnLogOfFarm" | "getLandWarnLog" | "getInputWarnOfFarm",
  path: string[],
  filter?: { farm_id: string } | { land_id: string },
) {
  return (page_no: number) => request(endpoint, { path, query: { page_no, page_size: 30, ...filter } });
}

export const logOfLand = (land_id: string) => pagesOf("getLandWarnLog", [], { land_id });

export const logOfDevice = (device: DeviceRef) => (page_no: number) => fetchDeviceWarnings(device, page_no);

export const ruleWarning = ({ collect_time, message }: LogEntry) => ({
  time: collect_time ? Utils.formatDate(new Date(collect_time * 1000), "-").fullDateWithoutSecond : "",
  content: message,
});

const stockWarning = ({ create_at, warning_desc }: LogEntry) => ({ time: create_at, content: warning_desc });

/** The logs of a whole farm, and how each of them words its entries. */
export const FARM_LOGS = [
  { title: "设备", of: (farmID: string) => pagesOf("getDeviceWarnLogOfFarm", [farmID]), textsOf: ruleWarning },
  { title: "地块", of: (farm_id: string) => pagesOf("getLandWarnLog", [], { farm_id }), textsOf: ruleWarning },
  { title: "投入品", of: (farmID: string) => pagesOf("getInputWarnOfFarm", [farmID]), textsOf: stockWarning },
] as const;
