import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { navHeight, rem } from "@/common";
import { Avatar, Page, ShadowBox, Text } from "@/components";
import { store } from "@/store";
import { QRSymbol } from "./QRSymbol";
import { userCardCode } from "./userCardCode";

export function MyQRCode() {
  // Read once: a code must not change while somebody is scanning it.
  const [user] = useState(() => store.getState().userInfo);

  return (
    <Page title="我的二维码">
      <View style={styles.middle}>
        <ShadowBox style={styles.card}>
          <Avatar uri={user.head_picture} size={56} fallback="PortraitEmpty" />
          {user.nick_name ? (
            <Text size={18} bold center numberOfLines={2}>
              {user.nick_name}
            </Text>
          ) : null}
          <QRSymbol text={userCardCode(user)} label="我的二维码" />
          <Text size={13} tone="textSub" center>
            对方扫一扫，即可给您授权
          </Text>
        </ShadowBox>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", paddingBottom: navHeight },
  card: { width: rem(295), padding: rem(28), alignItems: "center", gap: rem(14) },
});
