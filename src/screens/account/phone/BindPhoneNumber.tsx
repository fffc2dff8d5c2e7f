import { request, useInFlight, useNav, useParams, write } from "@/common";
import { SMSButton } from "@/components";
import { checkCode, checkPhone } from "../form/checks";
import { CodeField, PhoneField } from "../form/fields";
import { useDoubtful } from "../form/useDoubtful";
import { useTrimmed } from "../form/useTrimmed";
import { keepUserInfo } from "../profile/saveProfile";
import { PhoneForm } from "./PhoneForm";

const changeOfNumber = {
  sendCode: (phone: string) => request("getNewPhoneVerification", { query: { phone } }),
  bind: (phone: string, code: string) => request("resetBindedPhone", { query: { phone, code } }),
};

const firstNumber: typeof changeOfNumber = {
  sendCode: (phone) => request("getPhoneVerificationBindedToWechat", { path: [phone] }),
  bind: (phone, code) => request("bindPhoneNumberToWechat", { path: [code, phone] }),
};

export function BindPhoneNumber() {
  const { sendCode, bind } = useParams("BindPhoneNumber").mode === "ChangePhoneNumber" ? changeOfNumber : firstNumber;
  const { close } = useNav();
  const [phone, onPhoneChange] = useTrimmed();
  const [code, onCodeChange] = useTrimmed();
  const { save, doubt } = useDoubtful("新号码可能已经绑定，如果再次提交被拒绝，请重新登录后查看");

  const getSmsCode = () => checkPhone(phone) && write(sendCode(phone), { cover: false });

  const [onConfirm] = useInFlight(async () => {
    if (!checkPhone(phone) || !checkCode(code) || !(await save(bind(phone, code)))) return;
    keepUserInfo({ phone });
    close();
  });

  return (
    <PhoneForm title="绑定手机号码" onConfirm={onConfirm} note={doubt}>
      <PhoneField placeholder="输入新手机号码" maxLength={undefined} onChangeText={onPhoneChange} />
      <CodeField
        placeholder="输入验证码"
        onChangeText={onCodeChange}
        onSubmitEditing={onConfirm}
        right={<SMSButton onPress={getSmsCode} />}
      />
    </PhoneForm>
  );
}
