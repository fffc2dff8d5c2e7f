import { request } from "@/common";
import type { DeviceRecord, PagedListRecord } from "@/records";

export const fetchNodes = (gatewayID: string, nodeType: number, query: { page_no: number; page_size: number }) =>
  request<PagedListRecord<DeviceRecord>>("GET", "getNodeUnderGateway", { path: [gatewayID, nodeType], query });
