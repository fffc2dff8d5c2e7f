import { StyleSheet, View } from "react-native";
import { Constants, checkUpdateOnRequest, rem, space } from "@/common";
import { Button, Page, Picture, Text } from "@/components";
import { settings } from "@/platform/settings";
import { PolicyLink } from "../legal/PolicyLink";

export function AboutUs() {
  return (
    <Page title="关于我们" scroll padded>
      <View style={styles.product}>
        <Picture name="AppIcon" size={77} style={styles.icon} />
        <Text size="title" bold>
          澄垄农场 v{Constants.version}
          <Text tone="textSub">_{Constants.patchCode}</Text>
        </Text>
        <Text tone="textSub" center>
          {settings.slogan}
        </Text>
        <Button title="检查更新" onPress={checkUpdateOnRequest} style={styles.check} />
      </View>
      <Text tone="textSub" center>
        澄垄农业科技有限公司
      </Text>
      <View style={styles.links}>
        <PolicyLink title="服务协议" type={0} />
        <Text aria-hidden tone="textSub">
          |
        </Text>
        <PolicyLink title="隐私协议" type={1} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  product: { flexGrow: 1, alignItems: "center", gap: space.s, paddingTop: rem(84), paddingBottom: space.xxl },
  icon: { marginBottom: space.m },
  check: { width: rem(180), marginTop: space.xl },
  links: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.m },
});
