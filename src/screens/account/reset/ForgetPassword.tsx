import { navigate } from "@/common";
import { Button } from "@/components";
import { AccountPage } from "../form/AccountPage";
import { checkPhone } from "../form/checks";
import { FieldGroup, PhoneField } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";

export function ForgetPassword() {
  const [phone, onPhoneChange] = useTrimmed();

  const next = () => {
    if (checkPhone(phone)) navigate("ForgetPassword2", { phone });
  };

  return (
    <AccountPage back="返回" title="找回密码" subtitle="验证码将会发送至您的注册手机">
      <FieldGroup>
        <PhoneField
          placeholder="输入手机账号"
          maxLength={undefined}
          onChangeText={onPhoneChange}
          onSubmitEditing={next}
        />
      </FieldGroup>
      <Button title="下一步" onPress={next} />
    </AccountPage>
  );
}
