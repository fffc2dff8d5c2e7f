import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { rem } from "@/common";
import { IconButton, Line, Text } from "@/components";
import { appleSignIn } from "@/platform/appleSignIn";
import { beginAppleAuth, wechatAuth } from "./identities";

/** The buttons for WeChat and, where the phone has it, for Apple. */
export function OtherSignIns() {
  const [hasApple, setHasApple] = useState(false);
  useEffect(() => void appleSignIn.isSupported().then(setHasApple), []);

  return (
    <View style={styles.area}>
      <View style={styles.row}>
        <Line style={styles.line} />
        <Text size={13} tone="textSub">
          第三方账号
        </Text>
        <Line style={styles.line} />
      </View>
      <View style={styles.row}>
        <IconButton label="微信登录" icon="WechatSignIn" size={40} guard={500} onPress={wechatAuth} />
        {hasApple && (
          <IconButton label="通过 Apple 登录" icon="AppleSignIn" size={40} guard={500} onPress={beginAppleAuth} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: rem(16), paddingTop: rem(28), paddingBottom: rem(12) },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: rem(20) },
  line: { width: rem(56), alignSelf: "center" },
});
