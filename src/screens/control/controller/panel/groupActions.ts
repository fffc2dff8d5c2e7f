import { askForText, confirmRemoval, navigate, writeOrAsk } from "@/common";
import type { ControllerButtonRecord, ControllerGroupRecord, ResultRecord } from "@/records";
import { addToGroup, createGroup, deleteGroup, noteRefusal, renameGroup } from "../requests";

function askForName(title: string, save: (name?: string) => unknown, defaultValue?: string) {
  askForText(title, null, { placeholder: "请输入分组名称", defaultValue }, save);
}

/** What the panel can do with groups. Each change that the server takes ends in `refresh`. */
export function groupActions(deviceID: string, refresh: () => unknown) {
  const save = async (send: () => Promise<ResultRecord>) => (await writeOrAsk(send, noteRefusal)) && refresh();

  return {
    create: (ungrouped: ControllerButtonRecord[]) =>
      askForName("创建新分组", (name) =>
        navigate("ControllerButtonSelectPage", {
          title: "添加按钮到分组",
          list: ungrouped,
          asyncTask: (selected) => createGroup(deviceID, name, selected),
          callback: () => refresh(),
        }),
      ),

    createOf: (buttons: ControllerButtonRecord[]) =>
      askForName("创建分组", (name) => save(() => createGroup(deviceID, name, buttons))),

    add: (group: ControllerGroupRecord, button: ControllerButtonRecord) =>
      save(() => addToGroup(deviceID, group.id, [button])),

    rename: (group: ControllerGroupRecord) =>
      askForName("修改分组名称", (name) => save(() => renameGroup(deviceID, group.id, name)), group.name),

    async delete(group: ControllerGroupRecord) {
      if (await confirmRemoval(`是否删除"${group.name ?? ""}"?`, "删除分组"))
        await save(() => deleteGroup(deviceID, group.id));
    },
  };
}
