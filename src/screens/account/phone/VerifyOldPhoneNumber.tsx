import { request, useInFlight, useNav, write } from "@/common";
import { SMSButton } from "@/components";
import { checkCode } from "../form/checks";
import { CodeField } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";
import { PhoneForm } from "./PhoneForm";

const onSMSBtnPress = () => write(request("getOldPhoneVerification"), { cover: false });

export function VerifyOldPhoneNumber() {
  const { replace } = useNav();
  const [code, onSMSCodeChange] = useTrimmed();

  const [onConfirm] = useInFlight(async () => {
    if (!checkCode(code)) return;
    const verified = await write(request("verifyOldPhone", { query: { code } }));
    if (verified) replace("BindPhoneNumber", { mode: "ChangePhoneNumber" });
  });

  return (
    <PhoneForm title="验证身份" onConfirm={onConfirm}>
      <CodeField
        placeholder="输入验证码"
        onChangeText={onSMSCodeChange}
        onSubmitEditing={onConfirm}
        right={<SMSButton onPress={onSMSBtnPress} />}
      />
    </PhoneForm>
  );
}
