import { useCallback, useLayoutEffect } from "react";
import { ScrollView, View } from "react-native";
import { navHeight, radius, rem, safePaddingBottom, space, touch } from "@/common/layout";
import { useFocusEffect, useParams } from "@/common/navigation";
import { useObservable } from "@/common/observable";
import { holdStatusBar } from "@/common/statusBar";
import { themed, useColors } from "@/common/theme";
import { AppUpdate } from "@/common/update/AppUpdate";
import { downloadPackage, packageDownload } from "@/common/update/packageDownload";
import { linesOf } from "@/common/update/published";
import { Press } from "@/components/base/Press";
import { Text } from "@/components/base/Text";
import { Nav } from "@/components/frame/Nav";
import { GradientBGView } from "@/components/surfaces/GradientBGView";
import { ProgressBar } from "./ProgressBar";

/** Shows what a new Android version brings while its package is downloaded. */
export function UpdatePage() {
  const { apkUrl, description } = useParams("UpdatePage").updateInfo;
  const { percent, path } = useObservable(packageDownload);
  const color = useColors();
  const styles = useStyles();

  // Before the first paint, which would show the end of an earlier download.
  useLayoutEffect(() => void downloadPackage(apkUrl), [apkUrl]);
  useFocusEffect(useCallback(() => holdStatusBar("dark"), []));

  return (
    <GradientBGView colors={[color.heroTop, color.heroBottom]} direction="down" style={styles.page}>
      <Nav title="版本升级" look="over" />
      <ScrollView contentContainerStyle={styles.notes}>
        <Text role="heading" size="headline" bold tone="onColor">
          更新日志:
        </Text>
        <Text size="lead" tone="onColor" style={styles.lines}>
          {linesOf(description).join("\n")}
        </Text>
      </ScrollView>
      <View style={styles.footer}>
        {!!path && (
          <Press label="马上安装" style={styles.install} onPress={() => AppUpdate.installApk(path)}>
            <Text size="lead" bold tone="heroTop">
              马上安装
            </Text>
          </Press>
        )}
        <View style={styles.figures}>
          <Text tone="onColor">进度</Text>
          <Text bold tone="onColor">{`${percent}%`}</Text>
        </View>
        <ProgressBar percent={percent} tone="onColor" />
      </View>
    </GradientBGView>
  );
}

const useStyles = themed((color) => ({
  page: { flex: 1, paddingTop: navHeight },
  notes: { padding: space.xl, gap: space.m },
  lines: { lineHeight: rem(30) },
  footer: { gap: space.s, padding: space.xl, paddingBottom: rem(48) + safePaddingBottom },
  install: {
    height: touch(48),
    marginBottom: space.l,
    borderRadius: radius.m,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.onColor,
  },
  figures: { flexDirection: "row", alignItems: "baseline", justifyContent: "space-between" },
}));
