import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { navHeight } from "@/common";
import { Page } from "@/components";
import { store } from "@/store";
import { QRSymbol } from "./QRSymbol";
import { userCardCode } from "./userCardCode";

export function MyQRCode() {
  // Read once: a code must not change while somebody is scanning it.
  const [text] = useState(() => userCardCode(store.getState().userInfo));

  return (
    <Page title="我的二维码">
      <View style={styles.middle}>
        <QRSymbol text={text} label="我的二维码" />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: "center", justifyContent: "center", paddingBottom: navHeight },
});
