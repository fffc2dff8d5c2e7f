import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { downloadAndTell, safePaddingBottom, space } from "@/common";
import { Picture, Press, Text } from "@/components";
import { showShareMenu } from "./shareVideo";

export function OptionMenu({ videoPath, poster }: { videoPath: string; poster?: string }) {
  return (
    <View style={styles.menu}>
      <Option title="下载" icon="IconDownload" onPress={() => downloadAndTell(videoPath)} />
      <Option title="分享" icon="IconShare" onPress={() => showShareMenu(videoPath, poster)} />
    </View>
  );
}

function Option({ title, icon, onPress }: { title: string; icon: PictureKey; onPress: () => unknown }) {
  return (
    <Press label={title} once onPress={onPress} style={styles.option}>
      <Picture name={icon} size={14} />
      <Text tone="onColor">{title}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  menu: { flexDirection: "row", justifyContent: "flex-end", paddingBottom: space.s + safePaddingBottom },
  option: { flexDirection: "row", alignItems: "center", gap: space.xs, paddingHorizontal: space.l },
});
