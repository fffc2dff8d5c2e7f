import { useEffect, useState } from "react";
import { message, request, toast, useInFlight, useLoad, withLoading } from "@/common";
import type { DeviceCommonStateRecord, DeviceRef, ResultRecord } from "@/records";

type Changes = DeviceCommonStateRecord;
type Sharing = Pick<DeviceCommonStateRecord, "open_status" | "open_range">;

/** A count after somebody has joined or left; a missing one reads 0. */
export const counted = (count: number | null | undefined, joined: boolean) =>
  Math.max(0, (Number(count) || 0) + (joined ? 1 : -1));

/** The viewer's relation to a device, and the ways to change it. */
export function useRelation({ device_id, device_type }: DeviceRef) {
  const loaded = useLoad(
    () => request<DeviceCommonStateRecord>("GET", "getCommonStateOfDevice", { path: [device_id, device_type] }),
    { query: device_id },
  );
  // Kept beside the answer: a device can be followed although its relation did not load.
  const [changes, setChanges] = useState<Changes>({});
  // An answer that comes after all knows of those changes, and has the true counts.
  useEffect(() => {
    if (loaded.data) setChanges({});
  }, [loaded.data]);
  const state = { ...loaded.data, ...changes };
  const owner = state.owner ?? 0;
  const change = (fields: Changes) => setChanges((before) => ({ ...before, ...fields }));

  async function accepted(write: Promise<ResultRecord>, note: string) {
    const { code, msg } = await withLoading(write);
    if (code === 200) message(note);
    else toast(msg);
    return code === 200;
  }

  const [toggleFollow] = useInFlight(async () => {
    const follows = state.is_notice !== 1;
    const word = owner === 0 ? "关注" : "收藏";
    const write = follows
      ? request("POST", "concernDevice", { path: [device_id, device_type, owner], body: {} })
      : request("DELETE", "delConcernDevice", { path: [device_id] });
    if (await accepted(write, follows ? `${word}成功!` : `已取消${word}!`))
      change({ is_notice: Number(follows), notice_user_count: counted(state.notice_user_count, follows) });
  });

  const [togglePraise] = useInFlight(async () => {
    if (state.has_praise !== 0 && state.has_praise !== 1) return;
    const praises = state.has_praise === 0;
    const write = praises
      ? request("POST", "praiseDevice", { path: [device_id] })
      : request("DELETE", "cancelPraiseDevice", { path: [device_id] });
    if (await accepted(write, praises ? "点赞成功!" : "已取消点赞!"))
      change({ has_praise: Number(praises), praise_count: counted(state.praise_count, praises) });
  });

  const [setSharing, savingSharing] = useInFlight(async (wish: Sharing) => {
    const before = { open_status: state.open_status ?? 0, open_range: state.open_range ?? 0 };
    const wanted = { ...before, ...wish };
    change(wanted);
    const write = request("POST", "deviceSharingConfig", {
      path: [device_id, device_type, "authority", "set"],
      query: wanted,
    });
    if (!(await accepted(write, "设置成功"))) change(before);
  });

  return { state, loading: loaded.loading, toggleFollow, togglePraise, setSharing, savingSharing };
}

export type Relation = ReturnType<typeof useRelation>;
