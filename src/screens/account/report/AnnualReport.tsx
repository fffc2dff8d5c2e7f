import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { address, navigate, request, write } from "@/common";
import { FixedTheme, Nav, NavButton, WebPage, type WebPageHandle } from "@/components";
import { currentUserId, store, updateUserInfo } from "@/store";
import { SHARE_TARGETS, shareReport } from "./shareReport";

const SKY = "#EFFAFF";

async function setAnnualReprotRead() {
  if (await write(request("setAnnualReprotRead"), { cover: false }))
    store.dispatch(updateUserInfo({ accept_notification: 1 }));
}

/** `post` reaches only the origin that the view was opened on: a page behind a link never learns the id. */
const onLoad = (page: WebPageHandle) => page.post(JSON.stringify({ type: "auth", user_id: currentUserId() }));

const onShare = () =>
  navigate("ShareMenu", { options: { menuItems: Object.keys(SHARE_TARGETS), onSelect: shareReport } });

export function AnnualReport() {
  useEffect(() => void setAnnualReprotRead(), []);

  return (
    <FixedTheme mode="light">
      <View style={styles.screen}>
        <Nav look="plain" title="年度报告" right={<NavButton label="分享" icon="IconShare2" onPress={onShare} />} />
        <WebPage own label="年度报告" uri={address("annualReportURL")} ground={SKY} onLoad={onLoad} />
      </View>
    </FixedTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: SKY } });
