import { useState } from "react";
import { navigate, OS, requestSignedOut, useInFlight, useNav, withLoading, write } from "@/common";
import { Button, SMSButton } from "@/components";
import { persistor } from "@/store";
import { AccountPage } from "../form/AccountPage";
import { checkCode, checkPassword, checkPhone } from "../form/checks";
import { CodeField, FieldGroup, PasswordField, PhoneField } from "../form/fields";
import { useDoubtful } from "../form/useDoubtful";
import { useTrimmed } from "../form/useTrimmed";
import { grantByPassword, pushIdOrWarn } from "../signIn/grants";
import { PolicyAlert } from "./PolicyAlert";

const sendCode = (phone: string) => requestSignedOut("getRegisterVerification", { query: { phone } });

async function signInAfterRegistration(phone: string, password: string) {
  // The account exists either way: after a failure the user can sign in by hand.
  if (!(await grantByPassword(phone, password))) return navigate("SignIn");
  await persistor.flush();
  navigate("SignUpPerfect");
}

export function SignUp() {
  const { close } = useNav();
  const { save, doubt } = useDoubtful("账号可能已经注册成功，可以先用它登录试试");
  const [policyVisible, setPolicyVisible] = useState(true);
  const [phone, onPhoneChange] = useTrimmed();
  const [code, onSMSCodeChange] = useTrimmed();
  const [password, onPasswordChange] = useTrimmed();

  const onDisagreePolicy = () => {
    setPolicyVisible(false);
    close();
  };

  const onSMSBtnPress = () => checkPhone(phone) && write(sendCode(phone), { cover: false });

  const [regist, registering] = useInFlight(async () => {
    if (!(checkPhone(phone) && checkCode(code) && checkPassword(password, "请输入6-12位的密码"))) return;
    const jpush_id = await withLoading(pushIdOrWarn());
    const body = { jpush_id, password, phone, verification_code: code, phone_type: OS };
    if (await save(requestSignedOut("register", { body }))) await signInAfterRegistration(phone, password);
  });

  return (
    <AccountPage back="返回" title="注册账号" subtitle="请设置您的账号和密码">
      <FieldGroup>
        <PhoneField placeholder="手机号" onChangeText={onPhoneChange} />
        <CodeField onChangeText={onSMSCodeChange} right={<SMSButton onPress={onSMSBtnPress} />} />
        <PasswordField
          placeholder="设置密码，6到12位数字或字母"
          autoComplete="new-password"
          onChangeText={onPasswordChange}
          onSubmitEditing={regist}
        />
      </FieldGroup>
      {doubt}
      <Button title="注册" busy={registering} onPress={regist} />
      <PolicyAlert
        visible={policyVisible}
        onAgreePolicy={() => setPolicyVisible(false)}
        onDisagreePolicy={onDisagreePolicy}
      />
    </AccountPage>
  );
}
