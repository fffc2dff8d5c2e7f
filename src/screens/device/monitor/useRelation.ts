import { useEffect, useState } from "react";
import { counted, fetchDeviceRelation, useAppEvent, useInFlight, useLoad, write } from "@/common";
import type { DeviceCommonStateRecord, DeviceRef } from "@/records";
import { type Sharing, saveFollowing, savePraise, saveSharing } from "./requests";

type Changes = DeviceCommonStateRecord;

/** The viewer's relation to a device, and the ways to change it. */
export function useRelation(device: DeviceRef) {
  const loaded = useLoad(() => fetchDeviceRelation(device), { query: device.device_id, live: true });
  useAppEvent("commentsChanged", loaded.reload);
  // Kept beside the answer: a device can be followed although its relation did not load.
  const [changes, setChanges] = useState<Changes>({});
  // An answer that comes after all knows of those changes, and has the true counts.
  useEffect(() => {
    if (loaded.data) setChanges({});
  }, [loaded.data]);
  const state = { ...loaded.data, ...changes };
  const owner = state.owner ?? 0;
  const change = (fields: Changes) => setChanges((before) => ({ ...before, ...fields }));

  const [toggleFollow] = useInFlight(async () => {
    const follows = state.is_notice !== 1;
    const word = owner === 0 ? "关注" : "收藏";
    if (await write(saveFollowing(device, owner, follows), { message: follows ? `${word}成功!` : `已取消${word}!` }))
      change({ is_notice: Number(follows), notice_user_count: counted(state.notice_user_count, follows) });
  });

  const [togglePraise] = useInFlight(async () => {
    if (state.has_praise !== 0 && state.has_praise !== 1) return;
    const praises = state.has_praise === 0;
    if (await write(savePraise(device, praises), { message: praises ? "点赞成功!" : "已取消点赞!" }))
      change({ has_praise: Number(praises), praise_count: counted(state.praise_count, praises) });
  });

  const [setSharing, savingSharing] = useInFlight(async (wish: Partial<Sharing>) => {
    const before = { open_status: state.open_status ?? 0, open_range: state.open_range ?? 0 };
    const wanted = { ...before, ...wish };
    change(wanted);
    if (!(await write(saveSharing(device, wanted), { message: "设置成功" }))) change(before);
  });

  const failed = loaded.error !== undefined && !loaded.data;
  // While it loads again, the page stays as it is.
  const loading = loaded.loading && !loaded.data;
  return { state, loading, failed, toggleFollow, togglePraise, setSharing, savingSharing };
}

export type Relation = ReturnType<typeof useRelation>;
