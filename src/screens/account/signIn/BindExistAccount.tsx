import { confirm, useInFlight, useParams } from "@/common";
import { Button, NavButton } from "@/components";
import { AccountPage } from "../form/AccountPage";
import { checkPassword, checkPhone } from "../form/checks";
import { FieldGroup, PasswordField, PhoneField } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";
import { bindIdentity, completeBinding } from "./binding";
import { useLeaveWithSession } from "./useLeaveWithSession";

async function skip() {
  if (await confirm("跳过将失去合并已有账号数据的机会，是否跳过？")) await completeBinding();
}

export function BindExistAccount() {
  const identity = useParams("BindExistAccount");
  const [phone, onPhoneChange] = useTrimmed();
  const [password, onPasswordChange] = useTrimmed();
  useLeaveWithSession();

  const [bind, binding] = useInFlight(async () => {
    if (checkPhone(phone) && checkPassword(password)) await bindIdentity(identity, phone, password);
  });

  return (
    <AccountPage
      title="绑定已有账号"
      subtitle="如果您已经拥有“澄垄农场”账号，建议您现在进行绑定以同步数据，否则本次将以全新账号进行登录。"
      right={<NavButton label="跳过" disabled={binding} onPress={skip} />}
    >
      <FieldGroup>
        <PhoneField placeholder="请输入账号" autoComplete="username" onChangeText={onPhoneChange} />
        <PasswordField placeholder="请输入密码" maxLength={12} onChangeText={onPasswordChange} onSubmitEditing={bind} />
      </FieldGroup>
      <Button title="绑定" busy={binding} onPress={bind} />
    </AccountPage>
  );
}
