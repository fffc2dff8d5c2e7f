import { useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { message, navigate, space, switchToServer, useInFlight } from "@/common";
import { Button, CheckBox, Press, Text } from "@/components";
import { dispatchAndSave, toggleUserAccountRememberd, useAppSelector } from "@/store";
import { AccountPage } from "../form/AccountPage";
import { checkPassword, checkPhone } from "../form/checks";
import { FieldGroup, PasswordField, PhoneField } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";
import { requestPasswordGrant } from "./grants";
import { OtherSignIns } from "./OtherSignIns";

/** Written at once: a number that the user has told the app to forget must not come back with the next start. */
function toggleRemembered() {
  return dispatchAndSave(toggleUserAccountRememberd());
}

const TAPS_TO_SWITCH = 66;

/** The hidden way between the production servers and the test server: a handler that counts taps. */
function useServerSwitch() {
  const taps = useRef(0);
  return () => {
    taps.current += 1;
    if (taps.current % TAPS_TO_SWITCH !== 0) return;
    switchToServer((taps.current / TAPS_TO_SWITCH) % 2);
    message("(＾◡＾)っ✂╰⋃╯");
  };
}

export function SignIn() {
  const account = useAppSelector((state) => state.accountRemember.account);
  const [firstPhone] = useState(account.value ?? "");
  const [phone, onPhoneTextChange] = useTrimmed(firstPhone);
  const [password, onPasswordTextChange] = useTrimmed();
  const passwordField = useRef<TextInput>(null);
  const enterDevMode = useServerSwitch();

  const [onSignInBtnPress] = useInFlight(async () => {
    if (checkPhone(phone) && checkPassword(password)) await requestPasswordGrant(phone, password);
  });

  return (
    <AccountPage title="欢迎回来！" subtitle="请登录您的账号进入" onLogoPress={enterDevMode} footer={<OtherSignIns />}>
      <View>
        <FieldGroup>
          <PhoneField
            placeholder="账号"
            autoComplete="username"
            defaultValue={firstPhone}
            onChangeText={onPhoneTextChange}
            onSubmitEditing={() => passwordField.current?.focus()}
          />
          <PasswordField
            ref={passwordField}
            placeholder="密码"
            enterKeyHint="go"
            onChangeText={onPasswordTextChange}
            onSubmitEditing={onSignInBtnPress}
          />
        </FieldGroup>
        <View style={styles.options}>
          <CheckBox title="记住账号" checked={account.remembered} onChange={toggleRemembered} />
          <Press label="忘记密码?" onPress={() => navigate("ForgetPassword")} style={styles.link}>
            <Text tone="textSub">忘记密码?</Text>
          </Press>
        </View>
        <View style={styles.buttons}>
          <Button title="登录" onPress={onSignInBtnPress} />
          <Button title="注册" kind="quiet" onPress={() => navigate("SignUp")} />
        </View>
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  options: {
    marginVertical: space.s,
    paddingHorizontal: space.xxs,
    flexDirection: "row",
    justifyContent: "space-between",
  },
  link: { justifyContent: "center" },
  buttons: { gap: space.m },
});
