// The last step of every function: its name.
import { askForText, toast } from "@/common";

/** Answers false when saving has failed: the name is then offered again. */
type OnName = (name: string) => unknown;

function ask(title: string, content: string, placeholder: string, defaultValue: string, onName: OnName) {
  askForText(title, content, { placeholder, defaultValue }, (text) => onName((text ?? "").trim()));
}

export const askNodeFunctionName = (suggested: string, onName: OnName) =>
  ask("功能命名", "自定义名称（可选）", "请输入功能名称", suggested, (name) =>
    name ? onName(name) : toast("名字不能为空!"),
  );

/** An emptied field stands for the name in the catalogue. */
export const askZ1FunctionName = (names: { sensor_name: string; config_name?: string }, onName: OnName) =>
  ask("重命名", "给传感器起别名（可选）", "请输入别名", names.config_name || names.sensor_name || "", (name) =>
    onName(name || names.sensor_name),
  );
