import { request } from "@/common";

export const fetchNodes = (gatewayID: string, nodeType: number, query: { page_no: number; page_size: number }) =>
  request("getNodeUnderGateway", { path: [gatewayID, nodeType], query });
