import { useRef, useState } from "react";
import { Keyboard, Pressable, StyleSheet, type TextInput } from "react-native";
import { request, space, toast, useInFlight, useNav, Validations } from "@/common";
import { Button, IconButton, Page } from "@/components";
import { FieldGroup, PasswordField } from "../form/fields";
import { useDoubtful } from "../form/useDoubtful";

const PLACEHOLDERS = ["原密码", "新密码(6至12位数字或字母组成)", "确认新密码"];

/** The first thing that is wrong with a change of password, if anything is. */
function passwordComplaint(oldPwd: string, newPwd: string, confirmation: string): string | undefined {
  if (!oldPwd) return "必须输入原密码";
  if (!newPwd) return "请输入新密码";
  if (!confirmation) return "请输入确认密码";
  if (newPwd !== confirmation) return "确认密码与新密码不一致";
  if (!Validations.passWord(oldPwd)) return "旧密码格式有误，请检查确认";
  if (!Validations.passWord(newPwd)) return "新密码必须由6~12位数字或字母组成";
}

export function AlterPassword() {
  const { close } = useNav();
  const { save, doubt } = useDoubtful("新密码可能已经生效，如果提示原密码错误，请返回并改用新密码");
  const fields = useRef<(TextInput | null)[]>([]);
  const [texts, setTexts] = useState(["", "", ""]);
  // Not taken away on blur: in a browser, pressing the clear button blurs its field before the press counts.
  const [showClearBtnIndex, setShowClearBtnIndex] = useState<number>();

  const setText = (index: number, text: string) => setTexts((all) => all.map((old, at) => (at === index ? text : old)));

  const clear = (index: number) => {
    setText(index, "");
    fields.current[index]?.focus();
  };

  const allBlur = () => {
    Keyboard.dismiss();
    setShowClearBtnIndex(undefined);
  };

  const [onSure] = useInFlight(async () => {
    const [oldPwd = "", newPwd = "", confirmation = ""] = texts.map((text) => text.trim());
    const complaint = passwordComplaint(oldPwd, newPwd, confirmation);
    if (complaint) return toast(complaint);
    const body = { oldPwd, newPwd };
    if (await save(request("alterUserPwd", { body }), { success: "修改成功" })) close();
  });

  return (
    <Page title="修改密码" scroll padded>
      <Pressable aria-hidden tabIndex={-1} onPress={allBlur} style={styles.elsewhere} />
      <FieldGroup>
        {PLACEHOLDERS.map((placeholder, index) => (
          <PasswordField
            key={placeholder}
            ref={(field) => {
              fields.current[index] = field;
            }}
            iconLeft={undefined}
            placeholder={placeholder}
            autoComplete={index === 0 ? "current-password" : "new-password"}
            maxLength={12}
            value={texts[index]}
            onChangeText={(text) => setText(index, text)}
            onFocus={() => setShowClearBtnIndex(index)}
            onSubmitEditing={() => (fields.current[index + 1] ? fields.current[index + 1]?.focus() : onSure())}
            right={
              showClearBtnIndex === index && (
                <IconButton icon="BtnDelete" label="清空" size={18} tint="textSub" onPress={() => clear(index)} />
              )
            }
          />
        ))}
      </FieldGroup>
      {doubt}
      <Button title="保存修改" onPress={onSure} style={styles.save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  elsewhere: { ...StyleSheet.absoluteFill, cursor: "auto" },
  save: { marginTop: space.xxl },
});
