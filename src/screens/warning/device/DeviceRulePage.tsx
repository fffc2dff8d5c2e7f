import type { ReactNode } from "react";
import { confirmRemoval, emit, useNav, useParams, write, writeOrAsk } from "@/common";
import { RulePage } from "../RulePage";
import { addDeviceRule, alterDeviceRule, deleteDeviceRule } from "./requests";

const NEW_TITLES = { 1: "新增瞬时预警", 2: "新增环境值预警", 3: "新增平均值预警" };

interface DeviceRulePageProps {
  /** Gives the rule to be sent, unless it can't be sent as it stands. A kind that the app does not know has none. */
  settle?: () => Promise<{ id?: string } | undefined>;
  children?: ReactNode;
}

/** The page around the form of a device's rule, which saves and deletes it. */
export function DeviceRulePage({ settle, children }: DeviceRulePageProps) {
  const { warnType, data: stored } = useParams("AddDeviceForewarning");
  const { close } = useNav();

  const finish = () => {
    emit("refresh_device_forewarn_list");
    close();
  };

  const save = async () => {
    const rule = await settle?.();
    if (!rule) return;
    const saved = await (stored
      ? write(alterDeviceRule(warnType, rule), { message: warnType === 1 ? "修改成功!" : "修改成功" })
      : writeOrAsk(() => addDeviceRule(warnType, rule), { message: "创建成功!" }));
    if (saved) finish();
  };

  const remove = async () => {
    if (!stored || !(await confirmRemoval("是否删除此预警?", "删除提示"))) return;
    if (await write(deleteDeviceRule(stored.warnType ?? warnType, stored.id), { message: "删除成功!" })) finish();
  };

  return (
    <RulePage
      title={stored ? "预警详情" : (NEW_TITLES[warnType] ?? "新增预警")}
      onDelete={stored && remove}
      onConfirm={save}
    >
      {children}
    </RulePage>
  );
}
