import { perSession, request, rowsOf } from "@/common";
import type { LandParcelRecord, ResultRecord } from "@/records";
import type { bodyOf } from "./landForm";

type LandBody = ReturnType<typeof bodyOf>;

/** An answer without a land counts as a failure. */
export async function fetchLand(id: string | undefined): Promise<ResultRecord<LandParcelRecord>> {
  const { code, msg, data } = await request("getLandInfoByID", { path: [id] });
  if (code !== 200) return { code, msg };
  return data?.land_parcel ? { code, data: data.land_parcel } : { code: 404, msg: "未找到该地块" };
}

export const editLand = (body: LandBody) => request("editLand", { body });

/** The outlines that were sent before. */
const sent = perSession(() => new Set<unknown>());

/**
 * Answers with the new land's id. A land whose answer was lost may have arrived: sent again, it would lie on its twin,
 * which nobody sees, and count twice.
 */
export async function addLand(body: LandBody): Promise<ResultRecord<string>> {
  const { farm_id, coordinates } = body;
  if (sent().has(coordinates)) {
    const { code, msg, data } = await request("getAllElementOfFarm", { path: [farm_id] });
    if (code !== 200) return { code, msg };
    const twin = rowsOf(data?.land_parcel).find((land) => land.coordinates === coordinates);
    if (twin) return { ...(await editLand({ ...body, id: twin.land_parcel_id })), data: twin.land_parcel_id };
  }
  sent().add(coordinates);
  return request("addLand", { body });
}
