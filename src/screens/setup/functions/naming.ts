// The last step of every function: its name.
import { alert, toast } from "@/common";

type OnName = (name: string) => void;

function ask(title: string, content: string, placeholder: string, defaultValue: string, onName: OnName) {
  alert(title, content, [null, { onPress: (text) => onName((text ?? "").trim()) }], {
    prompt: { placeholder, defaultValue },
  });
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
