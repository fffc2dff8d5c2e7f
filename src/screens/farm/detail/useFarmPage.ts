import {
  announceFarmChange,
  counted,
  request,
  silently,
  useAppEvent,
  useFarmChanges,
  useInFlight,
  useLoad,
  write,
} from "@/common";
import type { FarmBaseRecord } from "@/records";
import { fetchFarmBase } from "../requests";

const saveFollowing = (id: string, on: boolean) =>
  request(on ? "collectFarm" : "delCollectFarm", { path: [id], body: {} });

const togglePraiseOf = (farm_id: string) => request("updateFarmPraiseStatus", { body: { farm_id } });

/** The record of a farm's page, and what a viewer can change about it. A failed reload keeps the record. */
export function useFarmPage(farmID: string, enabled: boolean) {
  const load = useLoad(() => fetchFarmBase(farmID), { query: farmID, enabled, live: true, onError: silently });
  const farm = load.data;
  const change = (fields: Partial<FarmBaseRecord>) => load.update((before) => ({ ...before, ...fields }));
  useFarmChanges(farmID, change);
  useAppEvent("commentsChanged", load.reload);

  const [toggleFollow] = useInFlight(async () => {
    if (!farm?.id || (farm.is_collected !== 0 && farm.is_collected !== 1)) return;
    const follows = farm.is_collected === 0;
    const told = { cover: false, success: follows ? "收藏成功" : "已取消收藏" };
    if (await write(saveFollowing(farm.id, follows), told))
      change({ is_collected: Number(follows), fans_num: counted(farm.fans_num, follows) });
  });

  const [togglePraise] = useInFlight(async () => {
    if (!farm?.id) return;
    const likes = !farm.is_liked;
    if (!(await write(togglePraiseOf(farm.id), { cover: false }))) return;
    const count = counted(farm.like_num, likes);
    change({ is_liked: Number(likes), like_num: count });
    // The maps' cards know the same count by another name.
    await announceFarmChange(farm.id, { praise_num: count });
  });

  return { load, farm, toggleFollow, togglePraise };
}
