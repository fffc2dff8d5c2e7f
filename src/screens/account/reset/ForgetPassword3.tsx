import { useState } from "react";
import { navigate, requestSignedOut, toast, useInFlight, useParams } from "@/common";
import { Button } from "@/components";
import { AccountPage } from "../form/AccountPage";
import { FieldGroup, PasswordField } from "../form/fields";
import { useDoubtful } from "../form/useDoubtful";

const NEW_PASSWORD = { maxLength: 12, autoComplete: "new-password" } as const;

export function ForgetPassword3() {
  const { phone, code } = useParams("ForgetPassword3");
  const { save, doubt } = useDoubtful("新密码可能已经生效，可以先用它登录试试");
  const [first, onPassword1Change] = useState<string>();
  const [password, onPassword2Change] = useState<string>();

  // Length and characters are the server's to judge.
  const [onConfirm, confirming] = useInFlight(async () => {
    if ((first ?? "") !== (password ?? "")) return toast("两次输入密码不一致");
    const resetting = requestSignedOut("resetPassword", { body: { code, phone, password } });
    if (await save(resetting, { message: "修改成功!" })) navigate("SignIn");
  });

  return (
    <AccountPage back="上一步" title="重置密码" subtitle="重新设置账号密码">
      <FieldGroup>
        <PasswordField {...NEW_PASSWORD} placeholder="设置密码，6到12位数字或字母" onChangeText={onPassword1Change} />
        <PasswordField
          {...NEW_PASSWORD}
          placeholder="再次确认密码"
          onChangeText={onPassword2Change}
          onSubmitEditing={onConfirm}
        />
      </FieldGroup>
      {doubt}
      <Button title="确定" busy={confirming} onPress={onConfirm} />
    </AccountPage>
  );
}
