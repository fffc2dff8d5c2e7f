import { StyleSheet, View } from "react-native";
import {
  NavigationServices,
  palettes,
  rem,
  request,
  safePaddingBottom,
  space,
  useNav,
  useParams,
  write,
} from "@/common";
import { Button, FixedTheme, Nav, NavButton, Picture, Text } from "@/components";
import { store } from "@/store";

/** Confirms a sign-in of the web console, whose code the scanner below this screen has read. */
export function QRLogin() {
  const { token = "" } = useParams("QRLogin");
  const { close } = useNav();

  const exit = () => close(() => NavigationServices.pop());

  const login = async () => {
    const query = { secret: token, phone: store.getState().userInfo.phone ?? "" };
    if (await write(request("qrcodeLogin", { query }))) exit();
  };

  return (
    <FixedTheme mode="light">
      <View style={styles.screen}>
        <Nav look="plain" left={<NavButton label="关闭" tone="textSub" onPress={exit} />} />
        <View style={styles.middle}>
          <Picture name="PC" size={160} />
          <Text role="heading" size="title" tone="textSub">
            PC登录确认
          </Text>
        </View>
        <View style={styles.buttons}>
          <Button title="登录" kind="quiet" onPress={login} style={styles.login} />
          <Button title="取消登录" kind="plain" onPress={exit} />
        </View>
      </View>
    </FixedTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palettes.light.backgroundSub },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.l },
  buttons: { width: rem(170), alignSelf: "center", gap: space.l, marginBottom: rem(64) + safePaddingBottom },
  login: { borderWidth: 1, borderColor: palettes.light.themeColor },
});
