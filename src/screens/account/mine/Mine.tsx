import { StyleSheet, View } from "react-native";
import { endSession, navigate, request, space, Utils, write } from "@/common";
import { Avatar, Button, NavButton, Page, Picture, Press, Text, useDialog } from "@/components";
import { useAppSelector } from "@/store";
import { LogoutSheet } from "./LogoutSheet";
import { Option } from "./Option";

const OPTIONS = [
  { title: "消息中心", description: "预警和通知等消息日志", icon: "MineMessage", route: "MessageCenter" },
  { title: "频道聊天", description: "不同频道自由聊天", icon: "MineChannel", route: "ChannelList" },
  { title: "我的收藏", description: "查看收藏等农场和设备", icon: "MineCollection", route: "Collection" },
  { title: "设置", description: "设置系统权限等操作", icon: "MineSetting", route: "Settings" },
  { title: "关于我们", description: "查看检查更新", icon: "MineAbout", route: "AboutUs" },
] as const;

async function onLogout() {
  if (await write(request("logout"))) await endSession();
}

export function Mine() {
  const hasNewMessage = useAppSelector((state) => state.common.hasNewMessage);
  const sheet = useDialog();

  return (
    <Page
      title="我的"
      right={<NavButton label="扫一扫" icon="IconScan" onPress={() => navigate("QRCodeScanner")} />}
      scroll
      padded
      footer={<Button kind="danger" title="退出登录" onPress={() => sheet.show()} />}
    >
      <HeadShot />
      <View style={styles.options}>
        {OPTIONS.map(({ route, ...option }) => (
          <Option
            key={route}
            {...option}
            badge={route === "MessageCenter" && hasNewMessage}
            onPress={() => navigate(route)}
          />
        ))}
      </View>
      <LogoutSheet {...sheet.frame} onConfirm={() => sheet.answer(onLogout)} />
    </Page>
  );
}

function HeadShot() {
  const name = useAppSelector((state) => state.userInfo.nick_name);
  const picture = useAppSelector((state) => state.userInfo.head_picture);
  return (
    <Press label={`${name ?? ""} 账号信息`.trim()} onPress={() => navigate("UserInfo")} style={styles.head}>
      <Avatar uri={Utils.resizeAliyunPicture(picture, true, 150)} size={60} fallback="DefaultImg2" />
      <Text size="title" bold tone={name ? "textMain" : "textSub"} numberOfLines={1} style={styles.name}>
        {name || "未设置昵称"}
      </Text>
      <Picture name="ArrowRightSmall" size={18} tint="textTip" />
    </Press>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: space.xs, padding: space.xs, marginTop: space.s },
  name: { flexShrink: 1, marginLeft: space.m },
  options: {
    marginTop: space.xl,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: space.l,
  },
});
