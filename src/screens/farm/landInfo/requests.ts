import { request } from "@/common";
import type { LandParcelRecord, ResultRecord } from "@/records";
import type { bodyOf } from "./landForm";

type LandBody = ReturnType<typeof bodyOf>;

/** An answer without a land counts as a failure. */
export async function fetchLand(id: string | undefined): Promise<ResultRecord<LandParcelRecord>> {
  const { code, msg, data } = await request("getLandInfoByID", { path: [id] });
  if (code !== 200) return { code, msg };
  return data?.land_parcel ? { code, data: data.land_parcel } : { code: 404, msg: "未找到该地块" };
}

/** Answers with the new land's id. */
export const addLand = (body: LandBody) => request("addLand", { body });

export const editLand = (body: LandBody) => request("editLand", { body });
