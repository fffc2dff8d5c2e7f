import { navigate, requestSignedOut, toast, useInFlight, useParams, write } from "@/common";
import { Button, SMSButton } from "@/components";
import { AccountPage } from "../form/AccountPage";
import { checkPhone } from "../form/checks";
import { CodeField, FieldGroup, PhoneField } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";

const sendCode = (phone: string) => requestSignedOut("getPwdResetVerification", { query: { phone } });

export function ForgetPassword2() {
  const params = useParams("ForgetPassword2");
  const [phone, onPhoneChange] = useTrimmed(params.phone);
  const [code, onCodeChange] = useTrimmed();

  const getSMSCode = () => checkPhone(phone) && write(sendCode(phone), { cover: false });

  const [toNextStep] = useInFlight(async () => {
    if (!code) return toast("请输入验证码");
    const verified = await write(requestSignedOut("checkVerificationCode", { query: { phone, code } }));
    if (verified) navigate("ForgetPassword3", { phone, code });
  });

  return (
    <AccountPage back="上一步" title="验证手机" subtitle="验证码已发送至您的注册手机">
      <FieldGroup>
        <PhoneField placeholder="输入手机账号" defaultValue={params.phone} onChangeText={onPhoneChange} />
        <CodeField
          onChangeText={onCodeChange}
          onSubmitEditing={toNextStep}
          right={<SMSButton title="重新获取验证码" sendAtOnce onPress={getSMSCode} />}
        />
      </FieldGroup>
      <Button title="下一步" onPress={toNextStep} />
    </AccountPage>
  );
}
