import type { PagedListRecord, WarnTemplateRecord } from "@/records";
import { request } from "../request/request";

/** A page of the templates from which a rule for one of a farm's lands can start. */
export const fetchFarmWarnTemplates = (farmID: string, page_no = 0) =>
  request<PagedListRecord<WarnTemplateRecord>>("GET", "getWarnTemplate", {
    path: [farmID, "list"],
    query: { page_no, page_size: 50, system_type: 3 },
  });
