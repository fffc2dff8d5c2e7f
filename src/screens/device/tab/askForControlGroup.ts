import { alert, emit, navigate, request, toast, withLoading } from "@/common";

/** The server alone judges the name, also a missing one. */
async function createControlGroup(group_name?: string) {
  const body = { group_name, user_list: [], device_list: [] };
  const { code, msg, data: id } = await withLoading(request<string>("POST", "addControlGroup", { body }));
  if (code !== 200) return toast(msg);
  if (id) navigate("ControlGroup", { group: { group_name: group_name ?? "", id } });
  emit("ControlListRefresh");
}

/** Asks for a name, creates an empty control group of that name and opens it. */
export function askForControlGroup(): void {
  alert("新建", "创建新的分组，请输入分组名称", [null, { onPress: createControlGroup }], {
    prompt: { placeholder: "请输入" },
  });
}
