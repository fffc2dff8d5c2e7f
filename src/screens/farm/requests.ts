import { fetchFarm, Utils } from "@/common";
import type { ResultRecord } from "@/records";

/** Takes an answer without its record for a failure: it must not pass for a record with nothing in it. */
export async function demanding<Data extends { id: string }>(
  asking: Promise<ResultRecord<Data>>,
  msg: string,
): Promise<ResultRecord<Data>> {
  const answer = await asking;
  return answer.code === 200 && Utils.isEmpty(answer.data?.id) ? { code: 404, msg } : answer;
}

export const fetchFarmBase = (farmID: string) => demanding(fetchFarm(farmID), "未找到该农场");
