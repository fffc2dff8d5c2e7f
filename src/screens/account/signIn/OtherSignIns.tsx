import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { IconButton, Line, Text } from "@/components";
import { appleSignIn } from "@/platform/appleSignIn";
import { beginAppleAuth, wechatAuth } from "./identities";

/** The button does not wait for this: WeChat never answers when the user just switches back. */
const askWechat = () => void wechatAuth();

/** The buttons for WeChat and, where the phone has it, for Apple. */
export function OtherSignIns() {
  const [hasApple, setHasApple] = useState(false);
  useEffect(() => void appleSignIn.isSupported().then(setHasApple), []);

  return (
    <View style={styles.area}>
      <View style={styles.row}>
        <Line style={styles.line} />
        <Text tone="textSub">第三方账号</Text>
        <Line style={styles.line} />
      </View>
      <View style={styles.row}>
        <IconButton label="微信登录" icon="WechatSignIn" size={40} once onPress={askWechat} />
        {hasApple && <IconButton label="通过 Apple 登录" icon="AppleSignIn" size={40} onPress={beginAppleAuth} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: space.l, paddingTop: space.xl, paddingBottom: space.m },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xl },
  line: { width: rem(56), alignSelf: "center" },
});
