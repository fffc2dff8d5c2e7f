import { askForText, emit, navigate, request, writeOrAsk } from "@/common";

/** The server alone judges the name, also a missing one. */
async function createControlGroup(group_name?: string) {
  const body = { group_name, user_list: [], device_list: [] };
  const created = await writeOrAsk(() => request("addControlGroup", { body }));
  if (!created) return false;
  if (created.data) navigate("ControlGroup", { group: { group_name: group_name ?? "", id: created.data } });
  emit("ControlListRefresh");
}

/** Asks for a name, creates an empty control group of that name and opens it. */
export function askForControlGroup(): void {
  askForText("新建", "创建新的分组，请输入分组名称", { placeholder: "请输入" }, createControlGroup);
}
